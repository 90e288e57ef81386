import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  type DiaryCalendarData,
  getHorseEventsForAllMyHorses,
  getTopicsInterests,
  getTopicsMostBookedTrainers,
  getTopicsMostViewedTrainers,
  getUserStats,
  type TopicInterest,
  type TrainerRecord,
  type UserStats,
} from '@/core/api';
import { getToday, weekOf } from '@/core/format';
import { timeZoneName } from '@/core/i18n/locale';
import { defineRequest } from '@/core/store';
import { updatingProfile } from '../profile';
import { trackPart } from '../trackPart';
import type { AppState } from '../types';

type Part<Data> = { data: Data; loading: boolean; error: boolean };

type RiderFeed = {
  stats: Part<UserStats>;
  /** The current week of all the person's horses. */
  diaryWeekView: Part<DiaryCalendarData | null>;
  topicsInterests: Part<TopicInterest[] | null>;
  mostViewedTrainers: Part<TrainerRecord[] | null>;
  mostBookedTrainers: Part<TrainerRecord[] | null>;
};

const notLoaded = { data: null, loading: false, error: false };

const initialState: RiderFeed = {
  stats: { data: { sessions: null, achievements: null, nearestSlots: null }, loading: true, error: false },
  diaryWeekView: notLoaded,
  topicsInterests: notLoaded,
  mostViewedTrainers: notLoaded,
  mostBookedTrainers: notLoaded,
};

const loadingStats = defineRequest<UserStats>('FEED/LOAD_USER_STATS');
const loadingWeek =
  defineRequest<ApiResponse<DiaryCalendarData>>('FEED/LOAD_WEEK_HORSE_EVENTS').inPart('diaryWeekView');
const loadingInterests = defineRequest<{ interests: TopicInterest[] }>('FEED/LOAD_TOPICS_INTERESTS');
const loadingMostViewed = defineRequest<TrainerRecord[]>(
  'FEED/LOAD_MOST_VEIWED_TRAINERS',
  'FEED/LOAD_MOST_VEIWED_TRAINERS_SUCCESS',
  'FEED/LOAD_MOST_VEIWED_TRAINERS_FAIL',
);
const loadingMostBooked = defineRequest<TrainerRecord[]>(
  'FEED/LOAD_MOST_BOOKED_TRAINERS',
  'FEED/LOAD_MOST_BOOKED_TRAINERS_SUCCESS',
  'FEED/LOAD_MOST_BOOKED_TRAINERS_FAIL',
);

const getThisWeek = () => {
  const { fromInclusive, toInclusive } = weekOf(getToday());
  // The server reads the days of these moments in UTC.
  return getHorseEventsForAllMyHorses(
    new Date(fromInclusive).toISOString(),
    new Date(toInclusive).toISOString(),
    timeZoneName,
  );
};

export const loadUserStats = () => loadingStats.send(getUserStats);
/** Leaves the figures in sight until newer ones are there. */
export const refreshUserStats = () => loadingStats.refresh(getUserStats);
export const loadWeekHorseEventsForAllMyHorses = () => loadingWeek.send(getThisWeek);
export const loadTopicsInterests = () => loadingInterests.send(getTopicsInterests);
export const loadMostViewedTrainers = () => loadingMostViewed.send(getTopicsMostViewedTrainers);
export const loadMostBookedTrainers = () => loadingMostBooked.send(getTopicsMostBookedTrainers);

export const riderFeed = createReducer(initialState, (builder) => {
  // The person's interests may have changed, and the chips with them.
  builder.addCase(updatingProfile.succeeded, (state) => {
    state.topicsInterests = notLoaded;
  });
  trackPart(builder, loadingStats, ({ stats }) => stats, {
    succeeded: (stats, { result }) => {
      stats.data = result;
    },
  });
  trackPart(builder, loadingWeek, ({ diaryWeekView }) => diaryWeekView, {
    succeeded: (week, { result }) => {
      week.data = result.data;
    },
  });
  trackPart(builder, loadingInterests, ({ topicsInterests }) => topicsInterests, {
    succeeded: (interests, { result }) => {
      interests.data = result.interests;
    },
  });
  trackPart(builder, loadingMostViewed, ({ mostViewedTrainers }) => mostViewedTrainers, {
    succeeded: (trainers, { result }) => {
      trainers.data = result;
    },
  });
  trackPart(builder, loadingMostBooked, ({ mostBookedTrainers }) => mostBookedTrainers, {
    succeeded: (trainers, { result }) => {
      trainers.data = result;
    },
  });
});

export const getSessionsStats = (state: AppState) => state.riderFeed.stats.data.sessions;
export const getAchievementsStats = (state: AppState) => state.riderFeed.stats.data.achievements;
export const getNearestSlotsStats = (state: AppState) => state.riderFeed.stats.data.nearestSlots;
export const getStatsLoading = (state: AppState) => state.riderFeed.stats.loading;
export const getStatsError = (state: AppState) => state.riderFeed.stats.error;
export const getDiaryWeekViewForAllMyHorsesState = (state: AppState) => state.riderFeed.diaryWeekView;
export const getTopicsInterestsList = (state: AppState) => state.riderFeed.topicsInterests.data;
export const getTopicsInterestsLoading = (state: AppState) => state.riderFeed.topicsInterests.loading;
export const getTopicsInterestsError = (state: AppState) => state.riderFeed.topicsInterests.error;
export const getMostViewedTrainersData = (state: AppState) => state.riderFeed.mostViewedTrainers.data;
export const getMostBookedTrainersData = (state: AppState) => state.riderFeed.mostBookedTrainers.data;
export const getMostViewedTrainersError = (state: AppState) => state.riderFeed.mostViewedTrainers.error;
export const getMostBookedTrainersError = (state: AppState) => state.riderFeed.mostBookedTrainers.error;
