import { getStripePublishableKey } from '@/core/api';
import { createLogger } from '@/core/log';
import { paymentSdk } from '@/platform/payment-sdk';

const logger = createLogger('initializeStripe');

export const MERCHANT_NAME = 'Tovanik AB';

let setUp: Promise<void> | undefined;

/** Sets the provider's code up once in a run. It never rejects: a failure is logged, and the next call tries anew. */
export const initializeStripe = (): Promise<void> => {
  setUp ??= getStripePublishableKey()
    .then(({ publishableKey }) =>
      paymentSdk.initialize({ publishableKey, urlScheme: 'tovanik', merchantIdentifier: MERCHANT_NAME }),
    )
    .catch((error: unknown) => {
      setUp = undefined;
      logger.error('Error initializing Stripe', error);
    });
  return setUp;
};
