import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { keyboard } from '@/platform/keyboard';
import type { EmailFieldHandle } from './EmailField';
import type { FirstStepForm } from './useFirstStepForm';

const TAG = 'Registration';
const logger = createLogger(TAG);

/** Submits the form unless an account has its address already. */
export const useSignUpPress = ({ setFieldTouched, submitForm, validateForm }: FirstStepForm) => {
  const emailField = useRef<EmailFieldHandle>(null);
  const scrollView = useRef<ScrollView>(null);
  const isBusy = useRef(false);

  // On a small phone the bar may hide the message, and the press would seem to do nothing.
  const showFields = () => scrollView.current?.scrollTo({ y: 0 });
  const showFirstMessage = async () => {
    const { privacyPolicy, ...ofFields } = await validateForm();
    if (Object.keys(ofFields).length > 0) showFields();
    else if (privacyPolicy) scrollView.current?.scrollToEnd();
  };

  const isEmailTaken = async () => {
    try {
      return await emailField.current?.checkIfTaken();
    } catch (error) {
      logger.warn('Failed to check whether the email is in use', {
        message: error instanceof Error ? error.message : String(error),
      });
      await promiseDialog(ErrorDialog, { message: t('General.SERVER_ERROR') });
      return undefined;
    }
  };

  const signUp = async () => {
    keyboard.dismiss();
    const isTaken = await isEmailTaken();
    if (isTaken) {
      setFieldTouched('email');
      showFields();
    } else if (isTaken === false) {
      await submitForm();
      await showFirstMessage();
    }
  };

  const press = () => {
    if (isBusy.current) return;
    isBusy.current = true;
    signUp()
      .catch(logUnhandled(TAG))
      .finally(() => {
        isBusy.current = false;
      });
  };

  return { emailField, scrollView, press };
};
