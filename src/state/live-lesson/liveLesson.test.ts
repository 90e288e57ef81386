import { settle, startTestServer } from '@/core/api/testServer';
import { timeZoneName } from '@/core/i18n';
import { settings } from '@/core/settings';
import { logout } from '../session';
import { createStore } from '../store';
import {
  closeRatingSessionPopup,
  finish,
  getStreamParameters,
  mute,
  startRecording,
  stopRecording,
  switchCamera,
  userConnected,
  userDisconnected,
} from '.';

const date = new Date('2024-03-28T18:00').toISOString();
const lesson = { id: 'a1', trainerId: 't1', type: 'training', duration: 45, date };

const storeAfterLesson = (trainerId = lesson.trainerId) => {
  const store = createStore();
  store.dispatch({ type: 'SET_LAST_ACTIVITY', activity: { ...lesson, trainerId } });
  return store;
};

const zone = `?timeZoneName=${encodeURIComponent(timeZoneName)}`;

let server: ReturnType<typeof startTestServer>;
beforeEach(() => {
  server = startTestServer();
});

it('ends a lesson: stops its recording, asks for a rating and looks up the same time next week', async () => {
  const { dispatch, getState } = storeAfterLesson();
  const slots = [{ id: 's1', startTime: '18:00:00' }];
  server.answer('GET /training-sessions/stream/live/getParameters', { token: 'secret', archiveId: 'r1' });
  server.answer(`GET /Calendar/2024-04-04/slots/t1/training/45${zone}`, slots);
  dispatch(getStreamParameters('live'));
  await settle();
  expect(getState().training).toMatchObject({ publishToken: 'secret', archiveId: 'r1', isRecording: true });
  dispatch(mute(false));
  dispatch(switchCamera());

  dispatch(finish());
  expect(getState().training).toMatchObject({
    showRatingSessionPopup: true,
    nextWeekInfoLoading: true,
    publishToken: null,
    isRecording: false,
    publishAudio: true,
    cameraPosition: 'back',
  });
  await settle();
  expect(server.requests.slice(1)).toEqual([
    'POST /training-sessions/archive/r1/stop',
    'GET /users/me',
    `GET /Calendar/2024-04-04/slots/t1/training/45${zone}`,
  ]);
  expect(getState().training).toMatchObject({ nextWeekInfoLoading: false, nextWeekTimeSlots: slots });
});

it.each([
  ['offers the same lesson a week later', 't1', false, 200, true],
  ['offers none when that week has one', 't1', true, 200, false],
  ['offers it when the server cannot tell', 't1', {}, 500, true],
  ['offers none after a meeting with the insurance expert', settings.insuranceTrainerId, false, 200, false],
])('%s', async (_, trainerId, answer, status, isOffered) => {
  const { dispatch, getState } = storeAfterLesson(trainerId);
  server.answer(`GET /activities/rider/2024-04-04/${trainerId}`, answer, status);
  dispatch(finish());
  dispatch(closeRatingSessionPopup());
  await settle();
  expect(getState().training).toMatchObject({
    showRatingSessionPopup: false,
    showQuickBookPopup: isOffered,
    nextWeekActivityExistsLoading: false,
  });
});

it('ends a lesson that was not started from its card without an offer', async () => {
  const { dispatch, getState } = createStore();
  dispatch(finish());
  dispatch(closeRatingSessionPopup());
  await settle();
  expect(server.requests).toEqual(['GET /users/me']);
  expect(getState().training).toMatchObject({ showRatingSessionPopup: false, showQuickBookPopup: false });
});

it('keeps the profile when its reload after the lesson is refused', async () => {
  const { dispatch, getState } = createStore();
  dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me' } });
  dispatch(finish());
  await settle();
  expect(getState().profile.data).toEqual({ id: 'me' });
});

it('lets the record button fall back when the server refuses', async () => {
  const { dispatch, getState } = createStore();
  server.answer('POST /training-sessions/live/archive', { id: 'r1' });
  const refused = dispatch(startRecording({ sessionId: 'other', name: 'Tea' }));
  expect(getState().training.isRecording).toBe(true);
  await expect(refused).rejects.toThrow();
  expect(getState().training).toMatchObject({ isRecording: false, archiveStartError: { response: { status: 500 } } });

  await dispatch(startRecording({ sessionId: 'live', name: 'Tea' }));
  expect(getState().training).toMatchObject({ isRecording: true, archiveId: 'r1', archiveStartError: null });
  await expect(dispatch(stopRecording('r1'))).rejects.toThrow();
  expect(getState().training).toMatchObject({ isRecording: true, archiveId: 'r1' });
});

it('can stop the next recording, though the end of the last one was answered late', async () => {
  const { dispatch, getState } = createStore();
  server.answer('POST /training-sessions/archive/r1/stop', {});
  const stopping = dispatch(stopRecording('r1'));
  dispatch({ type: 'START_RECORDING_SUCCESS', result: { data: { id: 'r2' } } });
  await stopping;
  expect(getState().training.archiveId).toBe('r2');
});

it('joins with the parameters asked for last, pauses when they are refused, and drops them after a sign-out', async () => {
  const { dispatch, getState } = createStore();
  server.answer('GET /training-sessions/stream/a/getParameters', { token: 'a' });
  server.answer('GET /training-sessions/stream/b/getParameters', { token: 'b' });
  dispatch(getStreamParameters('b'));
  dispatch(getStreamParameters('a'));
  await settle();
  expect(getState().training).toMatchObject({ publishToken: 'a', isRecording: false, paused: false });
  dispatch(getStreamParameters('unknown'));
  await settle();
  expect(getState().training).toMatchObject({ publishToken: null, paused: true });

  dispatch(getStreamParameters('b'));
  dispatch(logout());
  await settle();
  expect(getState().training).toMatchObject({ publishToken: null, paused: false });
});

it('knows whether the trainer is there, whoever else comes and goes', () => {
  const { dispatch, getState } = createStore();
  const trainer = { type: 'Trainer', name: 'Tea' } as const;
  dispatch(userConnected(trainer));
  dispatch(userConnected({ type: 'Rider' }));
  dispatch(userDisconnected({ type: 'Rider' }));
  expect(getState().training.trainer).toEqual(trainer);
  dispatch(userDisconnected(trainer));
  expect(getState().training.trainer).toBeNull();
});
