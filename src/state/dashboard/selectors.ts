import { ActivityStatus } from '@/core/api';
import type { AppState } from '../types';
import type { StudentPart } from './premiumTrainerCrm';
import type { OfStudent } from './requests';

const crm = (state: AppState) => state.premiumTrainerCrm;

export const getStudents = (state: AppState) => crm(state).data;

export const getStatistics = (state: AppState) => crm(state).statistics?.data;
export const getIncome = (state: AppState) => crm(state).income?.data;
export const getCalendarMonthlySessions = (state: AppState) => crm(state).myCalendar?.data;
export const getIncomeMonthly = (state: AppState) => crm(state).incomeMonthly?.data;
export const getNextTrainingData = (state: AppState) => crm(state).nextTraining?.data;
export const getNextTrainingState = (state: AppState) => crm(state).nextTraining?.loading;

export const isAllLoadingCRM = (state: AppState) => {
  const { loading, myCalendar, statistics, income, incomeMonthly } = crm(state);
  return loading || [myCalendar, statistics, income, incomeMonthly].some((part) => part?.loading);
};

export const getAnalyticSessions = (state: AppState) => crm(state).analytics?.data;
export const getSessionsState = (state: AppState) => crm(state).analytics?.sessionsLoading;
export const getAvarageValue = (state: AppState) => getAnalyticSessions(state)?.averagePerWeek;
export const getTotalWeekly = (state: AppState) => crm(state).totalAnalyticsSessions?.data;
export const getTotalWeeklyState = (state: AppState) => crm(state).totalAnalyticsSessions?.isLoading;
export const getAnalyticIncome = (state: AppState) => crm(state).analyticsincome?.data;
export const getAnalyticIncomeState = (state: AppState) => crm(state).analyticsincome?.sessionsLoading;
export const getTotalWeeklyIncome = (state: AppState) => crm(state).totalAnalyticsIncome?.totalWeeklyIncome;
export const getTotalWeeklyIncomeState = (state: AppState) => crm(state).totalAnalyticsIncome?.totalWeeklyLoading;

export const getNextSession = (state: AppState) => crm(state).nextTrainingForSpecificStudent?.data?.[0];
export const getRiderSessionsData = (state: AppState) => crm(state).riderSessions?.data;
export const getAllSessionsLength = (state: AppState) => getRiderSessionsData(state)?.length ?? 0;
export const getBookedSessions = (state: AppState) =>
  getRiderSessionsData(state)?.filter(({ status }) => status === ActivityStatus.ACCEPTED).length ?? 0;
export const getRiderFeedback = (state: AppState) => crm(state).feedback?.data;
export const getStudentRevenueData = (state: AppState) => crm(state).studentRevenue?.data;

/** Two cards can be open at once, each in its tab: "foreign" is a part that was loaded for the other one. */
export const getStudentPartStatus = (state: AppState, name: StudentPart, { riderId, period }: OfStudent) => {
  const part = crm(state)[name];
  const asked = crm(state).askedFor[name];
  if (!part || asked?.riderId !== riderId || asked.period !== period) return 'foreign';
  if ('loading' in part ? part.loading : part.isLoading) return 'loading';
  return part.data ? 'ready' : 'failed';
};
