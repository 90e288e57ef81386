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
  EditRiderProfile: undefined;
  TrainerProfile: undefined;
  EditTrainerProfile: undefined;
  TrainerProfileSettings: undefined;
};
