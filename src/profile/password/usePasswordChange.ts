import { useNavigation } from '@react-navigation/native';
import { useFormik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import { HttpStatus } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { failureStatus } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { object, string } from '@/core/forms';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { buildLogin } from '@/core/settings';
import { getStore } from '@/state/getStore';
import { checkPassword, getFullProfile, getUserRole, updateUserData } from '@/state/profile';
import { CredentialsManager } from '../CredentialsManager';
import { reloadProfileAfterError } from '../ProfileError';

type Passwords = { oldPassword: string; password: string };

const TAG = 'UpdatePassword';

const required = string().required('General.REQUIRED_FIELD');
const validationSchema = object({ oldPassword: required, password: required });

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
  const runAlone = useOneAtATime(TAG);
  const hasTyped = useRef(false);

  const { values, errors, touched, isSubmitting, setFieldValue, setFieldTouched, submitForm } = useFormik<Passwords>({
    initialValues: { oldPassword: '', password: '' },
    validationSchema,
    onSubmit: async (passwords) => {
      setRefusal(undefined);
      let failure: TextKey | undefined;
      do {
        failure = await changePassword(passwords);
        if (!failure) return onChanged();
        setRefusal(failure);
      } while (await isAnotherTryWanted(t(failure)));
    },
  });

  useEffect(() => {
    const role = getUserRole(getStore().getState());
    if (!role) return;
    CredentialsManager.getRoleCredentials(role)
      .then(async ({ password }) => {
        if (!hasTyped.current) await setFieldValue('oldPassword', password ?? '');
      })
      .catch(logUnhandled(TAG));
  }, [setFieldValue]);

  const field = (name: keyof Passwords) => {
    const isOld = name === 'oldPassword';
    const error = (touched[name] && errors[name]) || (isOld && refusal);
    return {
      value: values[name],
      error: error ? t(error, { defaultValue: error }) : undefined,
      onBlur: () => setFieldTouched(name),
      onChange: (typed: string) => {
        if (isOld) hasTyped.current = true;
        setRefusal(undefined);
        return setFieldValue(name, typed);
      },
    };
  };

  return { field, submit: () => runAlone(submitForm), isSubmitting };
};
