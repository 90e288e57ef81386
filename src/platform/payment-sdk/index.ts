import { untilInFront } from '../app-state/whenInFront';
import type { PaymentSdk } from './contract';
import { intentOutcome, sheetReport } from './reports';

export type { PaymentIntentOutcome, PaymentSdkError } from './contract';

const stripe = () => import('@stripe/stripe-react-native');

/** Without it an iPhone leaves a bank's web page open until the person closes it. */
let returnUrl: string | undefined;

export const paymentSdk: PaymentSdk = {
  initialize: async (options) => {
    await (await stripe()).initStripe(options);
    returnUrl = `${options.urlScheme}://safepay`;
  },
  initPaymentSheet: async (setup) => {
    // Android prepares it all the same, and ends the app as the sheet opens.
    if (!returnUrl) return { error: { code: 'Failed', message: 'The SDK is not set up.' } };
    const report = sheetReport(await (await stripe()).initPaymentSheet({ ...setup, returnURL: returnUrl }));
    // From the background an iPhone opens no card sheet, and never says so. Here already, so that the sheet of somebody
    // who has come back to another screen isn't opened.
    await untilInFront();
    return report;
  },
  presentPaymentSheet: async () => sheetReport(await (await stripe()).presentPaymentSheet()),
  handleNextAction: async (secret) => {
    // A bank's check that begins in the background fails.
    await untilInFront();
    return intentOutcome(await (await stripe()).handleNextAction(secret, returnUrl));
  },
  retrievePaymentIntent: async (secret) => intentOutcome(await (await stripe()).retrievePaymentIntent(secret)),
};
