import { addDays, addMonths, mondayOf } from './localTime';

export interface RepeatRule {
  unit: 'week' | 'month';
  interval: number;
  /** Ascending, 0 is Monday. A weekly rule has at least one. */
  weekdays: number[];
}

/** Without an end. */
export function* daysAfter(firstDay: string, { unit, interval, weekdays }: RepeatRule): Generator<string> {
  const monday = mondayOf(firstDay);
  for (let periods = 0; ; periods += interval) {
    const days =
      unit === 'month'
        ? [addMonths(firstDay, periods)]
        : weekdays.map((weekday) => addDays(monday, periods * 7 + weekday));
    yield* days.filter((day) => day > firstDay);
  }
}
