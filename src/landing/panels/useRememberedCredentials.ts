import { useEffect, useEffectEvent, useRef } from 'react';
import type { Form } from '@/components/inputs/form';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import { type Credentials, CredentialsManager } from '@/profile/CredentialsManager';
import type { LoginValues } from './loginValues';

/** Fills in what the person last signed in with, at first in the role with which the form opens. */
export const useRememberedCredentials = (form: Form<LoginValues>, focusEmail: () => void) => {
  const remembered = useRef<Partial<Record<UserRole, Credentials>>>({});

  const fillIn = (Role: UserRole) => {
    const { email, password } = remembered.current[Role] ?? {};
    form.change((typed) => (email ? { Role, Email: email, Password: password ?? '' } : { ...typed, Role }));
  };

  const offer = useEffectEvent((role: UserRole, { email }: Credentials) => {
    // The phone was slow, the person was not.
    if (role !== form.getInitialValues().Role || form.isChanged()) return;
    if (email) fillIn(role);
    else focusEmail();
  });
  useEffect(() => {
    const read = async (role: UserRole) => {
      const credentials = await CredentialsManager.getRoleCredentials(role);
      remembered.current[role] = credentials;
      offer(role, credentials);
    };
    Promise.all([read(UserRole.RIDER), read(UserRole.TRAINER)]).catch(logUnhandled('Login'));
  }, []);

  return fillIn;
};
