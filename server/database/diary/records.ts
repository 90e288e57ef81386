export const weekdays = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'] as const;
export type Weekday = (typeof weekdays)[number];

/** One of `repeatCount` and `untilDate` is set. */
export interface Recurrence {
  recurrenceType: 'weekly' | 'monthly';
  interval: number;
  daysOfWeek: Weekday[] | null;
  /** Events in all, the first one included. */
  repeatCount: number | null;
  untilDate: string | null;
}

interface ReminderSettings {
  daysBefore: number;
  timeHours: number;
  pushNotificationShouldBeSent: boolean;
  emailShouldBeSent: boolean;
  smsShouldBeSent: boolean;
  timeZoneName: string;
}

interface PackingList {
  listId?: string | null;
  customTemplate?: unknown;
  /** One for each item of the list, in its order. */
  checkboxes: boolean[];
  notes?: string;
}

export interface QuestionAnswer {
  questionId: number;
  answeredValue?: unknown;
  answersToOptions?: { optionId: number; answeredValue: boolean }[];
}

export interface HorseEvent {
  id: string;
  horseId: string;
  eventType: 'logged' | 'planned';
  /** As `toISOString` writes it, so that the order of the texts is the order in time. */
  start: string;
  timeUnspecified: boolean;
  duration: number;
  trainingType: number;
  comment: string;
  privateNotes: string;
  surfaces: number[];
  packingList: PackingList | null;
  recurrence: Recurrence | null;
  /** The same in all events that one recurrence made for one horse. */
  seriesId?: string;
  reminderSettings: ReminderSettings | null;
  completedQuestionnaire: Record<string, QuestionAnswer[]>;
  /** Names a file in `server/assets/weather`. Only seeded events have weather: no service is asked. */
  weather?: 'sun' | 'cloud' | 'rain';
}

interface EventAttachment {
  id: string;
  eventId: string;
  fileName: string;
  filePath: string;
  fileSize: number;
  contentType: string;
  uploaded: boolean;
}

export interface DiaryRecords {
  horseEvents: HorseEvent[];
  eventAttachments: EventAttachment[];
}
