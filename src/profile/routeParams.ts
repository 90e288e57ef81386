import type { Undescribed } from '@/navigator/paramShapes';

export type ProfileRouteParams = {
  TermsRider: undefined;
  TermsTrainer: undefined;
  Privacy: undefined;
  Report: undefined;
  About: undefined;
  FAQ: undefined;
  MarketingMaterial: undefined;
  UpdatePassword: undefined;
  RiderProfile: undefined;
  EditRiderProfile: Undescribed;
  TrainerProfile: undefined;
  EditTrainerProfile: Undescribed;
  TrainerProfileSettings: Undescribed;
};
