import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { HttpStatus } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useForm } from '@/components/inputs/form';
import { failureStatus } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { object, string } from '@/core/forms';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { buildLogin, isSameEmail } from '@/core/settings';
import { getStore } from '@/state/getStore';
import { checkPassword, getFullProfile, getUserEmail, getUserRole, updateUserData } from '@/state/profile';
import { CredentialsManager } from '../CredentialsManager';
import { reloadProfileAfterError } from '../ProfileError';

export type Passwords = { oldPassword: string; password: string };

const TAG = 'UpdatePassword';

const required = string().required('General.REQUIRED_FIELD');
const schema = object({ oldPassword: required, password: required });

/** Gives what to tell when it went wrong. */
const changePassword = async ({ oldPassword, password }: Passwords): Promise<TextKey | undefined> => {
  const { dispatch, getState } = getStore();
  const profile = getFullProfile(getState());
  if (!profile) return 'General.SERVER_ERROR';
  const { type: role, email } = profile;
  const isSamePerson = TokenStore.rememberSignIn();
  try {
    await dispatch(checkPassword(buildLogin(role, email), oldPassword));
  } catch (error) {
    return failureStatus(error) === HttpStatus.BAD_REQUEST ? 'Profile.OLD_PASSWORD_INCORRECT' : 'General.SERVER_ERROR';
  }
  if (!isSamePerson()) return 'General.SERVER_ERROR';
  try {
    await dispatch(updateUserData({ password }));
  } catch {
    reloadProfileAfterError();
    return 'General.SERVER_ERROR';
  }
  CredentialsManager.saveRoleCredentials(role, { email, password }).catch(logUnhandled(TAG));
  return undefined;
};

export const usePasswordChange = (onChanged: () => void) => {
  const [refusal, setRefusal] = useState<TextKey>();
  const { isAnotherTryWanted } = useAnotherTry('entry', useNavigation().isFocused);
  const form = useForm<Passwords>(() => ({ oldPassword: '', password: '' }), schema);

  useEffect(() => {
    const state = getStore().getState();
    const role = getUserRole(state);
    if (!role) return;
    CredentialsManager.getRoleCredentials(role)
      .then(({ email, password }) => {
        // Those of whoever signed in here last with a password, which may have been somebody else.
        if (isSameEmail(email, getUserEmail(state))) form.fillIn({ oldPassword: password ?? '' });
      })
      .catch(logUnhandled(TAG));
  }, [form]);

  const send = async (passwords: Passwords) => {
    setRefusal(undefined);
    let failure: TextKey | undefined;
    do {
      failure = await changePassword(passwords);
      if (!failure) return onChanged();
      setRefusal(failure);
    } while (await isAnotherTryWanted(t(failure)));
  };

  return { form, refusal, forgetRefusal: () => setRefusal(undefined), submit: () => form.submit(send) };
};
