import type { TrainerRecord, UserProfile } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type TrainersRouteParams = {
  TrainersHome: { trainer?: string; competence?: string } | undefined;
  ViewTrainer: { profile: TrainerRecord | UserProfile; context?: string };
  MostViewedTrainers: Undescribed;
  MostBookedTrainers: Undescribed;
  AllSuggestedTrainers: Undescribed;
  AddTrainerReview: Undescribed;
  ViewTrainerReview: Undescribed;
};
