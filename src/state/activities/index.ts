export {
  areFeedbackActivitiesPending,
  areRequestActivitiesPending,
  areUpcomingActivitiesPending,
  getChangeCount,
  getShouldRefreshActivities,
  invalidateActivities,
  isAnyActivityPending,
  pendingActivitiesLoaded,
  refreshedActivities,
  viewPendingFeedbacks,
  viewPendingRequests,
  viewPendingUpcomings,
} from './activity';
export {
  getActivityDetails,
  getActivityDetailsError,
  getActivityDetailsLoading,
  isActivityGone,
  loadActivityDetails,
  refreshActivityDetails,
} from './activityDetails';
export type { ActivityList } from './activityList';
export type { ActivityRow } from './activityRows';
export { connectActivityServices } from './activityServices';
export * as riderActivities from './riderActivity';
export { getActivityStatusText } from './statusText';
export * as trainerActivities from './trainerActivity';
export { getTrainingTypeName, getTrainingTypeNameOrRaw } from './trainingTypeName';
export { getActivityTypeChatText, isPartnerExpert } from './typeWording';
