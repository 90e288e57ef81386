/*
 * Tells which params each registration route takes: the opening screens may get some, later steps
 * none.
 */
import type { RegistrationParams } from './registrationParams';

export type RegistrationRouteParams = {
  RegistrationRider: RegistrationParams | undefined;
  RegistrationTrainer: RegistrationParams | undefined;
  RegistrationTrainerStep2: undefined;
  RegistrationTrainerStep3: undefined;
  RegistrationTrainerStep4: undefined;
};
