import type { Undescribed } from '@/navigator/paramShapes';

export type FeedRouteParams = {
  FeedHome: undefined;
  DisciplinesList: Undescribed;
  DisciplineDetails: Undescribed;
  TopicsSeries: Undescribed;
  TopicsSaved: Undescribed;
  TopicsForPremium: Undescribed;
};
