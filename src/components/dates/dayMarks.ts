import dayjs from 'dayjs';
import { type DateInput, type DayKey, dateToYyyyMmDd } from '@/core/format';
import { colors } from '@/core/theme';

export const SELECTED_PERIOD_DAY_COLOR = colors.tovanikGreen;
export const COMMON_PERIOD_DAY_COLOR = colors.richBlack;

type SingleDayMark = { selected: true; selectedColor: string };

type PeriodDayMark = {
  selected: true;
  color: string;
  textColor: 'white';
  startingDay?: true;
  endingDay?: true;
};

export type DayMark = SingleDayMark | PeriodDayMark;
export type DayMarks = Readonly<Record<DayKey, DayMark>>;

export const singleDayMark = (date?: DateInput): DayMarks =>
  date ? { [dateToYyyyMmDd(date)]: { selected: true, selectedColor: SELECTED_PERIOD_DAY_COLOR } } : {};

/** Every day from the first to the last one; each N-th of them, counted from the first, stands out. */
export const periodMarks = (
  first: DateInput,
  last: DateInput,
  markEveryNDay?: number,
): Record<DayKey, PeriodDayMark> => {
  const marks: Record<DayKey, PeriodDayMark> = {};
  if (dayjs(last).isBefore(first)) return marks;
  let latest: PeriodDayMark | undefined;
  const start = dayjs(first).startOf('day');
  // Whole calendar days, also over a change of the clock.
  for (let index = 0, day = start; !day.isAfter(last); index += 1, day = start.add(index, 'day')) {
    const standsOut = !!markEveryNDay && index % markEveryNDay === 0;
    latest = {
      selected: true,
      color: standsOut ? SELECTED_PERIOD_DAY_COLOR : COMMON_PERIOD_DAY_COLOR,
      textColor: 'white',
    };
    if (index === 0) latest.startingDay = true;
    marks[dateToYyyyMmDd(day)] = latest;
  }
  if (latest) latest.endingDay = true;
  return marks;
};
