import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { keyboard } from '@/platform/keyboard';
import { showFirstMessage } from '../steps/showFirstMessage';
import { useLonePress } from '../steps/useLonePress';
import type { EmailFieldHandle } from './EmailField';
import type { FirstStepForm } from './useFirstStepForm';

/** Submits the form unless an account has its address already. */
export const useSignUpPress = (form: FirstStepForm) => {
  const emailField = useRef<EmailFieldHandle>(null);
  const scrollView = useRef<ScrollView>(null);

  const isEmailTaken = async () => {
    try {
      return await emailField.current?.checkIfTaken();
    } catch {
      await promiseDialog(ErrorDialog, { message: t('General.SERVER_ERROR') });
      return undefined;
    }
  };

  const signUp = async () => {
    keyboard.dismiss();
    const isTaken = await isEmailTaken();
    if (isTaken) {
      form.setFieldTouched('email');
      scrollView.current?.scrollTo({ y: 0 });
    } else if (isTaken === false) {
      await form.submitForm();
      await showFirstMessage(scrollView, form, 'privacyPolicy');
    }
  };

  return { emailField, scrollView, ...useLonePress('Registration', signUp) };
};
