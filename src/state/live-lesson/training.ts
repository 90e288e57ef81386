import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiFailure,
  type ApiResponse,
  type CalendarTimeSlot,
  getOpenTokToken,
  type LiveVideoToken,
  logStreamingQualityMetrics,
  postStartArchive,
  postStopArchive,
  type RecordingRequest,
  type RiderDaySchedule,
  type StreamQualityMetrics,
} from '@/core/api';
import { UserRole } from '@/core/settings';
import { apiRequest, defineAction, defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';
import { CameraPosition, type LiveConnectionData } from './participants';
import { streamParameters } from './streamParameters';

type LiveLessonState = {
  publishToken: string | null;
  /** For a lesson without the rider's video. */
  connectToken: string | null;
  areParametersRefused: boolean;
  paused: boolean;
  publishAudio: boolean;
  /** Whether the finished lesson's picture is rated too. */
  withCamera: boolean;
  cameraPosition: CameraPosition;
  trainer: LiveConnectionData | null;
  /** The trainer's picture fills the screen in place of the own camera's. */
  trainerVideo: boolean;
  isRecording: boolean;
  archiveId: string | null;
  archiveStartError: ApiFailure | null;
  archiveStopError: ApiFailure | null;
  /** The legal notice about recording. */
  shouldShow: boolean;
  showQuickBookPopup: boolean;
  showRatingSessionPopup: boolean;
  nextWeekInfoLoading: boolean;
  nextWeekTimeSlots: CalendarTimeSlot[] | null;
  nextWeekActivityExists: boolean;
  nextWeekActivityExistsLoading: boolean;
};

const initialState: LiveLessonState = {
  publishToken: null,
  connectToken: null,
  areParametersRefused: false,
  paused: false,
  publishAudio: true,
  withCamera: false,
  cameraPosition: CameraPosition.back,
  trainer: null,
  trainerVideo: false,
  isRecording: false,
  archiveId: null,
  archiveStartError: null,
  archiveStopError: null,
  shouldShow: true,
  showQuickBookPopup: false,
  showRatingSessionPopup: false,
  nextWeekInfoLoading: false,
  nextWeekTimeSlots: null,
  nextWeekActivityExists: false,
  nextWeekActivityExistsLoading: false,
};

const pausing = defineAction<{ value: boolean }>('PAUSE');
const muting = defineAction<{ value: boolean }>('MUTE');
const settingCamera = defineAction<{ value: boolean }>('WITH_CAMERA');
const connecting = defineAction<{ user: LiveConnectionData }>('USER_CONNECTED');
const disconnecting = defineAction<{ user: LiveConnectionData }>('USER_DISCONNECTED');
const settingTrainerVideo = defineAction<{ value: boolean }>('TRAINER_VIDEO');
const showingToast = defineAction('SHOW_RECORDING_TOAST');
const hidingToast = defineAction('HIDE_RECORDING_TOAST');
const askingForToken = defineAction('GET_CONNECT_TOKEN');
const tokenArrived = defineAction<{ result: LiveVideoToken }>('GET_CONNECT_TOKEN_SUCCESS');

const startingRecording = defineRequest<ApiResponse<{ id: string }>>(
  'START_RECORDING',
  'START_RECORDING_SUCCESS',
  'START_RECORDING_FAILURE',
);
const stoppingRecording = defineRequest<ApiResponse, { archiveId: string }>(
  'STOP_RECORDING',
  'STOP_RECORDING_SUCCESS',
  'STOP_RECORDING_FAILURE',
);

export const lessonFinished = defineAction('FINISH');
export const ratingClosed = defineAction('CLOSE_RATING_SESSION_POPUP');
export const quickBookOpened = defineAction('SHOW_QUICK_BOOK_POPUP');
export const closeQuickBookPopup = defineAction('CLOSE_QUICK_BOOK_POPUP');
export const loadingNextWeek = defineRequest<RiderDaySchedule>(
  'GET_NEXT_WEEK_TIMESLOT',
  'GET_NEXT_WEEK_TIMESLOT_SUCCESS',
  'GET_NEXT_WEEK_TIMESLOT_FAILED',
);
export const checkingNextWeek = defineRequest<boolean>(
  'CHECK_ACTIVITY_IN_WEEK_EXISTS',
  'CHECK_ACTIVITY_IN_WEEK_EXISTS_SUCCESS',
  'GCHECK_ACTIVITY_IN_WEEK_EXISTS_FAILED',
);

export const switchCamera = defineAction('SWITCH_CAMERA');
export const pause = (value = true) => pausing({ value });
/** True switches the microphone on. */
export const mute = (value = true) => muting({ value });
export const setWithCamera = (value: boolean) => settingCamera({ value });
export const userConnected = (user: LiveConnectionData) => connecting({ user });
export const userDisconnected = (user: LiveConnectionData) => disconnecting({ user });
export const setTrainerVideo = (value: boolean) => settingTrainerVideo({ value });
export const toggleRecordingToast = (show: boolean) => (show ? showingToast() : hidingToast());

export const startRecording = (request: RecordingRequest) => startingRecording.send(() => postStartArchive(request));
export const stopRecording = (archiveId: string) =>
  stoppingRecording.send(() => postStopArchive(archiveId), { archiveId });
export const getConnectToken = (sessionId: string) =>
  apiRequest([askingForToken.type, tokenArrived.type], () => getOpenTokToken(sessionId));
export const logStreamingQuality = (metrics: StreamQualityMetrics) =>
  apiRequest(['LOG_STREAMING_QUALITY_METRICS'], () => logStreamingQualityMetrics(metrics));

/** The pause that a refusal brought ends with it. */
const forgetPublishToken = (state: LiveLessonState) => {
  state.publishToken = null;
  if (state.areParametersRefused) state.paused = false;
  state.areParametersRefused = false;
};

export const training = createReducer(initialState, (builder) => {
  builder
    .addCase(askingForToken, (state) => {
      state.connectToken = null;
      forgetPublishToken(state);
    })
    .addCase(tokenArrived, (state, { result }) => {
      state.connectToken = result.token;
    })
    .addCase(streamParameters.asked, (state) => {
      forgetPublishToken(state);
      state.archiveStartError = null;
      state.archiveStopError = null;
    })
    .addCase(streamParameters.arrived, (state, { result: { token, archiveId } }) => {
      state.publishToken = token;
      state.archiveId = archiveId || null;
      state.isRecording = Boolean(archiveId);
    })
    .addCase(streamParameters.refused, (state) => {
      state.areParametersRefused = true;
      state.paused = true;
    })
    .addCase(switchCamera, (state) => {
      state.cameraPosition = state.cameraPosition === CameraPosition.back ? CameraPosition.front : CameraPosition.back;
    })
    .addCase(pausing, (state, { value }) => {
      state.paused = value;
    })
    .addCase(muting, (state, { value }) => {
      state.publishAudio = value;
    })
    .addCase(settingCamera, (state, { value }) => {
      state.withCamera = value;
    })
    .addCase(connecting, (state, { user }) => {
      if (user.type === UserRole.TRAINER) state.trainer = user;
    })
    .addCase(disconnecting, (state, { user }) => {
      if (user.type === UserRole.TRAINER) state.trainer = null;
    })
    .addCase(settingTrainerVideo, (state, { value }) => {
      state.trainerVideo = value;
    })
    // The record button follows the wish at once and falls back when the server refuses.
    .addCase(startingRecording.requested, (state) => {
      state.isRecording = true;
      state.archiveStartError = null;
    })
    .addCase(startingRecording.succeeded, (state, { result }) => {
      state.archiveId = result.data.id;
    })
    .addCase(startingRecording.failed, (state, { error }) => {
      state.isRecording = false;
      state.archiveStartError = error;
    })
    .addCase(stoppingRecording.requested, (state) => {
      state.isRecording = false;
      state.archiveStopError = null;
    })
    .addCase(stoppingRecording.succeeded, (state, { archiveId }) => {
      // The next recording may have begun before this answer came.
      if (state.archiveId === archiveId) state.archiveId = null;
    })
    .addCase(stoppingRecording.failed, (state, { error }) => {
      state.isRecording = true;
      state.archiveStopError = error;
    })
    .addCase(showingToast, (state) => {
      state.shouldShow = true;
    })
    .addCase(hidingToast, (state) => {
      state.shouldShow = false;
    })
    .addCase(lessonFinished, () => ({ ...initialState, showRatingSessionPopup: true }))
    .addCase(ratingClosed, (state) => {
      state.showRatingSessionPopup = false;
    })
    .addCase(quickBookOpened, (state) => {
      state.showQuickBookPopup = true;
    })
    .addCase(closeQuickBookPopup, (state) => {
      state.showQuickBookPopup = false;
      state.nextWeekTimeSlots = null;
    });
  trackRequest(builder, loadingNextWeek, {
    loading: 'nextWeekInfoLoading',
    succeeded: (state, { result }) => {
      state.nextWeekTimeSlots = result.timeSlots;
    },
  });
  trackRequest(builder, checkingNextWeek, {
    loading: 'nextWeekActivityExistsLoading',
    succeeded: (state, { result }) => {
      state.nextWeekActivityExists = result;
      state.showQuickBookPopup = !result;
    },
  });
});
