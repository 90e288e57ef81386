import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import type { InvoiceRequest } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { translationOrFallback } from '@/core/i18n';
import { keyboard } from '@/platform/keyboard';
import { invalidateActivities } from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getInvoiceCreateError,
  getInvoiceCreateLoading,
  getShowInvoiceCreatedPopup,
  hideInvoiceCreatedPopup,
  resetErrors,
  sendInvoice,
} from '@/state/invoice';
import type { AppState } from '@/state/types';
import { InvoiceListLoader } from '@/transactions/InvoiceListLoader';
import { ConfirmSendingInvoiceModal } from './ConfirmSendingInvoiceModal';

const PAYMENT_ACCOUNT_ERROR_CODES = [
  'STRIPE_ACCOUNT_NOT_EXISTS',
  'STRIPE_ACCOUNT_NOT_CONFIGURED',
  'TRAINER_NO_STRIPE_ACCOUNT',
];

type Outcome = { isCreated?: boolean; accountError?: string; error?: string };

const readOutcome = (state: AppState): Outcome => {
  if (getShowInvoiceCreatedPopup(state)) return { isCreated: true };
  const error = getInvoiceCreateError(state);
  const code = typeof error === 'string' ? error : '';
  const text = translationOrFallback(`Invoice.${code}`, 'General.SERVER_ERROR');
  return PAYMENT_ACCOUNT_ERROR_CODES.includes(code) ? { accountError: text } : { error: text };
};

type Options = {
  /** The form scrolls to its error line. */
  onError: () => void;
  onCreatedPopupClosed: () => void;
};

export type InvoiceSending = ReturnType<typeof useInvoiceSend>;

/** All forms share the store's state of a send, so each keeps the outcome of its own and never shows another's. */
export const useInvoiceSend = ({ onError, onCreatedPopupClosed }: Options) => {
  const dispatch = useAppDispatch();
  const { isAnotherTryWanted } = useAnotherTry('sending', useNavigation().isFocused);
  const store = useStore<AppState>();
  const isSending = useAppSelector(getInvoiceCreateLoading);
  const [outcome, setOutcome] = useState<Outcome>({});
  const [isDone, setDone] = useState(false);
  const isMounted = useIsMounted();
  const once = useOneAtATime('Invoice');

  useEffect(
    () => () => {
      dispatch(resetErrors());
    },
    [dispatch],
  );

  // Only once its line is drawn: a browser keeps in place what it has scrolled to, and a line added above stays hidden.
  const showError = useEffectEvent(onError);
  useEffect(() => {
    if (outcome.error) showError();
  }, [outcome]);

  const send = async (request: InvoiceRequest): Promise<void> => {
    const isSamePerson = TokenStore.rememberSignIn();
    setOutcome({});
    await Promise.allSettled([dispatch(sendInvoice(request))]);
    if (!isSamePerson()) return;
    const result = readOutcome(store.getState());
    setOutcome(result);
    // The lists still show the draft that was sent, be it from another phone.
    if (result.isCreated || getInvoiceCreateError(store.getState()) === 'ACTIVITY_ALREADY_HAS_INVOICE') {
      if ('trainings' in request) dispatch(invalidateActivities());
      InvoiceListLoader.reloadInvoices();
    } else {
      // An earlier try may have made it, without an answer: missing in the list, it would be written anew.
      InvoiceListLoader.refreshInvoices();
    }
    if (result.isCreated) {
      setDone(true);
    } else if (await isAnotherTryWanted(result.error ?? result.accountError)) {
      await send(request);
    }
  };

  const maySend = () => !isDone && isMounted() && !getInvoiceCreateLoading(store.getState());

  /** Asks first. `makeRequest` runs after the OK, and gives nothing when the form has errors. */
  const confirmAndSend = (debitable: boolean, makeRequest: () => InvoiceRequest | undefined) =>
    once(async () => {
      if (!maySend()) return;
      keyboard.dismiss();
      const answer = await promiseDialog(ConfirmSendingInvoiceModal, { debitable });
      if (answer !== ConfirmSendingInvoiceModal.Result.CONFIRM || !maySend()) return;
      const request = makeRequest();
      if (request) await send(request);
    });

  const closeCreatedPopup = () => {
    setOutcome({});
    dispatch(hideInvoiceCreatedPopup());
    onCreatedPopupClosed();
  };

  return { ...outcome, isSending, confirmAndSend, closeCreatedPopup, closeAccountError: () => setOutcome({}) };
};
