import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { checkLoginExists } from '@/core/api';
import { t } from '@/core/i18n/first';
import { isSameEmail, type UserRole } from '@/core/settings';
import { ValidationError } from './ValidationError';

export type EmailExistHandle = {
  /**
   * Asks the server whether the address is taken, the shown one unless it is given; `callback` hears the answer. While
   * one check runs, another one does nothing. Fails as the server's call does.
   */
  check(callback?: (exists: boolean) => void, email?: string): Promise<void>;
  exists(): boolean;
  reset(): void;
};

type Props = {
  ref?: Ref<EmailExistHandle>;
  userRole?: UserRole | null;
  email?: string | null;
  /** The person's present address, which is never asked about. */
  currentValue?: string | null;
  style?: StyleProp<TextStyle>;
};

export const EmailExist = ({ ref, userRole, email, currentValue, style }: Props) => {
  const [isShown, setShown] = useState(false);
  const exists = useRef(false);
  const isRunning = useRef(false);
  const latest = useRef({ userRole, email });
  latest.current = { userRole, email };
  const isMounted = useIsMounted();

  const store = (answer: boolean) => {
    exists.current = answer;
    setShown(answer);
  };

  const check = async (callback?: (exists: boolean) => void, given = latest.current.email) => {
    const asked = { userRole: latest.current.userRole, email: given };
    if (!asked.userRole || !asked.email || isSameEmail(asked.email, currentValue)) {
      callback?.(false);
      return;
    }
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const answer = await checkLoginExists(asked.email, asked.userRole);
      // The form holds another address by now, or has been left: it must not be sent any more.
      const { current } = latest;
      if (!isMounted() || current.email !== asked.email || current.userRole !== asked.userRole) return;
      store(answer);
      callback?.(answer);
    } finally {
      isRunning.current = false;
    }
  };

  useImperativeHandle(ref, () => ({ check, exists: () => exists.current, reset: () => store(false) }));

  return isShown ? <ValidationError text={t('Registration.EMAIL_IN_USE')} style={[styles.message, style]} /> : null;
};

const styles = StyleSheet.create({
  message: { fontSize: 12 },
});
