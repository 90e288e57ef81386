import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useFocusBlur } from '@/components/hooks';
import { t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { onReturnToApp } from '@/core/onReturnToApp';
import { DeepLinkService } from '@/navigator/links/DeepLinkService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { fetchPaymentAccount, refreshPaymentAccount } from '@/state/payout-account';

const TAG = 'TrainerPayments';
const logger = createLogger(TAG);

/** The screen can stand in several tabs at once, and each hears the link. */
let isTellingExpiry = false;

const tellExpiry = async () => {
  if (isTellingExpiry) return;
  isTellingExpiry = true;
  logger.warn('External link expired');
  try {
    await promiseDialog(ErrorDialog, { message: t('AddBank.EXTERNAL_LINK_EXPIRED') });
  } finally {
    isTellingExpiry = false;
  }
};

/** Loaded anew at each focus, and when the trainer comes back from the provider's pages, by their link or without it. */
export const usePaymentAccount = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const reload = useCallback(() => dispatch(fetchPaymentAccount()), [dispatch]);
  useFocusBlur(reload);
  useEffect(
    () =>
      onReturnToApp(() => {
        if (navigation.isFocused()) dispatch(refreshPaymentAccount()).catch(logUnhandled(TAG));
      }),
    [dispatch, navigation],
  );
  useEffect(
    () =>
      DeepLinkService.addDeepLinkListener(({ deepLink: { path } }) => {
        if (path === 'mypayments/connect/success') reload();
        if (path === 'mypayments/connect/expired') tellExpiry().catch(logUnhandled(TAG));
      }),
    [reload],
  );
  return { ...useAppSelector((state) => state.trainerPayments), reload };
};
