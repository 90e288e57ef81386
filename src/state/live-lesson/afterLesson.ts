import dayjs from 'dayjs';
import {
  type ActivityRecord,
  checkIfActivityExists,
  getDayScheduleForRider,
  ratingSession,
  type SessionRating,
} from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';
import { settings } from '@/core/settings';
import { apiRequest } from '@/core/store';
import { refreshProfile } from '../profile';
import type { AppDispatch, AppState } from '../types';
import {
  checkingNextWeek,
  lessonFinished,
  loadingNextWeek,
  quickBookOpened,
  ratingClosed,
  stopRecording,
} from './training';

const oneWeekAfter = ({ date }: ActivityRecord) => dateToYyyyMmDd(dayjs(date).add(7, 'day'));

const loadSlotsOneWeekAfter = (lesson: ActivityRecord) =>
  loadingNextWeek.send(() =>
    getDayScheduleForRider(oneWeekAfter(lesson), lesson.trainerId, lesson.type, lesson.duration),
  );

const checkWeekAfter = (lesson: ActivityRecord) =>
  checkingNextWeek.send(() => checkIfActivityExists(oneWeekAfter(lesson), lesson.trainerId));

/** Ends the lesson, and prepares the offer to book the same one a week later. */
export const finish = () => (dispatch: AppDispatch, getState: () => AppState) => {
  const { archiveId, isRecording } = getState().training;
  if (archiveId && isRecording) dispatch(stopRecording(archiveId));
  dispatch(lessonFinished());
  dispatch(refreshProfile());
  const { lastActivity } = getState().riderActivity;
  if (lastActivity) dispatch(loadSlotsOneWeekAfter(lastActivity));
};

export const saveRaingSession = (rating: SessionRating) =>
  apiRequest(['SAVE_RATING_SESSION', 'SAVE_RATING_SESSION_SUCCESS', 'SAVE_RATING_SESSION_ERROR'], () =>
    ratingSession(rating),
  );

export const closeRatingSessionPopup = () => (dispatch: AppDispatch, getState: () => AppState) => {
  dispatch(ratingClosed());
  const { lastActivity } = getState().riderActivity;
  if (!lastActivity || lastActivity.trainerId === settings.insuranceTrainerId) return;
  dispatch(quickBookOpened());
  dispatch(checkWeekAfter(lastActivity));
};
