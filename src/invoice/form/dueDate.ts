import dayjs from 'dayjs';
import { type TextKey, t } from '@/core/i18n';

/** `value` is the number of days until the payment is due. */
export type DueDateChoice = { type: 'predefined'; value: number } | { type: 'custom'; date: Date };

const termTexts: Record<number, TextKey> = {
  7: 'PaymentDate.WITHIN_7',
  14: 'PaymentDate.WITHIN_14',
  30: 'PaymentDate.WITHIN_30',
};

export const predefinedDueDates = [7, 14, 30].map((value) => ({ type: 'predefined', value }) as const);
export const defaultDueDate: DueDateChoice = { type: 'predefined', value: 7 };

/** Reckoned when it is needed: the form may stay open over midnight. */
export const daysUntilDue = (choice: DueDateChoice) =>
  choice.type === 'custom' ? dayjs(choice.date).diff(dayjs().startOf('day'), 'day') : choice.value;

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
    const inDays = t('PaymentDate.IN_X_DAYS', { count: daysUntilDue(choice) });
    return `${dayjs(choice.date).format('YYYY-MM-DD (ddd)')} - ${inDays}`;
  }
  const key = termTexts[choice.value];
  return key ? t(key) : 'N/A';
};
