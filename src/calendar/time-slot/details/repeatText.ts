import dayjs from 'dayjs';
import { allDaysOfWeek } from '@/components/recurrence/WeekRecurrency';
import type { RepeaterSettings } from '@/core/api';
import { dayOfWeekDictionary, REPEAT_WEEKLY, recurrencyObject } from '@/core/calendarConstants';
import { getDayOfWeekThreeChars } from '@/core/format';
import { i18n, t } from '@/core/i18n';

/** The date library writes "11a" in Swedish. */
const ordinal = (day: number) => {
  const last = day >= 11 && day <= 13 ? 0 : day % 10;
  if (i18n.locale === 'sv') return `${day}:${last === 1 || last === 2 ? 'a' : 'e'}`;
  return `${day}${['th', 'st', 'nd', 'rd'][last] ?? 'th'}`;
};

/** "Week (Mon, Wed), Until 5th Mar." */
export const repeatText = ({ timeInterval, weekDays, endDate }: RepeaterSettings) => {
  const unit = recurrencyObject.find(({ id }) => id === timeInterval)?.name ?? '';
  // A monthly series carries weekdays too, which mean nothing to it.
  const days = allDaysOfWeek
    .filter((day) => timeInterval === REPEAT_WEEKLY && weekDays?.includes(day))
    .map((day) => getDayOfWeekThreeChars(dayjs().day(dayOfWeekDictionary[day])));
  const rule = days.length > 0 ? `${unit} (${days.join(', ')})` : unit;
  if (!endDate) return rule;
  const end = dayjs.utc(endDate).local();
  return `${rule}, ${t('Calendar.UNTIL_LABEL')} ${ordinal(end.date())} ${end.format('MMM')}.`;
};
