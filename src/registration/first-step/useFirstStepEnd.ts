import { useEffect } from 'react';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { leaveRegistration, saveRegistrationData } from '@/state/profile';
import { useAccountCreation } from '../useAccountCreation';
import { type FirstStepValues, toSignUpRecord } from './firstStepForm';

export type RegistrationNavigation = ScreenProps<'RegistrationRider' | 'RegistrationTrainer'>['navigation'];

/** A rider's account is made at once; a trainer's answers wait for the steps that follow. */
export const useFirstStepEnd = (navigation: RegistrationNavigation, nextScreen?: 'RegistrationTrainerStep2') => {
  const dispatch = useAppDispatch();
  const { isRegistering, register } = useAccountCreation(navigation);

  // This step stays under the later ones, so it closes only when the registration is over.
  useEffect(() => () => void dispatch(leaveRegistration()), [dispatch]);

  const submit = async (values: FirstStepValues) => {
    const record = toSignUpRecord(values);
    if (nextScreen) {
      dispatch(saveRegistrationData(record));
      navigation.navigate(nextScreen);
      return;
    }
    await register({ ...record, country: values.country?.originalName ?? '' });
  };

  return { isRegistering, submit };
};
