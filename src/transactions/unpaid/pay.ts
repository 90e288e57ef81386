import { confirmPaymentIntent, getLongPollPayment, PaymentStatus, withSecondTry } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { createObservableValue } from '@/core/events';
import { t } from '@/core/i18n';
import { createLogger, errorMessage, flushLogs, logUnhandled } from '@/core/log';
import { Notify } from '@/core/notify';
import { initializeStripe } from '@/payments/initializeStripe';
import { attribution } from '@/platform/attribution';
import { type PaymentSdkError, paymentSdk } from '@/platform/payment-sdk';
import { getStore } from '@/state/getStore';
import { reloadTransaction, triggerPayment } from '@/state/payments';
import { InvoiceListLoader } from '../InvoiceListLoader';

const TAG = '3DS';
const logger = createLogger(TAG);

/** Held outside the screen, which can be closed and opened again while its payment runs. */
export const invoicesBeingPaid = createObservableValue<string[]>([]);

/**
 * Brings the outcome into the list, whenever it comes and whatever is in front by then. None may come: the poll may
 * break, or end while the rider is still with the bank.
 */
const watchPayment = async (id: string, isSamePerson: () => boolean) => {
  logger.trace('Begin long polling', { id });
  try {
    const transaction = await getLongPollPayment(id);
    logger.trace('End long polling', { transaction });
    if (isSamePerson()) getStore().dispatch(reloadTransaction(id, transaction));
    return transaction.paymentStatus;
  } catch (error) {
    logger.error('Long polling error', { message: errorMessage(error) });
    return undefined;
  }
};

const showPaymentError = (error: PaymentSdkError, banksReason: PaymentSdkError | undefined) => {
  const { code, localizedMessage, message } = banksReason?.code ? banksReason : error;
  // An Android phone gives no words to a check that the rider left.
  const explanation = localizedMessage || message || t('Invoice.PAYMENT_NOT_CONFIRMED');
  Notify(code === 'card_declined' ? 'Card declined' : 'Error', explanation).catch(logUnhandled(TAG));
};

const AGREED = ['RequiresConfirmation', 'RequiresCapture', 'Processing', 'Succeeded'];

const passBankCheck = async (clientSecret: string, isSamePerson: () => boolean) => {
  // The set-up that the screen began may be slow, or have failed.
  await initializeStripe();
  logger.trace('Calling handleNextAction');
  const { error, paymentIntent } = await paymentSdk.handleNextAction(clientSecret);
  logger.trace(
    'Called handleNextAction',
    error ? { error: { code: error.code } } : { paymentIntent: { id: paymentIntent.id, status: paymentIntent.status } },
  );
  if (!isSamePerson()) return;
  // The SDK also fails when the check has passed and only its result got lost.
  const isUnclear = error?.code === 'Failed';
  const intent = isUnclear ? (await paymentSdk.retrievePaymentIntent(clientSecret)).paymentIntent : paymentIntent;
  if (!isSamePerson()) return;
  if (error && !(intent && AGREED.includes(intent.status))) showPaymentError(error, intent?.lastPaymentError);
  else if (intent?.status === 'RequiresConfirmation') {
    logger.trace('Confirming payment intent', { id: intent.id });
    await withSecondTry(() => confirmPaymentIntent(intent.id));
  }
};

type InvoiceScreen = { isOpen: () => boolean; close: () => void };

/** Charges the rider's preferred card. The screen closes when nothing more is to do; the list tells how it ended. */
export const pay = async (id: string, screen: InvoiceScreen) => {
  if (invoicesBeingPaid.get().includes(id)) return;
  invoicesBeingPaid.set([...invoicesBeingPaid.get(), id]);
  const isSamePerson = TokenStore.rememberSignIn();
  let clientSecret: string | undefined;
  attribution.logEvent('pay invoice click');
  let status: PaymentStatus | undefined;
  const watching = watchPayment(id, isSamePerson).then((polled) => {
    status = polled;
  });
  try {
    logger.trace('Calling triggerPayment', { id });
    const { data } = await getStore().dispatch(triggerPayment(id));
    clientSecret = data.client_secret;
    const requiresAction = data.status === 'requires_action';
    logger.trace('Begin', { clientSecret: Boolean(clientSecret), requiresAction });
    if (clientSecret && requiresAction && isSamePerson()) await passBankCheck(clientSecret, isSamePerson);
    logger.trace('End');
    if (isSamePerson()) screen.close();
  } catch (error) {
    logger.error('3DS error', {
      message: errorMessage(error),
      stack: error instanceof Error ? error.stack : undefined,
    });
    const isInErrorLine = !clientSecret && screen.isOpen();
    // It doesn't say "failed": a confirmation whose answer got lost has charged the card.
    if (isSamePerson() && !isInErrorLine && status !== PaymentStatus.DONE)
      Notify(t('General.ERROR'), t('Invoice.PAYMENT_NOT_CONFIRMED')).catch(logUnhandled(TAG));
  } finally {
    invoicesBeingPaid.set(invoicesBeingPaid.get().filter((other) => other !== id));
  }
  // A paid invoice must not stay "Waiting".
  watching
    .then(async () => {
      const hasOutcome = status === PaymentStatus.DONE || status === PaymentStatus.FAILED;
      if (hasOutcome || !isSamePerson()) return;
      InvoiceListLoader.reloadInvoices();
      // A phone gives the poll up while the rider is with the bank, and the server may hear of the payment only now.
      await watchPayment(id, isSamePerson);
    })
    .catch(logUnhandled(TAG));
  await flushLogs();
};
