/** Pictures are named by their path below "/pictures". */
type YearlySummary = {
  photos: string[];
  analyses: { uploadsCount: number; liveCount: number; paidCount: number };
  analyticsImprovement?: { pace: string; value: number; topPlace?: number };
  digitalTrainings?: { count: number; trainerId: string };
  topHorse?: { horseId: string; eventsCount: number };
  eventsRanking?: {
    loggedEventsCount: number;
    plannedEventsCount: number;
    topLoggedEventsPlace?: number;
    topPlannedEventsPlace?: number;
  };
  gps?: { totalDistanceKm: number; longestDistanceKm: number; fastestSpeedKph: number };
};

export interface SummaryRecords {
  /** By account, from the newest year backwards. */
  yearlySummaries: Record<string, YearlySummary[]>;
}

export const emptyYear: YearlySummary = { photos: [], analyses: { uploadsCount: 0, liveCount: 0, paidCount: 0 } };
