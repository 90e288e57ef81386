export interface HorseEvent {
  id: string;
  horseId: string;
  eventType: 'logged' | 'planned';
  start: string;
  timeUnspecified: boolean;
  duration: number;
  trainingType: number;
  comment: string;
  privateNotes: string;
  surfaces: number[];
  packingList: unknown;
  recurrence: unknown;
  reminderSettings: unknown;
  completedQuestionnaire: Record<string, QuestionAnswer[]>;
}

export interface QuestionAnswer {
  questionId: number;
  answeredValue?: unknown;
  answersToOptions?: { optionId: number; answeredValue: boolean }[];
}

export interface DiaryRecords {
  horseEvents: HorseEvent[];
}
