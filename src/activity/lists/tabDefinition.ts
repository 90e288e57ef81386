import type { ComponentType } from 'react';
import { type ActivityListFilters, ActivityType } from '@/core/api';
import type { TextKey } from '@/core/i18n';
import type { ActivityList, riderActivities, viewPendingRequests } from '@/state/activities';
import type { AppState } from '@/state/types';

export type ListScreenProps = {
  list: ActivityList;
  /** Loads the first page of the tab and the filters that are chosen by then, so it may be called late. */
  onLoad(): void;
  onLoadMore(): void;
};

type PageRequest = typeof riderActivities.getFeedback;

export type ActivityTabDefinition = {
  name: TextKey;
  component: ComponentType<ListScreenProps>;
  /** The dot that tells of news, and the request that takes it away. */
  pending?: { isSet(state: AppState): boolean; markViewed: typeof viewPendingRequests };
  firstPage: PageRequest;
  nextPage: PageRequest;
  refresh: typeof riderActivities.refreshFeedback;
  /** All that the tab can show, which is also what its filter offers. */
  filters: ActivityListFilters;
};

export const TRAINING_TYPES = [ActivityType.DIGITAL_TRAINING, ActivityType.TRADITIONAL_TRAINING];
export const ALL_ACTIVITY_TYPES = [...TRAINING_TYPES, ActivityType.FEEDBACK];

export const FilterProperty = { TrainingType: 'filtersByType', ActivityStatus: 'filtersByStatus' } as const;
export type FilterProperty = (typeof FilterProperty)[keyof typeof FilterProperty];
