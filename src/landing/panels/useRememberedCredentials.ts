import type { FormikProps } from 'formik';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import { type Credentials, CredentialsManager } from '@/profile/CredentialsManager';
import type { LoginValues } from './loginValues';

/** Fills in what the person last signed in with, the rider's at first. */
export const useRememberedCredentials = (form: RefObject<FormikProps<LoginValues> | null>, focusEmail: () => void) => {
  const remembered = useRef<Partial<Record<UserRole, Credentials>>>({});

  const fillIn = (Role: UserRole) => {
    const { email, password } = remembered.current[Role] ?? {};
    const values = form.current?.values;
    if (values) form.current?.setValues(email ? { Role, Email: email, Password: password ?? '' } : { ...values, Role });
  };

  const offerRider = useEffectEvent(({ email }: Credentials) => {
    // The phone was slow, the person was not.
    if (!form.current || form.current.dirty) return;
    if (email) fillIn(UserRole.RIDER);
    else focusEmail();
  });
  useEffect(() => {
    const read = async (role: UserRole) => {
      const credentials = await CredentialsManager.getRoleCredentials(role);
      remembered.current[role] = credentials;
      if (role === UserRole.RIDER) offerRider(credentials);
    };
    Promise.all([read(UserRole.RIDER), read(UserRole.TRAINER)]).catch(logUnhandled('Login'));
  }, []);

  return fillIn;
};
