import dayjs from 'dayjs';
import type { Faults } from '@/components/inputs/form';
import type { CompletedQuestionnaire, HorseEventRecord, PackingList, Recurrence, TrainingType } from '@/core/api';
import { inItsOwnDay } from '@/core/api/wholeDays';
import { type AttachmentEntry, AttachmentStatus } from '../attachments/attachmentEntries';
import type { TrainingTime } from '../TrainingTimeSelect';
import type { ReminderValue } from './fields/ReminderSettings';

/** The values of both kinds: a switch of the kind hides some of them and clears none. */
export type EventValues = TrainingTime & {
  reminderSettings: ReminderValue;
  trainingType: number | null;
  comment: string;
  privateNotes: string;
  surfaces: number[];
  attachments: AttachmentEntry[];
  packingList: PackingList | null;
  recurrence: Recurrence | null;
  completedQuestionnaire: CompletedQuestionnaire;
};

/** What a new event begins with. */
export type EventDefaults = { date?: string | Date; trainingType?: number; reminderSettings?: { enabled: boolean } };

const USUAL_DURATION = 60;

const USUAL_REMINDER = {
  daysBefore: 1,
  timeHours: 9,
  pushNotificationShouldBeSent: true,
  emailShouldBeSent: false,
  smsShouldBeSent: false,
};

const startingReminder = (event: HorseEventRecord | undefined, defaults: EventDefaults): ReminderValue => {
  if (!event?.reminderSettings) return { ...USUAL_REMINDER, enabled: defaults.reminderSettings?.enabled ?? false };
  const { timeZoneName: _, ...choices } = event.reminderSettings;
  return { ...choices, enabled: true };
};

export const startingValues = (event: HorseEventRecord | undefined, defaults: EventDefaults = {}): EventValues => {
  const start = dayjs(event ? inItsOwnDay(event).start : defaults.date);
  return {
    startDate: start.startOf('day').toDate(),
    startTime: event?.timeUnspecified ? null : { hour: start.hour(), minute: start.minute() },
    duration: event?.duration || USUAL_DURATION,
    reminderSettings: startingReminder(event, defaults),
    trainingType: event?.trainingType ?? defaults.trainingType ?? null,
    comment: event?.comment ?? '',
    privateNotes: event?.privateNotes ?? '',
    surfaces: event?.surfaces ?? [],
    attachments: event?.attachments?.map((file) => ({ ...file, status: AttachmentStatus.ORIGINAL })) ?? [],
    packingList: event?.packingList ?? null,
    recurrence: event?.recurrence ?? null,
    completedQuestionnaire: event?.completedQuestionnaire ?? {},
  };
};

/** Without a time it is the beginning of the day. */
export const startOf = ({ startDate, startTime }: TrainingTime) =>
  dayjs(startDate)
    .hour(startTime?.hour ?? 0)
    .minute(startTime?.minute ?? 0);

export const isOtherTrainingType = (trainingTypes: readonly TrainingType[], id: number | null) =>
  trainingTypes.find((type) => type.id === id)?.categoryId === 'other';

const REQUIRED = 'General.REQUIRED_FIELD';

const validateEvent = ({ trainingType, duration }: EventValues): Faults => ({
  ...(trainingType === null && { trainingType: REQUIRED }),
  ...(duration === null && { duration: REQUIRED }),
});

const validateLoggedEvent = (values: EventValues): Faults => ({
  ...validateEvent(values),
  ...(!values.startTime && { startTime: REQUIRED }),
});

const validatePlannedEvent = (values: EventValues): Faults => {
  const { pushNotificationShouldBeSent, emailShouldBeSent, smsShouldBeSent } = values.reminderSettings;
  const hasChannel = pushNotificationShouldBeSent || emailShouldBeSent || smsShouldBeSent;
  return {
    ...validateEvent(values),
    ...(!hasChannel && { reminderSettings: 'TrainingDiary.REMINDER_TYPE_NOT_CHOSEN' }),
  };
};

export const rulesOf = (isLoggedEvent: boolean) => (isLoggedEvent ? validateLoggedEvent : validatePlannedEvent);
