import type { Undescribed } from '@/navigator/paramShapes';

export type TrainingDiaryRouteParams = {
  TrainingDiaryHome: Undescribed;

  CreateHorseEvent: Undescribed;
  CreateAnalyticsHorseEvent: Undescribed;
  EditHorseEvent: Undescribed;
  TrainingTypeSelect: Undescribed;

  Checklist: Undescribed;
  ChecklistPicker: Undescribed;

  EditHorse: Undescribed;
  HorseBreedSelect: Undescribed;
  HorseColourSelect: Undescribed;
  HorseDailyFeed: Undescribed;
  ShareHorse: Undescribed;
  ShareHorseSearchUsers: Undescribed;
  ShareHorseWithNotRegistered: Undescribed;

  HorseStats: Undescribed;
  HorseStatsDetails: Undescribed;
  HorseActivities: Undescribed;

  GpsTracker: { eventId: string; onStopTracking?: () => void };
  GpsRoute: { eventId: string };
};
