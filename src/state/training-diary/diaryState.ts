import type {
  ChecklistAuthor,
  ChecklistItemSuggestion,
  ChecklistRecord,
  DailyFeed,
  DetailedHorseStats,
  DiaryCalendarData,
  DiaryEventsCountStats,
  DiaryPeriod,
  Horse,
  HorseCreationParameters,
  HorseEventCreationParameters,
  HorseEventRecord,
  ScheduledReminder,
} from '@/core/api';

type Flags = { loading: boolean; error: boolean };
type Loadable<Data> = Flags & { data: Data | null };
type Nullable<Lists> = { [Name in keyof Lists]: Lists[Name] | null };

export type TrainingDiaryState = {
  horses: Loadable<Horse[]>;
  /** The horses whose events the calendar shows. Null until the first list of horses arrives. */
  selectedHorsesIds: string[] | null;
  horseSaving: { loading: boolean };
  /** `horsesIds`: whose days these are. Others may have been selected since. */
  horseEvents: Loadable<DiaryCalendarData> & { loadedPeriod: DiaryPeriod | null; horsesIds: string[] | null };
  creationParameters: Flags &
    Nullable<{
      surfaces: HorseEventCreationParameters['surfaceTypes'];
      trainingTypes: HorseEventCreationParameters['trainingTypes'];
      questionnaires: HorseEventCreationParameters['questionnaires'];
    }>;
  eventsCounts: Loadable<DiaryEventsCountStats>;
  detailedStats: Loadable<DetailedHorseStats>;
  /** The event that is open in the editor. */
  horseEvent: Loadable<HorseEventRecord>;
  deleteHorseEvent: { loading: boolean };
  checklists: Flags & Nullable<{ lists: ChecklistRecord[]; authors: Record<string, ChecklistAuthor> }>;
  autoCompleteChecklistItems: Loadable<ChecklistItemSuggestion[]>;
  horseCreationParameters: Flags & Nullable<HorseCreationParameters>;
  horsesNearestScheduledReminders: Loadable<ScheduledReminder[]>;
  horseDailyFeeds: Loadable<DailyFeed[]>;
};

const flags: Flags = { loading: false, error: false };
const nothingLoaded = { data: null, ...flags };

export const initialState: TrainingDiaryState = {
  horses: nothingLoaded,
  selectedHorsesIds: null,
  horseSaving: { loading: false },
  horseEvents: { loadedPeriod: null, horsesIds: null, ...nothingLoaded },
  creationParameters: { surfaces: null, trainingTypes: null, questionnaires: null, ...flags },
  eventsCounts: nothingLoaded,
  detailedStats: nothingLoaded,
  horseEvent: nothingLoaded,
  deleteHorseEvent: { loading: false },
  checklists: { lists: null, authors: null, ...flags },
  autoCompleteChecklistItems: nothingLoaded,
  horseCreationParameters: { breeds: null, disciplines: null, colours: null, ...flags },
  horsesNearestScheduledReminders: nothingLoaded,
  horseDailyFeeds: nothingLoaded,
};
