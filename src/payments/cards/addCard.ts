import { isApiFailure, postSetDefaultPaymentMethod, postSetupPaymentMethod } from '@/core/api';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { systemAlert } from '@/platform/alert';
import { paymentSdk } from '@/platform/payment-sdk';
import { MERCHANT_NAME } from '../initializeStripe';

export const ADD_CARD_TAG = 'AddRiderPaymentMethodButton';
const logger = createLogger(ADD_CARD_TAG);

const tell = (title: string, message: string) => systemAlert.show(title, message, [{ text: t('General.OK') }]);

const showSheet = async (setupIntentId: string) => {
  const report = await paymentSdk.presentPaymentSheet();
  if (report.error?.code === 'Canceled') {
    logger.trace('Payment sheet was canceled', { setupIntentId, report });
  } else if (report.error) {
    logger.error('Payment sheet error', { setupIntentId, report });
    tell(t('Payments.ADD_CARD_ERROR'), t('Payments.ADD_CARD_ERROR_MESSAGE'));
  } else {
    await postSetDefaultPaymentMethod({ setupIntentId });
    tell(t('Payments.ADD_CARD_SUCCESS'), t('Payments.ADD_CARD_SUCCESS_MESSAGE'));
  }
};

/** Takes a new card through the provider's sheet. True when the sheet was shown, so that the cards may have changed. */
export const addCard = async (isStillWanted: () => boolean): Promise<boolean> => {
  let wasShown = false;
  try {
    const { setupIntentId, customerId, customerEphemeralKeySecret, setupIntentClientSecret } =
      await postSetupPaymentMethod();
    const report = await paymentSdk.initPaymentSheet({
      customerId,
      customerEphemeralKeySecret,
      setupIntentClientSecret,
      merchantDisplayName: MERCHANT_NAME,
    });
    if (report.error) logger.error("Payment sheet wasn't initialized", report);
    else if (isStillWanted()) {
      wasShown = true;
      await showSheet(setupIntentId);
    }
  } catch (error) {
    const { message, stack } = error instanceof Error ? error : new Error(String(error));
    const data = isApiFailure(error) ? error.response?.data : undefined;
    logger.error('Unexpected error during payment configuration', { message, stack, data });
  }
  return wasShown;
};
