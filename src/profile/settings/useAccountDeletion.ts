/*
 * Asks the person to confirm, deletes their account and then signs them out, each run going
 * through the one-at-a-time guard. The sign-in is remembered at the start and compared again after
 * the question and after the request, so a late answer is not acted on for somebody else's
 * session.
 */
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { failureStatus } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { Notify, NotifyWithCancel } from '@/core/notify';
import { useAppDispatch } from '@/state/hooks';
import { deleteUser } from '@/state/profile';
import { logout } from '@/state/session';
import type { AppDispatch } from '@/state/types';

const PAYMENT_REQUIRED = 402;

const tellFailure = (error: unknown) =>
  failureStatus(error) === PAYMENT_REQUIRED
    ? Notify(t('General.ERROR'), t('Profile.DELETE_ACCOUNT_UNPAID_INVOICE_ERROR'))
    : Notify(t('General.SERVER_ERROR'), t('General.SOMETHING_WENT_WRONG'));

const deleteAccount = async (dispatch: AppDispatch) => {
  // Has to come before the dialog: remembered after it, a change of person while the question is
  // open would go unnoticed.
  const isSamePerson = TokenStore.rememberSignIn();
  const isConfirmed = await NotifyWithCancel(t('Profile.DELETE_ACCOUNT_TITLE')).then(
    () => true,
    () => false,
  );
  if (!isConfirmed || !isSamePerson()) return;
  try {
    await dispatch(deleteUser());
    if (isSamePerson()) dispatch(logout());
  } catch (error) {
    if (isSamePerson()) await tellFailure(error);
  }
};

export const useAccountDeletion = () => {
  const dispatch = useAppDispatch();
  const runAlone = useOneAtATime('Settings');
  return () => runAlone(() => deleteAccount(dispatch));
};
