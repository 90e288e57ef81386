import type { EventAnalysis } from './analyses';
import type { FileDescription } from './files';
import type { PhotoAltSizes } from './photos';

export const LOGGED_EVENT = 'logged';
export const PLANNED_EVENT = 'planned';
export type HorseEventType = typeof LOGGED_EVENT | typeof PLANNED_EVENT;

export type HorseEventAttachment = FileDescription & { id: string; fileUrl: string };

export type ChecklistItem = { id: string; name: string };

/** The packing list of one event: a saved checklist by id, or a list of its own. */
export type PackingList = {
  listId: string | null;
  customTemplate: { id?: string; name: string; items: ChecklistItem[] } | null;
  /** One per item of the list, in its order. */
  checkboxes: boolean[];
  notes: string;
};

export type DayOfWeek = 'MONDAY' | 'TUESDAY' | 'WEDNESDAY' | 'THURSDAY' | 'FRIDAY' | 'SATURDAY' | 'SUNDAY';

/** Exactly one of `repeatCount` and `untilDate` is set. Typed numbers travel as text. */
export type Recurrence = {
  recurrenceType: 'weekly' | 'monthly';
  interval: number | string;
  daysOfWeek: DayOfWeek[] | null;
  repeatCount: number | string | null;
  untilDate: string | null;
};

export type ReminderSettingsRecord = {
  daysBefore: number;
  timeHours: number;
  pushNotificationShouldBeSent: boolean;
  emailShouldBeSent: boolean;
  smsShouldBeSent: boolean;
  timeZoneName: string;
};

export const QuestionType = {
  WITH_ONE_LOGICAL_ANSWER: 'WithOneLogicalAnswer',
  WITH_SEVERAL_LOGICAL_ANSWERS: 'WithSeveralLogicalAnswers',
  WITH_NUMERIC_ANSWER: 'WithNumericAnswer',
  WITH_TEXT_ANSWER: 'WithTextAnswer',
  WITH_RATING_ANSWER: 'WithRatingAnswer',
  WITH_OVERALL_RATING_ANSWER: 'WithOverallRatingAnswer',
} as const;
export type QuestionType = (typeof QuestionType)[keyof typeof QuestionType];

export const OverallRating = { BAD: 1, GOOD: 2, EXCELLENT: 3, SUPER: 4 } as const;
export type OverallRating = (typeof OverallRating)[keyof typeof OverallRating];

type OptionAnswer = { optionId: number; answeredValue: boolean };

export type QuestionAnswer = {
  questionId: number;
  answeredValue?: string | number | null;
  /** For the two kinds of question with options. */
  answersToOptions?: OptionAnswer[];
};

export type CompletedQuestionnaire = Partial<Record<QuestionType, QuestionAnswer[]>>;

type AnswerOption = { optionId: number; answerWording: string };

export type EventQuestion = {
  id: number;
  type: QuestionType;
  questionWording: string;
  answerOptions?: AnswerOption[];
};

export const QuestionnaireGroup = {
  REGULAR_QUESTIONS: 'regularQuestions',
  RIDER_RATING_QUESTIONS: 'riderRatingQuestions',
  HORSE_RATING_QUESTIONS: 'horseRatingQuestions',
  OVERALL_RATING_QUESTIONS: 'overallRatingQuestions',
} as const;
export type QuestionnaireGroup = (typeof QuestionnaireGroup)[keyof typeof QuestionnaireGroup];

export type EventQuestionnaire = Partial<Record<QuestionnaireGroup, EventQuestion[] | null>>;

/** The server's training types that the app itself knows. */
export const TrainingTypeIds = {
  HACKING: 4,
  ICELANDIC: 15,
  OTHER: 32,
  FARRIER: 34,
  VACCINATION: 35,
  VETERINARY: 36,
  DENTIST: 42,
  AI_ANALYTICS: 52,
} as const;

export type TrainingType = { id: number; name: string; categoryId: string; iconUrl?: string | null };

export type SurfaceType = { id: number; name: string };

export type HorseEventCreationParameters = {
  surfaceTypes: SurfaceType[];
  trainingTypes: TrainingType[];
  /** By the id of the training type. */
  questionnaires: Record<string, EventQuestionnaire>;
};

export type RideStatistics = {
  distanceKm: number;
  avgSpeedKph: number;
  maxSpeedKph: number;
  isRouteAvailable: boolean;
  hasUsedGpsTracker: boolean;
};

export type HorseEventRecord = {
  id: string;
  horseId: string;
  eventType: HorseEventType;
  start: string;
  /** The event has a day but no time; `start` is that day's midnight where it was written (`inItsOwnDay`). */
  timeUnspecified?: boolean;
  duration: number;
  trainingType: number;
  comment?: string | null;
  privateNotes?: string | null;
  surfaces?: number[];
  attachments?: HorseEventAttachment[];
  packingList?: PackingList | null;
  recurrence?: Recurrence | null;
  reminderSettings?: ReminderSettingsRecord | null;
  completedQuestionnaire?: CompletedQuestionnaire;
  rideStatistics?: RideStatistics | null;
  analyses?: EventAnalysis[] | null;
};

/** An event as the calendar lists it. */
export type HorseEventSummary = {
  id: string;
  horseId: string;
  horseName?: string;
  eventType: HorseEventType;
  start: string;
  timeUnspecified?: boolean;
  duration?: number;
  comment?: string | null;
  trainingTypeName?: string;
  trainingTypeIconUrl?: string | null;
  isAnalytics?: boolean;
  analysesCount?: number;
  isSpecialActivity?: boolean;
  isRatedActivity?: boolean;
  /** 0 or absent: not rated. */
  averageRating?: OverallRating | 0 | null;
  hasAttachments?: boolean;
  weatherIconUrl?: string | null;
};

/** A day ("YYYY-MM-DD") with ride analyses. */
export type AnalysisDayEntry = { date: string; analysesCount: number };

/** Two days as "YYYY-MM-DD", both part of the period. */
export type DiaryPeriod = { fromInclusive: string; toInclusive: string };

export type DiaryCalendarData = { events: HorseEventSummary[]; analyses: AnalysisDayEntry[] };

export type PickedAttachment = Omit<HorseEventAttachment, 'id'> & {
  uri: string;
  status: 'JUST_PICKED';
  videoDurationMillis?: number | null;
  creationDate?: string | null;
};

export type RemovedAttachment = HorseEventAttachment & { status: 'JUST_REMOVED' };

type EventBody = {
  horsesIds: string[];
  start: string;
  duration: number;
  trainingType: number;
  comment: string;
  privateNotes: string;
  packingList: PackingList | null;
  newAttachments: PickedAttachment[];
  removedAttachments: RemovedAttachment[];
  /** The day whose analyses the new event gathers. */
  marnfeldDate?: string;
};

export type LoggedHorseEventBody = EventBody & {
  surfaces: number[];
  completedQuestionnaire: CompletedQuestionnaire;
};

/** The training that a new rider logs in the questionnaire. It names its one horse and its answers in its own way. */
export type FirstLoggedHorseEventBody = Pick<EventBody, 'start' | 'duration' | 'trainingType'> & {
  horseId: string;
  completedQuestionnaire?: { withOverallRatingAnswer: QuestionAnswer[] };
};

export type PlannedHorseEventBody = EventBody & {
  timeUnspecified: boolean;
  reminderSettings: ReminderSettingsRecord | null;
  recurrence: Recurrence | null;
};

/** The next analysis, as its reminder form plans it. */
export type PlannedAnalysisBody = Pick<
  PlannedHorseEventBody,
  'horsesIds' | 'trainingType' | 'start' | 'duration' | 'reminderSettings' | 'recurrence' | 'marnfeldDate'
>;

export type HorseEventWriteBody = LoggedHorseEventBody | PlannedHorseEventBody;

type Patch<Body> = Partial<Omit<Body, 'newAttachments' | 'removedAttachments'>>;

export type LoggedHorseEventPatch = Patch<LoggedHorseEventBody>;

export type PlannedHorseEventPatch = Patch<PlannedHorseEventBody> & {
  /** For an event of a series: whether the later ones change too. */
  updateSubsequentToo?: boolean;
};

/** A planned event with a reminder. */
export type ScheduledReminder = {
  id: string;
  horseId: string;
  trainingType: number;
  trainingTypeName: string;
  start: string;
  timeUnspecified?: boolean;
};

export type ChecklistRecord = {
  id: string;
  name: string;
  /** None for the lists that everyone is offered. */
  userId?: string | null;
  items: ChecklistItem[];
  isEditable: boolean;
  isDeletable: boolean;
  isSharedWithOtherUsers: boolean;
  modificationsInfo?: { isNewlyCreatedChecklist: boolean; date: string; modifierName: string } | null;
};

export type ChecklistAuthor = { id: string; photoAltSizes?: PhotoAltSizes | null };

export type ChecklistItemSuggestion = { name: string; normalizedName: string };

export type NewChecklist = { name: string; items: { name: string }[] };

export type ChecklistChanges = {
  name: string;
  updatedItems: ChecklistItem[];
  addedItems: { name: string }[];
  deletedItemsIds: string[];
};
