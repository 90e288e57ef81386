import { trainersHomeNavigationOptions } from '@/trainers/headers';
import type { StackTable } from '../route';
import { withHeader } from '../withHeader';
import { shared } from './shared';

export const trainers: StackTable = {
  hasTabBar: false,
  routes: [
    {
      name: 'TrainersHome',
      load: () => import('@/trainers/search/TrainersHome'),
      options: trainersHomeNavigationOptions(),
      waitsForFocus: true,
      hasTabBar: true,
    },
    shared.viewTrainer,
    shared.book,
    shared.bookDuration,
    shared.bookCalendar,
    shared.bookConfirmation,
    shared.feedback,
    shared.searchScreen,
    shared.chat,
    {
      name: 'AddTrainerReview',
      load: () => import('@/trainers/reviews/AddTrainerReviewScreen'),
      options: withHeader('Profile.ADD_TRAINER_REVIEW'),
    },
    {
      name: 'ViewTrainerReview',
      load: () => import('@/trainers/reviews/ViewTrainerReviewScreen'),
      options: withHeader('Profile.TRAINER_REVIEW_DETAILS'),
    },
    shared.video,
  ],
};
