/** Each screen's code loads when it is first opened. */
export const registrationScreens = {
  RegistrationRider: () => import('./RegistrationRider'),
  RegistrationTrainer: () => import('./RegistrationTrainer'),
  RegistrationTrainerStep2: () => import('./trainer/RegistrationTrainerStep2'),
  RegistrationTrainerStep3: () => import('./trainer/RegistrationTrainerStep3'),
  RegistrationTrainerStep4: () => import('./trainer/RegistrationTrainerStep4'),
};
