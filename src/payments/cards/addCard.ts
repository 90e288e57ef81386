import { isApiFailure, postSetupPaymentMethod } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { type TextKey, t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { Notify } from '@/core/notify';
import { paymentSdk } from '@/platform/payment-sdk';
import { getStore } from '@/state/getStore';
import { makeNewCardDefault } from '@/state/payments';
import { MERCHANT_NAME } from '../initializeStripe';

export const ADD_CARD_TAG = 'AddRiderPaymentMethodButton';
const logger = createLogger(ADD_CARD_TAG);

type Outcome = 'added' | 'notPreferred' | 'failed' | 'canceled';

const alerts: Partial<Record<Outcome, [title: TextKey, message: TextKey]>> = {
  added: ['Payments.ADD_CARD_SUCCESS', 'Payments.ADD_CARD_SUCCESS_MESSAGE'],
  notPreferred: ['Payments.ADD_CARD_ERROR', 'Payments.ADD_CARD_NOT_PREFERRED'],
  failed: ['Payments.ADD_CARD_ERROR', 'Payments.ADD_CARD_ERROR_MESSAGE'],
};

const tell = (outcome: Outcome) => {
  const alert = alerts[outcome];
  if (alert) Notify(t(alert[0]), t(alert[1])).catch(logUnhandled(ADD_CARD_TAG));
};

const orLogged = <Result>(step: Promise<Result>, fallback: Result) =>
  step.catch((error: unknown) => {
    const { message, stack } = error instanceof Error ? error : new Error(String(error));
    const data = isApiFailure(error) ? error.response?.data : undefined;
    logger.error('Unexpected error during payment configuration', { message, stack, data });
    return fallback;
  });

/** Gives the id of the setup that the sheet is ready for. */
const prepareSheet = async () => {
  const { setupIntentId, customerId, customerEphemeralKeySecret, setupIntentClientSecret } =
    await postSetupPaymentMethod();
  const report = await paymentSdk.initPaymentSheet({
    customerId,
    customerEphemeralKeySecret,
    setupIntentClientSecret,
    merchantDisplayName: MERCHANT_NAME,
  });
  if (!report.error) return setupIntentId;
  logger.error("Payment sheet wasn't initialized", report);
  return undefined;
};

const prefer = async (setupIntentId: string): Promise<Outcome> => {
  await getStore().dispatch(makeNewCardDefault(setupIntentId));
  return 'added';
};

const showSheet = async (setupIntentId: string): Promise<Outcome> => {
  const report = await paymentSdk.presentPaymentSheet();
  if (!report.error) return orLogged(prefer(setupIntentId), 'notPreferred');
  if (report.error.code === 'Canceled') {
    logger.trace('Payment sheet was canceled', { setupIntentId, report });
    return 'canceled';
  }
  logger.error('Payment sheet error', { setupIntentId, report });
  return 'failed';
};

/** Takes a new card through the provider's sheet. True when the sheet was shown, so that the cards may have changed. */
export const addCard = async (isStillWanted: () => boolean): Promise<boolean> => {
  const isSamePerson = TokenStore.rememberSignIn();
  const setupIntentId = await orLogged(prepareSheet(), undefined);
  if (!isStillWanted()) return false;
  const outcome = setupIntentId ? await orLogged(showSheet(setupIntentId), 'failed') : 'failed';
  if (isSamePerson()) tell(outcome);
  return setupIntentId !== undefined;
};
