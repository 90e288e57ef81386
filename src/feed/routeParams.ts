import type { Undescribed } from '@/navigator/paramShapes';

export type FeedRouteParams = {
  FeedHome: undefined;
  DisciplinesList: Undescribed;
  DisciplineDetails: Undescribed;
};
