import type { TrainerRecord, TrainerReview, TrainerViewContext } from '@/core/api';

export type ReviewAnswers = Pick<
  TrainerReview,
  'firstQuestionAnswer' | 'secondQuestionAnswer' | 'thirdQuestionAnswer' | 'fourthQuestionAnswer' | 'textFeedback'
>;

export type TrainersRouteParams = {
  /** From a link: a name to search for, and the id of a skill. */
  TrainersHome: { trainer?: string; competence?: string | null } | undefined;
  ViewTrainer: { profile: TrainerRecord; context?: TrainerViewContext | null };
  MostViewedTrainers: undefined;
  MostBookedTrainers: undefined;
  AllSuggestedTrainers: { specificDiscipline?: boolean } | undefined;
  AddTrainerReview: Pick<TrainerReview, 'trainerId' | 'trainerName' | 'authorName'>;
  ViewTrainerReview: { review: ReviewAnswers & Pick<TrainerReview, 'trainerName'> };
};
