import { askBank } from './bankPage.web';
import { askForCard, type TestCard } from './cardSheet.web';
import type { PaymentIntent, PaymentSdk, PaymentSheetSetup } from './contract';
import { askProvider, errorOf, sdkError } from './provider.web';
import { words } from './words.web';

export type { PaymentIntentOutcome, PaymentSdkError } from './contract';

type PlayedIntent = PaymentIntent & { amount: number; currency: string; payee: string; last4: string };

let publishableKey: string | undefined;
let sheet: { setup: PaymentSheetSetup; testCards: TestCard[] } | undefined;

const ask = <Answer>(path: string, body: object) => askProvider<Answer>(path, { publishableKey, ...body });

const plainIntent = ({ id, status, lastPaymentError }: PlayedIntent) => ({ id, status, lastPaymentError });

/** No provider is reached from a browser: the stand-in server plays it, and takes test cards only. */
export const paymentSdk: PaymentSdk = {
  initialize: async (options) => {
    publishableKey = options.publishableKey;
  },

  initPaymentSheet: async (setup) => {
    sheet = undefined;
    try {
      const { testCards } = await ask<{ testCards: TestCard[] }>('card-sheet', setup);
      sheet = { setup, testCards };
      return {};
    } catch (failure) {
      return { error: errorOf(failure) };
    }
  },

  presentPaymentSheet: async () => {
    if (!sheet) return { error: sdkError('Failed', 'No sheet is prepared.') };
    const { setup, testCards } = sheet;
    sheet = undefined;
    const answer = await askForCard(testCards, (card) => ask('cards', { ...setup, ...card }));
    if (answer === 'saved') return {};
    return { error: answer === 'fail' ? sdkError('Failed', words.failed) : sdkError('Canceled', words.cancelled) };
  },

  handleNextAction: async (clientSecret) => {
    try {
      const answer = await askBank(await ask<PlayedIntent>('intent', { clientSecret }));
      const intent = await ask<PlayedIntent>('bank-answer', { clientSecret, answer });
      if (answer === 'cancel') return { error: sdkError('Canceled', words.cancelled) };
      if (intent.lastPaymentError) return { error: sdkError('Failed', intent.lastPaymentError.message) };
      return { paymentIntent: plainIntent(intent) };
    } catch (failure) {
      return { error: errorOf(failure) };
    }
  },

  retrievePaymentIntent: async (clientSecret) => {
    try {
      return { paymentIntent: plainIntent(await ask<PlayedIntent>('intent', { clientSecret })) };
    } catch (failure) {
      return { error: errorOf(failure) };
    }
  },
};
