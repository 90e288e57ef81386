import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useForm } from '@/components/inputs/form';
import { logUnhandled } from '@/core/log';
import type { UserRole } from '@/core/settings';
import { keyboard } from '@/platform/keyboard';
import { CredentialsManager } from '@/profile/CredentialsManager';
import { useAppSelector } from '@/state/hooks';
import { logInWithPassword } from '@/state/session';
import { completeSignIn } from '../completeSignIn';
import { hideLoginErrorToast, showLoginErrorToast } from '../LoginErrorToast';
import { SignInMethod } from '../signInMethod';
import { LoginForm, type LoginFormProps } from './LoginForm';
import { emptyLogin, type LoginValues, loginSchema } from './loginValues';
import { SignInLoading } from './SignInLoading';
import { useRememberedCredentials } from './useRememberedCredentials';

type Props = Omit<LoginFormProps, 'form' | 'onRoleChange' | 'onSubmit' | 'emailField'> & { role?: UserRole };

/** Sign-in with a password. What was typed stays while a sign-in runs. */
export const Login = ({ role, ...props }: Props) => {
  const isLoading = useAppSelector(({ login }) => login.loading);
  const form = useForm(() => emptyLogin(role), loginSchema);
  const emailField = useRef<TextInput>(null);
  const fillIn = useRememberedCredentials(form, () => emailField.current?.focus());
  useRefusalToast();
  if (isLoading) return <SignInLoading />;
  return (
    <LoginForm
      {...props}
      form={form}
      onRoleChange={fillIn}
      onSubmit={() => form.submit(signIn)}
      emailField={emailField}
    />
  );
};

const signIn = async ({ Role, Email, Password }: LoginValues) => {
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
