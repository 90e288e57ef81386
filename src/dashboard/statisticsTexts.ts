import dayjs from 'dayjs';
import { type DateInput, formatDayTitle, formatStripePrice, upperFirstLetter } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { currencySymbol, type StatisticsPeriod, YEAR } from '@/core/settings';

/** "1250 kr", "12.5 €". */
export const formatMoney = (minor: number | undefined, currency: string | undefined) =>
  `${formatStripePrice(minor ?? 0)} ${currencySymbol(currency)}`;

/** "25h 0min": hours never become days. */
export const formatTime = (minutes?: number | null) => {
  const whole = Math.trunc(minutes ?? 0);
  return `${Math.trunc(whole / 60)}h ${Math.abs(whole % 60)}min`;
};

/** "Mar 05, 2024". */
export const formatFullDate = (date: DateInput) => upperFirstLetter(formatDayTitle(date));

/** "05 Mar"; what is no day, such as a month's number, stays as it is. */
export const formatDate = (value: string | number) => {
  const key = String(value).slice(0, 10);
  const day = dayjs(key);
  return day.format('YYYY-MM-DD') === key ? `${day.format('DD')} ${upperFirstLetter(day.format('MMM'))}` : value;
};

const calender = (index: number) => String(t('Calendar.MONTH_NAMES')[index] ?? '');

export const formatMonthLong = (number: number | string) => calender(Number(number) - 1);

export const formatMonthShort = (number: number | string) =>
  String(t('Calendar.MONTS_SHORTNAMES')[Number(number) - 1] ?? '');

export const formatDateIncome = (value: string | number, period: StatisticsPeriod) =>
  period === YEAR ? formatMonthLong(value) : formatDate(value);

/** The label of a bar in a quarter's chart. */
export const month = (position: number, page: number) =>
  position >= 0 && position < 3 ? calender(3 * Math.min(page, 3) + position) : '';

const MONDAY = 1;

/** The label of a bar in a week's chart. The list of names starts on Sunday. */
export const weekDays = <Field extends string>(
  pages: readonly (readonly Record<Field, string | number>[])[] | undefined,
  position: number,
  dateField: Field,
) => {
  const firstDay = pages?.[0]?.[0]?.[dateField];
  const shift = typeof firstDay === 'string' && dayjs(firstDay).day() === MONDAY ? 1 : 0;
  return String(t('Calendar.DAY_SHORTNAMES')[(position + shift) % 7]);
};

const PERIOD_BEFORE: Record<StatisticsPeriod, TextKey> = {
  week: 'PremiumCRM.LAST_WEEK',
  two_weeks: 'PremiumCRM.LAST_TWO_WEEKS',
  month: 'PremiumCRM.LAST_MONTH',
  year: 'PremiumCRM.LAST_YEAR',
};

export const vsText = (period: StatisticsPeriod) => t(PERIOD_BEFORE[period]);
