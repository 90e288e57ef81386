export * from './figures';
export type { StudentPart } from './premiumTrainerCrm';
export type { LoadMode } from './requests';
export {
  loadAllFeedbackForRider,
  loadAllSessionsForSpecificRider,
  loadAnalyticsIncome,
  loadAnalyticsSessions,
  loadIncome,
  loadIncomeMonthly,
  loadMonthlyAverageSessions,
  loadNextTraining,
  loadNextTrainingForSpecificStudent,
  loadStatistics,
  loadStudentRevenue,
  loadTotalWeekly,
  loadTotalWeeklyIncome,
  loadTrainerStudents,
  resetSearchUsers,
  searchUsers,
} from './requests';
export * from './selectors';
