import { ActivityType } from '@/core/api/records/activities';
import { t } from '@/core/i18n';

export const EMPTY_STATE = 'Empty';
export const PENDING_STATE = 'Pending';
export const BOOKED_STATE = 'Booked';
export const BLOCKED_STATE = 'Blocked';

export const TRADITIONAL_TRAINING_TYPE = ActivityType.TRADITIONAL_TRAINING;
export const DIGITAL_TRAINING_TYPE = ActivityType.DIGITAL_TRAINING;

export const INDIVIDUAL_TRAINING = 'individual';
export const GROUP_TRAINING = 'group';

export const REPEAT_WEEKLY = 'REPEAT_WEEKLY';
export const REPEAT_MONTHLY = 'REPEAT_MONTHLY';

// Forms compare a chosen item by identity, so the lists and the records hold the same ones.
export const RecurrencyType = {
  weekly: { id: REPEAT_WEEKLY, name: t('Calendar.REPEAT_WEEKLY') },
  monthly: { id: REPEAT_MONTHLY, name: t('Calendar.REPEAT_MONTHLY') },
} as const;
export const recurrencyObject = [RecurrencyType.weekly, RecurrencyType.monthly];

export const TerminalPeriodType = {
  SEVERAL_TIMES: { id: 'SEVERAL_TIMES', name: t('Calendar.SEVERAL_TIMES') },
  UNTIL_DATE: { id: 'UNTIL_DATE', name: t('Calendar.UNTIL_DATE') },
} as const;
export const recurrencyArray = [TerminalPeriodType.SEVERAL_TIMES, TerminalPeriodType.UNTIL_DATE];

export const participantTypeObject = [
  { id: INDIVIDUAL_TRAINING, name: t('Calendar.PARTICIPANT_TYPE.individual') } as const,
  { id: GROUP_TRAINING, name: t('Calendar.PARTICIPANT_TYPE.group') } as const,
];

export const dayOfWeekDictionary = {
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
  SUNDAY: 7,
} as const;
