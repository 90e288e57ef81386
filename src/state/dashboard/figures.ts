import type {
  CrmStudent,
  CurrencyAmounts,
  IncomeStatistics,
  MonthlyTotals,
  NearestSession,
  WeeklySessionStatistics,
} from '@/core/api';
import type { StatisticsPeriod } from '@/core/settings';

export const setStudent = (session: NearestSession): CrmStudent => ({
  id: session.riderId,
  name: session.riderName,
  photo: session.riderPhoto,
  phone: session.riderPhone,
  email: session.riderEmail,
  studentStartDate: session.studentStartDate,
  address: session.address,
  country: session.country,
  age: session.riderAge,
});

/** The calculated change is a text, so that a drop of less than half a percent keeps its sign: "-0". */
const percentChange = (current: number, previous: number | undefined): number | string => {
  if (typeof previous !== 'number' || (current === 0 && previous === 0)) return 0;
  if (current === 0) return -100;
  if (previous === 0) return 100;
  return (((current - previous) * 100) / previous).toFixed(0);
};

export const formatDifferencePercent = (totals?: Partial<MonthlyTotals<number>>) =>
  typeof totals?.totalCurrentMonth === 'number'
    ? percentChange(totals.totalCurrentMonth, totals.totalPreviousMonth ?? 0)
    : 0;

/** 0 for a currency that last month had none of. */
export const formatDifferenceIncomePercent = (totals?: Partial<MonthlyTotals<CurrencyAmounts>>) =>
  Object.fromEntries(
    Object.entries(totals?.totalCurrentMonth ?? {}).map(([code, amount]) => [
      code,
      percentChange(amount, totals?.totalPreviousMonth?.[code]),
    ]),
  );

export const getCurrenciesTypes = (amounts?: CurrencyAmounts | null) =>
  (amounts ? Object.keys(amounts) : ['SEK']).map((code) => ({ title: code, type: code }));

export const startCurrency = (amounts?: CurrencyAmounts | null) => Object.keys(amounts ?? {})[0];

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const getChartData = (statistics: WeeklySessionStatistics | undefined, week: number) =>
  statistics?.dailyStatistics[week]?.map(({ bookedHours }) => bookedHours) ?? [];

export const getTotalBookedThisWeek = (statistics: WeeklySessionStatistics | undefined, week: number) =>
  sum(getChartData(statistics, week));

export const getChartIncomeData = (statistics: IncomeStatistics | undefined, page: number, currency = '') =>
  statistics?.incomeStatistics[page]?.map(({ income }) => income[currency] ?? 0) ?? [];

export const getTotalIncomeThisWeek = (statistics: IncomeStatistics | undefined, page: number, currency?: string) =>
  sum(getChartIncomeData(statistics, page, currency));

export const selectedDateSpan = <Type extends string>(
  statistics: WeeklySessionStatistics | undefined,
  week: number,
  type: Type,
) => {
  const days = statistics?.dailyStatistics[week];
  const [first, last] = [days?.[0], days?.at(-1)];
  return first && last ? { from: first.date, to: last.date, type } : undefined;
};

export const selectedIncomeDateSpan = (
  statistics: IncomeStatistics | undefined,
  page: number,
  type: StatisticsPeriod,
) => {
  const entries = statistics?.incomeStatistics[page];
  const [first, last] = [entries?.[0], entries?.at(-1)];
  return first && last
    ? { from: first.aggregationUnitValue, to: last.aggregationUnitValue, type }
    : { from: '', to: '', type: '' as const };
};
