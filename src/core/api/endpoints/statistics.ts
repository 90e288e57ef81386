import type { StatisticsPeriod } from '@/core/settings';
import { getJson } from '../client';
import { path } from '../query';
import type {
  BookedTotals,
  CurrencyAmounts,
  IncomeStatistics,
  IncomeSummary,
  MonthlyTotals,
  TrainingTypeFilter,
  WeeklySessionStatistics,
} from '../records';

export const getStaticsForTrainer = () => getJson<WeeklySessionStatistics>('/statistics/activities/weekly/');

export const getIncomeForTrainer = () => getJson<IncomeStatistics>('/statistics/income/week/');

export const getAnalyticsSessionsForTrainer = (trainingType: TrainingTypeFilter) =>
  getJson<WeeklySessionStatistics>(path`/statistics/activities/weekly?trainingType=${trainingType}`);

export const getWeeklySessionsTotal = (from: string, to: string, trainingType: TrainingTypeFilter) =>
  getJson<BookedTotals>(path`/statistics/activities/weekly/${from}/${to}?trainingType=${trainingType}`);

export const getMonthlyAverageSessions = () => getJson<MonthlyTotals<number>>('/statistics/activities/monthly');

export const getAnalyticsIncomeForTrainer = (period: StatisticsPeriod) =>
  getJson<IncomeStatistics>(path`/statistics/income/${period}`);

export const getMonthlyIncome = () => getJson<MonthlyTotals<CurrencyAmounts>>('/statistics/income/monthly');

export const getWeeklyIncomeTotal = (period: StatisticsPeriod) =>
  getJson<IncomeSummary>(path`/statistics/income/${period}/training-summary`);

export const getRevenueFromStudent = (period: StatisticsPeriod, riderId: string) =>
  getJson<IncomeSummary>(path`/statistics/income/${period}/training-summary?riderId=${riderId}`);
