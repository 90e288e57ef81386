import dayjs from 'dayjs';

export type CardExpiry = 'none' | 'expiresThisMonth' | 'expired';

/** Months count from 1. */
export const cardExpiry = (expMonth: number, expYear: number, currentDate?: Date): CardExpiry => {
  if (!currentDate) return 'none';
  const firstMoment = new Date(expYear, expMonth - 1, 1);
  if (dayjs(firstMoment).isSame(currentDate, 'month')) return 'expiresThisMonth';
  return firstMoment < currentDate ? 'expired' : 'none';
};
