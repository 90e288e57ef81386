import { useState } from 'react';
import { failureStatus, postForgotPassword } from '@/core/api';
import type { FirstTextKey } from '@/core/i18n/first';
import { createLogger } from '@/core/log';
import type { UserRole } from '@/core/settings';
import { keyboard } from '@/platform/keyboard';
import { useAppDispatch } from '@/state/hooks';

export type ResetValues = { role: UserRole; email: string };
type Status = { isSuccess: boolean; isSending: boolean; errorCode?: FirstTextKey };

const logger = createLogger('RestorePassword');

const explain = (error: unknown): FirstTextKey => {
  if (failureStatus(error) === 400) return 'General.WRONG_ROLE_OR_EMAIL';
  logger.error('Unexpected error while resetting password', error);
  return 'General.UNEXPECTED_ERROR';
};

export const usePasswordReset = () => {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<Status>({ isSuccess: false, isSending: false });
  const send = async ({ email, role }: ResetValues) => {
    // The keyboard's own key can still be pressed when the button can't.
    if (status.isSuccess) return;
    keyboard.dismiss();
    setStatus({ isSuccess: false, isSending: true });
    try {
      await dispatch(() => postForgotPassword(email, role));
      setStatus({ isSuccess: true, isSending: false });
    } catch (error) {
      setStatus({ isSuccess: false, isSending: false, errorCode: explain(error) });
    }
  };
  return { ...status, send };
};
