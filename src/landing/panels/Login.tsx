import { Formik } from 'formik';
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { logUnhandled } from '@/core/log';
import { keyboard } from '@/platform/keyboard';
import { CredentialsManager } from '@/profile/CredentialsManager';
import { getStore } from '@/state/getStore';
import { useAppSelector } from '@/state/hooks';
import { logInWithPassword } from '@/state/session';
import { completeSignIn } from '../completeSignIn';
import { hideLoginErrorToast, showLoginErrorToast } from '../LoginErrorToast';
import { SignInMethod } from '../signInMethod';
import { LoginForm, type LoginFormProps } from './LoginForm';
import { createLoginSchema, emptyLogin, type LoginValues } from './loginValues';
import { SignInLoading } from './SignInLoading';
import { useFormHandle } from './useFormHandle';
import { useRememberedCredentials } from './useRememberedCredentials';

type Props = Omit<LoginFormProps, 'onRoleChange' | 'onSubmit' | 'emailField'>;

/** Sign-in with a password. What was typed stays while a sign-in runs. */
export const Login = (props: Props) => {
  const isLoading = useAppSelector(({ login }) => login.loading);
  const [schema] = useState(createLoginSchema);
  const { form, submit } = useFormHandle<LoginValues>();
  const emailField = useRef<TextInput>(null);
  const fillIn = useRememberedCredentials(form, () => emailField.current?.focus());
  useRefusalToast();
  return (
    <Formik innerRef={form} initialValues={emptyLogin} validationSchema={schema} onSubmit={signIn}>
      {isLoading ? (
        <SignInLoading />
      ) : (
        <LoginForm {...props} onRoleChange={fillIn} onSubmit={submit} emailField={emailField} />
      )}
    </Formik>
  );
};

const signIn = async ({ Role, Email, Password }: LoginValues) => {
  // The form checks its fields first, and a second press gets in meanwhile.
  if (getStore().getState().login.loading) return;
  keyboard.dismiss();
  hideLoginErrorToast();
  const remember = () => {
    CredentialsManager.saveRoleCredentials(Role, { email: Email, password: Password }).catch(logUnhandled('Login'));
  };
  try {
    await completeSignIn(logInWithPassword(Role, Email, Password), SignInMethod.PASSWORD, { onGranted: remember });
  } catch {
    // `login.error` says why.
  }
};

const useRefusalToast = () => {
  const refusal = useAppSelector(({ login }) => login.error);
  useEffect(() => {
    if (refusal) showLoginErrorToast(refusal);
  }, [refusal]);
};
