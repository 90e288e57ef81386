import dayjs from 'dayjs';
import { type PlannedAnalysisBody, type Recurrence, TrainingTypeIds } from '@/core/api';
import { dateToYyyyMmDd, formatTimeMomentForBackend, getUtcDateTime } from '@/core/format';
import { type TextKey, timeZoneName } from '@/core/i18n';
import type { ReminderChoices } from '@/training-diary/ReminderConfiguration';
import type { TrainingTime } from '@/training-diary/TrainingTimeSelect';

export type ReminderValues = TrainingTime & { reminderSettings: ReminderChoices; recurrence: Recurrence | null };

export const startingValues = (): ReminderValues => {
  const now = dayjs();
  return {
    startDate: now.add(2, 'week').startOf('day').toDate(),
    startTime: { hour: now.hour(), minute: 0 },
    duration: 60,
    reminderSettings: {
      daysBefore: 1,
      timeHours: now.hour(),
      pushNotificationShouldBeSent: true,
      emailShouldBeSent: false,
      smsShouldBeSent: false,
    },
    recurrence: null,
  };
};

export const validateReminder = ({
  startTime,
  duration,
  reminderSettings: { pushNotificationShouldBeSent, emailShouldBeSent, smsShouldBeSent },
}: ReminderValues): Partial<Record<keyof ReminderValues, TextKey>> => ({
  ...(!startTime && { startTime: 'General.REQUIRED_FIELD' }),
  ...(duration === null && { duration: 'General.REQUIRED_FIELD' }),
  ...(!(pushNotificationShouldBeSent || emailShouldBeSent || smsShouldBeSent) && {
    reminderSettings: 'TrainingDiary.REMINDER_TYPE_NOT_CHOSEN',
  }),
});

/** Nothing while the start or the duration is missing. */
export const buildReminderBody = (values: ReminderValues, horsesIds: string[]): PlannedAnalysisBody | undefined => {
  const { startDate, startTime, duration, reminderSettings, recurrence } = values;
  if (!startTime || duration === null) return undefined;
  return {
    horsesIds,
    trainingType: TrainingTypeIds.AI_ANALYTICS,
    start: getUtcDateTime(startDate, formatTimeMomentForBackend(startTime)),
    duration,
    reminderSettings: { ...reminderSettings, timeZoneName },
    recurrence,
    marnfeldDate: dateToYyyyMmDd(startDate),
  };
};
