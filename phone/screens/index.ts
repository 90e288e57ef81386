import { activities } from './activities';
import { activityChanges } from './activityChanges';
import { analysesList } from './analysesList';
import { analysisResults } from './analysisResults';
import { book } from './book';
import { calendar } from './calendar';
import { chatAndTimeSlots } from './chatAndTimeSlots';
import { checklistsAndVideo } from './checklistsAndVideo';
import { dashboardAnalytics } from './dashboardAnalytics';
import { dashboardHome } from './dashboardHome';
import { diaryEvents } from './diaryEvents';
import { diaryHome } from './diaryHome';
import { entrance } from './entrance';
import { horseStatistics } from './horseStatistics';
import { horses } from './horses';
import { invoiceForms } from './invoiceForms';
import { liveLessons } from './liveLessons';
import { liveTracking } from './liveTracking';
import type { Openings } from './opening';
import { paymentsPage } from './paymentsPage';
import { profile } from './profile';
import { progress } from './progress';
import { rides } from './rides';
import { suggestions } from './suggestions';
import { tools } from './tools';
import { topics } from './topics';
import { trainers } from './trainers';
import { transactions } from './transactions';
import { yearlySummary } from './yearlySummary';

/** How each screen is opened, and what it shows then. One line for each subject. */
export const openings: Openings = {
  ...entrance,
  ...profile,
  ...paymentsPage,
  ...calendar,
  ...dashboardHome,
  ...dashboardAnalytics,
  ...horses,
  ...analysesList,
  ...checklistsAndVideo,
  ...diaryHome,
  ...diaryEvents,
  ...rides,
  ...yearlySummary,
  ...liveTracking,
  ...liveLessons,
  ...progress,
  ...analysisResults,
  ...activityChanges,
  ...trainers,
  ...suggestions,
  ...tools,
  ...topics,
  ...chatAndTimeSlots,
  ...transactions,
  ...book,
  ...activities,
  ...horseStatistics,
  ...invoiceForms,
};
