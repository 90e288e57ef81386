import { initPaymentSheet } from '@stripe/stripe-react-native';
import { paymentSdk } from '@/platform/payment-sdk';

jest.mock('@stripe/stripe-react-native', () => ({
  initStripe: async () => undefined,
  initPaymentSheet: jest.fn(async () => ({})),
}));

test('the card sheet is prepared only after the set-up, without which Android would end the app', async () => {
  const card = {
    customerId: 'cus',
    customerEphemeralKeySecret: 'key',
    setupIntentClientSecret: 'secret',
    merchantDisplayName: 'Tovanik',
  };
  expect(await paymentSdk.initPaymentSheet(card)).toMatchObject({ error: { code: 'Failed' } });
  expect(initPaymentSheet).not.toHaveBeenCalled();

  await paymentSdk.initialize({ publishableKey: 'pk', urlScheme: 'tovanik', merchantIdentifier: 'Tovanik' });
  expect(await paymentSdk.initPaymentSheet(card)).toEqual({});
});
