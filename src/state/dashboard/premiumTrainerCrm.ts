import { type Action, type ActionReducerMapBuilder, createReducer, type Draft } from '@reduxjs/toolkit';
import type {
  ActivityRecord,
  ApiFailure,
  BookedTotals,
  CrmFeedback,
  CrmStudent,
  CurrencyAmounts,
  FoundUser,
  IncomeStatistics,
  IncomeSummary,
  MonthlyTotals,
  NearestSession,
  WeeklySessionStatistics,
} from '@/core/api';
import type { RequestFamily } from '@/core/store';
import {
  loadingAnalyticsIncome,
  loadingAnalyticsSessions,
  loadingFeedback,
  loadingIncome,
  loadingMonthlyIncome,
  loadingMonthlySessions,
  loadingNextTraining,
  loadingNextTrainingOfStudent,
  loadingRevenue,
  loadingSessions,
  loadingStatistics,
  loadingTotalIncome,
  loadingTotalWeekly,
  type OfStudent,
  resetSearchUsers,
  searching,
  studentLoaded,
  studentsLoaded,
} from './requests';

/** Null until the first request, without `data` until its answer. */
type Part<Data, Flag extends string = 'loading'> = ({ data?: Data } & Record<Flag, boolean>) | null;

/** The parts that hold one student's data at a time. */
export type StudentPart = 'nextTrainingForSpecificStudent' | 'riderSessions' | 'feedback' | 'studentRevenue';

type DashboardState = {
  /** The trainer's students. */
  data: CrmStudent[] | null;
  /** The one whose card is open. */
  student: CrmStudent | null;
  /** The latest failure of any request. */
  error: ApiFailure | null;
  /** The next sessions are being loaded. */
  loading: boolean;
  statistics: Part<WeeklySessionStatistics>;
  income: Part<IncomeStatistics>;
  nextTraining: Part<NearestSession[]>;
  nextTrainingForSpecificStudent: Part<NearestSession[]>;
  riderSessions: Part<ActivityRecord[]>;
  feedback: Part<CrmFeedback[]>;
  myCalendar: Part<MonthlyTotals<number>>;
  incomeMonthly: Part<MonthlyTotals<CurrencyAmounts>>;
  analytics: Part<WeeklySessionStatistics, 'sessionsLoading'>;
  analyticsincome: Part<IncomeStatistics, 'sessionsLoading'>;
  totalAnalyticsSessions: Part<BookedTotals, 'isLoading'>;
  totalAnalyticsIncome: { totalWeeklyIncome?: IncomeSummary; totalWeeklyLoading: boolean } | null;
  studentRevenue: Part<IncomeSummary, 'isLoading'>;
  searchUsers: Part<FoundUser[]>;
  /** What each was asked for last. */
  askedFor: Partial<Record<StudentPart, OfStudent>>;
};

const initialState: DashboardState = {
  data: null,
  student: null,
  error: null,
  loading: false,
  statistics: null,
  income: null,
  nextTraining: null,
  nextTrainingForSpecificStudent: null,
  riderSessions: null,
  feedback: null,
  myCalendar: null,
  incomeMonthly: null,
  analytics: { sessionsLoading: true },
  analyticsincome: null,
  totalAnalyticsSessions: null,
  totalAnalyticsIncome: null,
  studentRevenue: null,
  searchUsers: null,
  askedFor: {},
};

type Builder = ActionReducerMapBuilder<DashboardState>;
type Write<Data> = (state: Draft<DashboardState>, loading: boolean, data?: Data) => void;

/** Each part is written anew at every step of its request; `write` knows the names that the part has for its fields. */
const holdPart = <Result, Extra extends object>(
  builder: Builder,
  request: RequestFamily<Result, Extra>,
  write: Write<Result>,
) => {
  builder
    .addCase(request.requested, (state) => write(state, true))
    .addCase(request.succeeded, (state, { result }) => write(state, false, result))
    .addCase(request.failed, (state, { error }) => {
      write(state, false);
      state.error = error;
    });
};

const studentRequests = [
  ['nextTrainingForSpecificStudent', loadingNextTrainingOfStudent],
  ['riderSessions', loadingSessions],
  ['feedback', loadingFeedback],
  ['studentRevenue', loadingRevenue],
] as const;

export const premiumTrainerCrm = createReducer(initialState, (builder) => {
  builder
    .addCase(studentsLoaded, (state, { result }) => {
      state.data = result;
    })
    .addCase(studentLoaded, (state, { result, riderId }) => {
      state.student = result;
      // A card reads the list, which may be older.
      const listed = state.data?.find(({ id }) => id === riderId);
      if (listed) Object.assign(listed, result);
    });
  holdPart(builder, loadingStatistics, (state, loading, data) => {
    state.statistics = { loading, data };
  });
  holdPart(builder, loadingIncome, (state, loading, data) => {
    state.income = { loading, data };
  });
  holdPart(builder, loadingNextTraining, (state, loading, answer) => {
    state.loading = loading;
    state.nextTraining = { loading, data: answer?.nextSessions };
  });
  holdPart(builder, loadingNextTrainingOfStudent, (state, loading, answer) => {
    state.nextTrainingForSpecificStudent = { loading, data: answer?.nextSessions };
  });
  holdPart(builder, loadingSessions, (state, loading, data) => {
    state.riderSessions = { loading, data };
  });
  holdPart(builder, loadingFeedback, (state, loading, data) => {
    state.feedback = { loading, data };
  });
  holdPart(builder, loadingMonthlySessions, (state, loading, data) => {
    state.myCalendar = { loading, data };
  });
  holdPart(builder, loadingMonthlyIncome, (state, loading, data) => {
    state.incomeMonthly = { loading, data };
  });
  // The charts stay while another filter or period loads, but not when that has failed.
  holdPart(builder, loadingAnalyticsSessions, (state, sessionsLoading, data) => {
    state.analytics = { sessionsLoading, data: sessionsLoading ? state.analytics?.data : data };
  });
  holdPart(builder, loadingAnalyticsIncome, (state, sessionsLoading, data) => {
    state.analyticsincome = { sessionsLoading, data: sessionsLoading ? state.analyticsincome?.data : data };
  });
  holdPart(builder, loadingTotalWeekly, (state, isLoading, data) => {
    state.totalAnalyticsSessions = { isLoading, data };
  });
  holdPart(builder, loadingTotalIncome, (state, totalWeeklyLoading, totalWeeklyIncome) => {
    state.totalAnalyticsIncome = { totalWeeklyLoading, totalWeeklyIncome };
  });
  holdPart(builder, loadingRevenue, (state, isLoading, data) => {
    state.studentRevenue = { isLoading, data };
  });
  holdPart(builder, searching, (state, loading, data) => {
    state.searchUsers = { loading, data };
  });
  builder.addCase(resetSearchUsers.type, (state) => {
    state.searchUsers = null;
  });
  for (const [part, { requested }] of studentRequests) {
    const isRequest = (action: Action): action is ReturnType<typeof requested> => action.type === requested.type;
    builder.addMatcher(isRequest, (state, { riderId, period }) => {
      state.askedFor[part] = { riderId, period };
    });
  }
});
