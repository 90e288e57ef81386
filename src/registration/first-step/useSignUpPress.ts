import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { failureStatus } from '@/core/api';
import { sleep } from '@/core/events';
import { t } from '@/core/i18n';
import { UserRole } from '@/core/settings';
import { keyboard } from '@/platform/keyboard';
import { showFirstMessage } from '../steps/showFirstMessage';
import { useLonePress } from '../steps/useLonePress';
import type { EmailFieldHandle } from './EmailField';
import type { FirstStepForm } from './useFirstStepForm';

/** Submits the form unless an account has its address already. */
export const useSignUpPress = (form: FirstStepForm) => {
  const emailField = useRef<EmailFieldHandle>(null);
  const scrollView = useRef<ScrollView>(null);
  /**
   * Not asked about again: it may be taken by the rider's own account, whose making was not answered. A trainer's is
   * made, and tried again, at the last step.
   */
  const freeEmail = useRef<string>(undefined);

  const isEmailTaken = async () => {
    try {
      return await emailField.current?.checkIfTaken();
    } catch (error) {
      const wasAnswered = failureStatus(error) !== undefined;
      const message = t(wasAnswered ? 'General.SERVER_ERROR' : 'General.ERROR_WITH_YOUR_CONNECTION');
      await promiseDialog(ErrorDialog, { message });
      return undefined;
    }
  };

  const signUp = async () => {
    keyboard.dismiss();
    // By then the form has what the field left behind.
    await sleep(0);
    const { email } = form.values;
    const isTaken = email === freeEmail.current ? false : await isEmailTaken();
    if (isTaken === false && form.values.type === UserRole.RIDER) freeEmail.current = email;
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
