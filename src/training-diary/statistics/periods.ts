import dayjs from 'dayjs';

/** How far each period reaches from now. */
const reaches = {
  LAST_WEEK: [-1, 'week'],
  LAST_MONTH: [-1, 'month'],
  LAST_SIX_MONTHS: [-6, 'month'],
  COMING_WEEK: [1, 'week'],
  COMING_MONTH: [1, 'month'],
  COMING_SIX_MONTHS: [6, 'month'],
  TOTAL: null,
} as const;

export type Period = keyof typeof reaches;

export const allPeriods = Object.keys(reaches) as Period[];
export const statsPeriods: Period[] = ['LAST_WEEK', 'LAST_MONTH', 'LAST_SIX_MONTHS', 'TOTAL'];

/** By the phone's calendar: a day that the other month lacks becomes its last one. */
export const periodToDateRange = (period: Period): { from?: string; to?: string } => {
  const reach = reaches[period];
  if (!reach) return {};
  const [amount, unit] = reach;
  const now = dayjs();
  const [near, far] = [now.toISOString(), now.add(amount, unit).toISOString()];
  return amount < 0 ? { from: far, to: near } : { from: near, to: far };
};

export const getRangeSince = (period: Period) => periodToDateRange(period).from ?? new Date(0).toISOString();
