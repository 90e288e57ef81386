import {
  type ActivityRecord,
  type BookedTotals,
  type CrmFeedback,
  type CrmStudent,
  type CurrencyAmounts,
  type FoundUser,
  failureStatus,
  getAllSessionsByRiderId,
  getAnalyticsIncomeForTrainer,
  getAnalyticsSessionsForTrainer,
  getIncomeForTrainer,
  getMonthlyAverageSessions,
  getMonthlyIncome,
  getNextTraining,
  getRevenueFromStudent,
  getSearchRiders,
  getStaticsForTrainer,
  getTrainerStudents,
  getWeeklyIncomeTotal,
  getWeeklySessionsTotal,
  type IncomeStatistics,
  type IncomeSummary,
  loadFeedbackForRider,
  type MonthlyTotals,
  type NearestSession,
  type SearchField,
  type TrainingTypeFilter,
  type WeeklySessionStatistics,
} from '@/core/api';
import type { StatisticsPeriod } from '@/core/settings';
import { apiRequest, defineAction, defineRequest, defineReset } from '@/core/store';

/** Whose data a request is for, and of which period if it depends on one. */
export type OfStudent = { riderId: string; period?: StatisticsPeriod };
type NextSessions = { nextSessions: NearestSession[] };
/** `refresh` leaves in sight what is there until the answer has come, and for good when none comes. */
export type LoadMode = 'send' | 'refresh';

export const studentsLoaded = defineAction<{ result: CrmStudent[] }>('LOADING_STUDENTS');
export const studentLoaded = defineAction<{ result: CrmStudent; riderId: string }>('LOADING_STUDENT_BY_ID');
export const loadingStatistics = defineRequest<WeeklySessionStatistics>('LOAD_STATISTICS').inPart('statistics');
export const loadingIncome = defineRequest<IncomeStatistics>('LOAD_INCOME').inPart('income');
export const loadingNextTraining = defineRequest<NextSessions>('LOAD_NEXT_TRAINING').inPart('nextTraining');
export const loadingNextTrainingOfStudent = defineRequest<NextSessions, OfStudent>(
  'LOAD_NEXT_TRAINING_SPECIFIC_STUDENT',
).inPart('nextTrainingForSpecificStudent');
export const loadingSessions = defineRequest<ActivityRecord[], OfStudent>('LOAD_SESSIONS_FOR_RIDER').inPart(
  'riderSessions',
);
export const loadingFeedback = defineRequest<CrmFeedback[], OfStudent>('LOAD_FEEDBACK_FOR_RIDER').inPart(
  'riderFeedback',
);
export const loadingMonthlySessions = defineRequest<MonthlyTotals<number>>('LOAD_MONTHLY_AVERAGE_SESSIONS').inPart(
  'myCalendar',
);
export const loadingAnalyticsSessions =
  defineRequest<WeeklySessionStatistics>('LOADING_ANALYTIC_SESSIONS').inPart('analytics');
export const loadingAnalyticsIncome =
  defineRequest<IncomeStatistics>('LOADING_ANALYTIC_INCOME').inPart('analyticsincome');
export const loadingTotalWeekly = defineRequest<BookedTotals>(
  'LOAD_WEEKLY_TOTAL',
  'LOAD_WEEKLY_TOTA_SUCCESS',
  'LOAD_WEEKLY_TOTAL_FAILED',
).inPart('totalAnalyticsSessions');
export const loadingMonthlyIncome =
  defineRequest<MonthlyTotals<CurrencyAmounts>>('LOAD_INCOME_MONTHLY').inPart('incomeMonthly');
export const loadingTotalIncome =
  defineRequest<IncomeSummary>('LOAD_WEEKLY_INCOME_TOTAL').inPart('totalAnalyticsIncome');
export const loadingRevenue = defineRequest<IncomeSummary, OfStudent>('LOAD_STUDENT_REVENUE').inPart('studentRevenue');
const SEARCH = 'searchUsers';
export const searching = defineRequest<FoundUser[]>('SEARCH_USERS').inPart(SEARCH);

/** The server answers 404 when no session is booked. */
const getNextSessions = async (riderId?: string): Promise<NextSessions> => {
  try {
    return await getNextTraining(riderId);
  } catch (error) {
    if (failureStatus(error) === 404) return { nextSessions: [] };
    throw error;
  }
};

export const loadTrainerStudents = () => apiRequest([studentsLoaded.type], getTrainerStudents);
export const loadStatistics = () => loadingStatistics.send(getStaticsForTrainer);
export const loadIncome = () => loadingIncome.send(getIncomeForTrainer);
export const loadNextTraining = () => loadingNextTraining.send(() => getNextSessions());
export const loadMonthlyAverageSessions = () => loadingMonthlySessions.send(getMonthlyAverageSessions);
export const loadIncomeMonthly = () => loadingMonthlyIncome.send(getMonthlyIncome);

export const loadNextTrainingForSpecificStudent = (riderId: string, mode: LoadMode = 'send') =>
  loadingNextTrainingOfStudent[mode](() => getNextSessions(riderId), { riderId });
export const loadAllSessionsForSpecificRider = (riderId: string, mode: LoadMode = 'send') =>
  loadingSessions[mode](() => getAllSessionsByRiderId(riderId), { riderId });
export const loadAllFeedbackForRider = (riderId: string, mode: LoadMode = 'send') =>
  loadingFeedback[mode](() => loadFeedbackForRider(riderId), { riderId });
export const loadStudentRevenue = (period: StatisticsPeriod, riderId: string, mode: LoadMode = 'send') =>
  loadingRevenue[mode](() => getRevenueFromStudent(period, riderId), { riderId, period });

export const loadAnalyticsSessions = (trainingType: TrainingTypeFilter) =>
  loadingAnalyticsSessions.send(() => getAnalyticsSessionsForTrainer(trainingType));
export const loadTotalWeekly = (from: string, to: string, trainingType: TrainingTypeFilter) =>
  loadingTotalWeekly.send(() => getWeeklySessionsTotal(from, to, trainingType));
export const loadAnalyticsIncome = (period: StatisticsPeriod, mode: LoadMode = 'send') =>
  loadingAnalyticsIncome[mode](() => getAnalyticsIncomeForTrainer(period));
export const loadTotalWeeklyIncome = (period: StatisticsPeriod, mode: LoadMode = 'send') =>
  loadingTotalIncome[mode](() => getWeeklyIncomeTotal(period));

export const searchUsers = (searchField: SearchField, searchTerm: string) =>
  searching.send(() => getSearchRiders(searchField, searchTerm));
export const resetSearchUsers = defineReset('SEARCH_USERS_RESET', SEARCH);
