import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { InfoDialog, promiseDialog } from '@/components/dialogs';
import { useObservableValue, useOneAtATime } from '@/components/hooks';
import { failureStatus } from '@/core/api';
import { t } from '@/core/i18n/first';
import { UserRole } from '@/core/settings';
import { keyboard } from '@/platform/keyboard';
import { showWrongFields } from '../steps/showWrongFields';
import type { EmailFieldHandle } from './EmailField';
import type { FirstStepForm, FirstStepValues } from './firstStepForm';

/** From here on a person wonders whether the press was noticed. */
const NOTICEABLE = 300;

const useIsLong = (isBusy: boolean) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isBusy) return undefined;
    const notice = setTimeout(() => setLong(true), NOTICEABLE);
    return () => {
      clearTimeout(notice);
      setLong(false);
    };
  }, [isBusy]);
  return isLong;
};

/** Submits the form unless an account has its address already. */
export const useSignUpPress = (form: FirstStepForm, submit: (values: FirstStepValues) => Promise<void>) => {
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
      await promiseDialog(InfoDialog, { title: t('General.ERROR'), message });
      return undefined;
    }
  };

  const signUp = async () => {
    keyboard.dismiss();
    const { email, type } = form.getValues();
    const isTaken = email === freeEmail.current ? false : await isEmailTaken();
    if (isTaken === false && type === UserRole.RIDER) freeEmail.current = email;
    if (isTaken) {
      form.touch('email');
      scrollView.current?.scrollTo({ y: 0 });
    } else if (isTaken === false) {
      await form.submit(submit, showWrongFields(scrollView, 'privacyPolicy'));
    }
  };

  const alone = useOneAtATime('Registration');
  const isWaiting = useIsLong(useObservableValue(alone.isBusy));
  return { emailField, scrollView, press: () => alone(signUp), isWaiting };
};
