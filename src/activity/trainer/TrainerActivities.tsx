import { ActivityStatus } from '@/core/api';
import {
  areRequestActivitiesPending,
  areUpcomingActivitiesPending,
  trainerActivities,
  viewPendingRequests,
  viewPendingUpcomings,
} from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/types';
import { ActivitiesTabs, type ActivityTabs } from '../lists/ActivitiesTabs';
import { ALL_ACTIVITY_TYPES, TRAINING_TYPES } from '../lists/tabDefinition';
import { Proposals, Requests, Upcoming } from './trainerLists';

const TABS: ActivityTabs = [
  {
    name: 'Activity.UPCOMING',
    component: Upcoming,
    pending: { isSet: areUpcomingActivitiesPending, markViewed: viewPendingUpcomings },
    firstPage: trainerActivities.loadUpcomingActivities,
    nextPage: trainerActivities.loadUpcomingActivitiesMore,
    refresh: trainerActivities.refreshUpcomingActivities,
    filters: {
      filtersByStatus: [ActivityStatus.ACCEPTED, ActivityStatus.CANCELLED, ActivityStatus.DECLINED],
      filtersByType: ALL_ACTIVITY_TYPES,
    },
  },
  {
    name: 'Activity.REQUESTS',
    component: Requests,
    pending: { isSet: areRequestActivitiesPending, markViewed: viewPendingRequests },
    firstPage: trainerActivities.loadRequests,
    nextPage: trainerActivities.loadRequestsMore,
    refresh: trainerActivities.refreshRequests,
    filters: { filtersByType: ALL_ACTIVITY_TYPES },
  },
  {
    name: 'Activity.REVERSED_BOOKINGS',
    component: Proposals,
    firstPage: trainerActivities.loadBookingProposals,
    nextPage: trainerActivities.loadBookingProposalsMore,
    refresh: trainerActivities.refreshBookingProposals,
    filters: { filtersByType: TRAINING_TYPES },
  },
];

const getList = (state: AppState) => state.trainerActivity;

export const TrainerActivities = () => {
  const dispatch = useAppDispatch();
  const tabIndex = useAppSelector(trainerActivities.getTabIndex);
  return (
    <ActivitiesTabs
      tabs={TABS}
      getList={getList}
      currentTabIndex={tabIndex}
      onCurrentTabIndexChange={(index) => dispatch(trainerActivities.switchTab(index))}
    />
  );
};
