import dayjs from 'dayjs';

/** A calendar day as "YYYY-MM-DD"; as a text it sorts by day and knows no time zone. */
export type DayKey = string;

const KEY = 'YYYY-MM-DD';
const WEEKS = 6;

const firstOfMonth = (month: DayKey) => dayjs.utc(month).startOf('month');

export const monthOf = (day: DayKey): DayKey => firstOfMonth(day).format(KEY);

export const addMonths = (month: DayKey, count: number): DayKey => firstOfMonth(month).add(count, 'month').format(KEY);

export type DayLimits = { minDate?: DayKey; maxDate?: DayKey };

export const clampDay = (day: DayKey, { minDate, maxDate }: DayLimits): DayKey => {
  if (minDate && day < minDate) return minDate;
  return maxDate && day > maxDate ? maxDate : day;
};

export const isInMonth = (day: DayKey, month: DayKey) => day.slice(0, 7) === month.slice(0, 7);

/** Always six weeks from Monday, so that the calendar keeps its height from month to month. */
export const weeksOf = (month: DayKey): DayKey[][] => {
  const first = firstOfMonth(month);
  const monday = first.subtract((first.day() + 6) % 7, 'day');
  return Array.from({ length: WEEKS }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => monday.add(week * 7 + day, 'day').format(KEY)),
  );
};
