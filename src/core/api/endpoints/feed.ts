import { timeZoneName } from '@/core/i18n/locale';
import { getJson, postJson } from '../client';
import { path } from '../query';
import type {
  AchievementRecord,
  DisciplineDetails,
  DisciplineInfo,
  FeaturesOfInterest,
  FeedQuote,
  HeaderBanner,
  RiderOnboardingInfo,
  TrainerRecord,
  UserStats,
  YearlySummaryData,
} from '../records';

export const getAppHeaderBanner = () => getJson<{ banner?: HeaderBanner | null }>('/HeaderBanner/v2');

export const getFeedQuote = () => getJson<{ quote: FeedQuote | null }>('/quote');

export const getUserStats = () => getJson<UserStats>(path`/userStats?timeZoneName=${timeZoneName}`);

export const getAchievements = () => getJson<AchievementRecord[]>('/achievements');

export const getYearlySummaryData = (year: number) =>
  getJson<YearlySummaryData>(path`/yearly-summaries/${year}`, { timeZone: timeZoneName });

export const getAppRatingSummary = () => getJson<{ shouldBeRequested: boolean }>('/AppRating/summary');

export const getInterests = () => getJson<DisciplineInfo[]>('/interests');

export const getSuggestedTrainers = () => getJson<TrainerRecord[]>('/suggestion/trainers');

export const getSuggestedTrainersByInterest = (interestId: number) =>
  getJson<TrainerRecord[]>(path`/suggestion/trainers/${interestId}`);

export const getSuggestedDisciplines = () => getJson<DisciplineInfo[]>('/suggestion/disciplines');

export const getDisciplineDetails = (disciplineId: number) =>
  getJson<DisciplineDetails>(path`/suggestion/disciplines/${disciplineId}`);

export const getTopicsMostViewedTrainers = () => getJson<TrainerRecord[]>('/suggestion/trainers/most-viewed');

export const getTopicsMostBookedTrainers = () => getJson<TrainerRecord[]>('/suggestion/trainers/most-booked');

export const getRiderOnboardingInfo = () => getJson<RiderOnboardingInfo>('/onboarding/rider-onboarding-info');

export const postFeaturesOfInterest = (answers: FeaturesOfInterest) =>
  postJson('/onboarding/features-of-interest', answers);
