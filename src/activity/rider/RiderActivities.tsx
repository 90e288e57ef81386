/*
 * Supplies the shared tab screen with the rider's part: the tabs, the slice of state that holds
 * their lists, and the current tab. Each tab pairs a list component with its pending flag, its
 * loaders and its filters. The current index lives in the store, so a change goes out as switchTab
 * and comes back through getTabIndex.
 */
import { ActivityStatus } from '@/core/api';
import {
  areFeedbackActivitiesPending,
  areRequestActivitiesPending,
  areUpcomingActivitiesPending,
  riderActivities,
  viewPendingFeedbacks,
  viewPendingRequests,
  viewPendingUpcomings,
} from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/types';
import { ActivitiesTabs, type ActivityTabs } from '../lists/ActivitiesTabs';
import { ALL_ACTIVITY_TYPES, TRAINING_TYPES } from '../lists/tabDefinition';
import { Feedback, Proposals, Upcoming } from './riderLists';

/**
 * The order matters, as the index in the store counts into this array: 0 is upcoming, 1 reversed
 * bookings, 2 feedback. Only the first filters by status, and FINISHED is not among its statuses.
 */
const TABS: ActivityTabs = [
  {
    name: 'Activity.UPCOMING',
    component: Upcoming,
    pending: { isSet: areUpcomingActivitiesPending, markViewed: viewPendingUpcomings },
    firstPage: riderActivities.getRiderUpcomingActivities,
    nextPage: riderActivities.getRiderUpcomingActivitiesMore,
    refresh: riderActivities.refreshUpcomingActivities,
    filters: {
      filtersByStatus: [ActivityStatus.PENDING, ActivityStatus.ACCEPTED, ActivityStatus.DECLINED],
      filtersByType: ALL_ACTIVITY_TYPES,
    },
  },
  {
    name: 'Activity.REVERSED_BOOKINGS',
    component: Proposals,
    pending: { isSet: areRequestActivitiesPending, markViewed: viewPendingRequests },
    firstPage: riderActivities.loadReversedRequests,
    nextPage: riderActivities.loadReversedRequestsMore,
    refresh: riderActivities.refreshReversedRequests,
    filters: { filtersByType: TRAINING_TYPES },
  },
  {
    name: 'Activity.FEEDBACK',
    component: Feedback,
    pending: { isSet: areFeedbackActivitiesPending, markViewed: viewPendingFeedbacks },
    firstPage: riderActivities.getFeedback,
    nextPage: riderActivities.getFeedbackMore,
    refresh: riderActivities.refreshFeedback,
    filters: { filtersByType: ALL_ACTIVITY_TYPES },
  },
];

/**
 * Kept outside the component, so that it is the same function on every render.
 */
const getList = (state: AppState) => state.riderActivity;

export const RiderActivities = () => {
  const dispatch = useAppDispatch();
  const tabIndex = useAppSelector(riderActivities.getTabIndex);
  return (
    <ActivitiesTabs
      tabs={TABS}
      getList={getList}
      currentTabIndex={tabIndex}
      onCurrentTabIndexChange={(index) => dispatch(riderActivities.switchTab(index))}
    />
  );
};
