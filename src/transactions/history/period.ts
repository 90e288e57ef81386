import dayjs from 'dayjs';
import { addMonths, type DayPeriod, getToday, monthOf, weekOf } from '@/core/format';

export const Period = { TODAY: 0, CURRENT_WEEK: 1, CURRENT_MONTH: 2, SELECTED: 3, PREVIOUS_MONTH: 4 } as const;
export type Period = (typeof Period)[keyof typeof Period];

/** Absent until it is picked, the empty text once it is emptied; the server is told which. */
type PickedDate = Date | '' | undefined;
export type PickedDates = { startDate?: PickedDate; endDate?: PickedDate };

const whole = ({ fromInclusive, toInclusive }: DayPeriod) => ({
  start: dayjs(fromInclusive).startOf('day').toISOString(),
  end: dayjs(toInclusive).endOf('day').toISOString(),
});

const asSent = (date: PickedDate) => (date ? date.toISOString() : date);

export const boundsOf = (period: Period, { startDate, endDate }: PickedDates, today = getToday()) => {
  switch (period) {
    case Period.TODAY:
      return whole({ fromInclusive: today, toInclusive: today });
    case Period.CURRENT_WEEK:
      return whole(weekOf(today));
    case Period.CURRENT_MONTH:
      return whole(monthOf(today));
    case Period.PREVIOUS_MONTH:
      return whole(monthOf(addMonths(today, -1)));
    case Period.SELECTED:
      return { start: asSent(startDate), end: asSent(endDate) };
  }
};

/** A pick that would put the start after the end changes nothing. */
export const withPick = (dates: PickedDates, bound: keyof PickedDates, picked: Date | ''): PickedDates => {
  const moment = picked && (bound === 'startDate' ? dayjs(picked).startOf('day') : dayjs(picked).endOf('day')).toDate();
  const next = { ...dates, [bound]: moment };
  return next.startDate && next.endDate && next.startDate > next.endDate ? dates : next;
};
