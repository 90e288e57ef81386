import { confirmPaymentIntent, getLongPollPayment } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { createObservableValue } from '@/core/events';
import { createLogger, errorMessage, flushLogs, logUnhandled } from '@/core/log';
import { Notify } from '@/core/notify';
import { initializeStripe } from '@/payments/initializeStripe';
import { attribution } from '@/platform/attribution';
import { type PaymentSdkError, paymentSdk } from '@/platform/payment-sdk';
import { getStore } from '@/state/getStore';
import { reloadTransaction, triggerPayment } from '@/state/payments';

const TAG = '3DS';
const logger = createLogger(TAG);

/** Held outside the screen, which can be closed and opened again while its payment runs. */
export const invoicesBeingPaid = createObservableValue<string[]>([]);

/** Brings the outcome into the list, whenever it comes and whatever is in front by then. */
const watchPayment = (id: string, isSamePerson: () => boolean) => {
  logger.trace('Begin long polling', { id });
  getLongPollPayment(id)
    .then((transaction) => {
      logger.trace('End long polling', { transaction });
      if (isSamePerson()) getStore().dispatch(reloadTransaction(id, transaction));
    })
    .catch((error) => logger.error('Long polling error', { message: errorMessage(error) }));
};

const showPaymentError = async (error: PaymentSdkError, clientSecret: string) => {
  const retrieved = error.code === 'Failed' ? await paymentSdk.retrievePaymentIntent(clientSecret) : undefined;
  const banksReason = retrieved?.paymentIntent?.lastPaymentError;
  const { code, localizedMessage, message } = banksReason?.code ? banksReason : error;
  Notify(code === 'card_declined' ? 'Card declined' : 'Error', localizedMessage || message).catch(logUnhandled(TAG));
};

const passBankCheck = async (clientSecret: string, isSamePerson: () => boolean) => {
  // The set-up that the screen began may be slow, or have failed.
  await initializeStripe();
  logger.trace('Calling handleNextAction');
  const { error, paymentIntent: intent } = await paymentSdk.handleNextAction(clientSecret);
  logger.trace(
    'Called handleNextAction',
    error ? { error: { code: error.code } } : { paymentIntent: { id: intent.id, status: intent.status } },
  );
  if (!isSamePerson()) return;
  if (error) await showPaymentError(error, clientSecret);
  else if (intent.status === 'RequiresConfirmation') {
    logger.trace('Confirming payment intent', { id: intent.id });
    await confirmPaymentIntent(intent.id);
  }
};

/** What the provider's code throws may quote what it was given. */
const logFailure = (error: unknown, secret: string | undefined) => {
  const clean = (words: string | undefined) => (secret ? words?.replaceAll(secret, '***') : words);
  const stack = error instanceof Error ? error.stack : undefined;
  logger.error('3DS error', { message: clean(errorMessage(error)), stack: clean(stack) });
};

/** Charges the rider's preferred card. `onEnd` says that nothing more is to do here; the list tells how it ended. */
export const pay = async (id: string, onEnd: () => void) => {
  if (invoicesBeingPaid.get().includes(id)) return;
  invoicesBeingPaid.set([...invoicesBeingPaid.get(), id]);
  const isSamePerson = TokenStore.rememberSignIn();
  let clientSecret: string | undefined;
  try {
    attribution.logEvent('pay invoice click');
    watchPayment(id, isSamePerson);
    logger.trace('Calling triggerPayment', { id });
    const { data } = await getStore().dispatch(triggerPayment(id));
    clientSecret = data.client_secret;
    const requiresAction = data.status === 'requires_action';
    logger.trace('Begin', { clientSecret: Boolean(clientSecret), requiresAction });
    if (clientSecret && requiresAction && isSamePerson()) await passBankCheck(clientSecret, isSamePerson);
    logger.trace('End');
    if (isSamePerson()) onEnd();
  } catch (error) {
    logFailure(error, clientSecret);
  } finally {
    invoicesBeingPaid.set(invoicesBeingPaid.get().filter((other) => other !== id));
  }
  await flushLogs();
};
