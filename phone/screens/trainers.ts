import { getTrainerById } from '@/core/api';
import { store } from '@/state/store';
import { loadSuggestedTrainers } from '@/state/trainers';
import { trainerId } from '../../server/database/seedIds';
import type { Openings } from './opening';

const trainerName = 'Erik Lundgren';

const answers = {
  firstQuestionAnswer: 5,
  secondQuestionAnswer: 4,
  thirdQuestionAnswer: null,
  fourthQuestionAnswer: null,
  textFeedback: 'Patient and clear.',
};

export const trainers: Openings = {
  TrainersHome: { shows: trainerName },
  ViewTrainer: {
    params: async () => ({ profile: await getTrainerById(trainerId), context: 'Search' }),
    shows: 'Course day',
  },
  FavouritesList: { shows: trainerName },
  MostViewedTrainers: { shows: /Number of views/ },
  MostBookedTrainers: { shows: /Number of bookings/ },
  AllSuggestedTrainers: {
    params: async () => {
      await store.dispatch(loadSuggestedTrainers());
      return {};
    },
    shows: trainerName,
  },
  AddTrainerReview: { params: { trainerId, trainerName, authorName: 'Anna Svensson' }, shows: /recommend Erik/ },
  ViewTrainerReview: { params: { review: { trainerName, ...answers } }, shows: /How engaged is Erik/ },
};
