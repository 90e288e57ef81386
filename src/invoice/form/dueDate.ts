import dayjs from 'dayjs';
import { type TextKey, t } from '@/core/i18n';

/** `value` is the number of days until the payment is due. */
export type DueDateChoice = { type: 'predefined'; value: number } | { type: 'custom'; value: number; date: Date };

const termTexts: Record<number, TextKey> = {
  7: 'PaymentDate.WITHIN_7',
  14: 'PaymentDate.WITHIN_14',
  30: 'PaymentDate.WITHIN_30',
};

export const defaultDueDate: DueDateChoice = { type: 'predefined', value: 7 };

export const predefinedDueDates: readonly DueDateChoice[] = [
  defaultDueDate,
  { type: 'predefined', value: 14 },
  { type: 'predefined', value: 30 },
];

export const customDueDate = (date: Date): DueDateChoice => ({
  type: 'custom',
  date,
  value: dayjs(date).diff(dayjs().startOf('day'), 'day'),
});

export const getCustomDateBounds = () => {
  const now = dayjs();
  const inAWeek = now.add(7, 'day');
  const endOfMonth = now.endOf('month');
  return {
    earliest: now.add(1, 'day').toDate(),
    offered: (inAWeek.isAfter(endOfMonth) ? inAWeek : endOfMonth).toDate(),
  };
};

export const formatDueDate = (choice: DueDateChoice): string => {
  if (choice.type === 'custom') {
    return `${dayjs(choice.date).format('YYYY-MM-DD (ddd)')} - ${t('PaymentDate.IN_X_DAYS', { count: choice.value })}`;
  }
  const key = termTexts[choice.value];
  return key ? t(key) : 'N/A';
};
