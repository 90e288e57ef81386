import type { FormikProps } from 'formik';
import { type RefObject, useEffect, useRef } from 'react';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import { type Credentials, CredentialsManager } from '@/profile';
import type { LoginValues } from './loginValues';

/** Fills in what the person last signed in with, the rider's at first. */
export const useRememberedCredentials = (form: RefObject<FormikProps<LoginValues> | null>, focusEmail: () => void) => {
  const remembered = useRef<Partial<Record<UserRole, Credentials>>>({});

  const fillIn = (Role: UserRole) => {
    const { email, password } = remembered.current[Role] ?? {};
    const values = form.current?.values;
    if (values) form.current?.setValues(email ? { Role, Email: email, Password: password ?? '' } : { ...values, Role });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once each time the panel is shown
  useEffect(() => {
    const readRider = async () => {
      const credentials = await CredentialsManager.getRoleCredentials(UserRole.RIDER);
      remembered.current[UserRole.RIDER] = credentials;
      // The phone was slow, the person was not.
      if (!form.current || form.current.dirty) return;
      if (credentials.email) fillIn(UserRole.RIDER);
      else focusEmail();
    };
    const readTrainer = async () => {
      remembered.current[UserRole.TRAINER] = await CredentialsManager.getRoleCredentials(UserRole.TRAINER);
    };
    Promise.all([readRider(), readTrainer()]).catch(logUnhandled('Login'));
  }, []);

  return fillIn;
};
