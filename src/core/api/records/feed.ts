import type { Pace } from './analyses';

export type HeaderBanner = {
  text: string;
  /** "profile", "info" and "Calendar" choose a picture. */
  icon: string;
  /** The route that a tap opens. */
  screen: string;
};

export type FeedQuote = { text: string; author?: string | null };

export type SessionsStats = {
  weekMinutes: number;
  monthMinutes: number;
  totalMinutes: number;
  upcomingSessionsCount: number;
  completedSessionsCount: number;
};

export type AchievementsStats = { obtained: number; total: number; obtainedThisWeek: number };

export type SlotTimeSpan = { date: string; startTime: string; endTime: string };

export type NearestSlotsStats = { nextBooking: SlotTimeSpan | null; nextFreeSlot: SlotTimeSpan | null };

export type UserStats = {
  sessions: SessionsStats | null;
  achievements: AchievementsStats | null;
  nearestSlots: NearestSlotsStats | null;
};

export type AchievementRecord = {
  id: string;
  heading: string;
  congratulation: string;
  quantity?: number;
  iconLink?: string;
  /** When it was earned; none while locked. */
  obtained?: string | null;
  groupName: string | null;
  /** "green", "purple", "gold" or "blue". */
  theme?: string;
};

export type RiderOnboardingInfo = { hasPassedOnboardingQuestionary: boolean; skipKorvaneAnalyticsSlide: boolean };

export type FeaturesOfInterest = {
  logPlanActivities: boolean;
  gpsTracking: boolean;
  korvaneAnalytics: boolean;
  digitalTraining: boolean;
  gatherKnowledge: boolean;
  moreHorseInfo: boolean;
};

/** A section that the year has nothing for is missing or null. */
export type YearlySummaryData = {
  photos: { fileUrl: string }[];
  analyses: { uploadsCount: number; liveCount: number; paidCount: number };
  analyticsImprovement?: { pace: Pace; value: number; topPlace?: number | null } | null;
  digitalTrainings?: { count: number; trainer: { name: string; photos: { photo256x256: string } } } | null;
  topHorse?: { name: string; avatar?: string | null; eventsCount: number } | null;
  eventsRanking?: {
    loggedEventsCount: number;
    plannedEventsCount: number;
    topLoggedEventsPlace?: number | null;
    topPlannedEventsPlace?: number | null;
  } | null;
  gps?: { totalDistanceKm: number; longestDistanceKm: number; fastestSpeedKph: number } | null;
};
