import { handleNextAction, initPaymentSheet } from '@stripe/stripe-react-native';
import { type AppStateName, appState } from '@/platform/app-state';
import { paymentSdk } from '@/platform/payment-sdk';

jest.mock('@stripe/stripe-react-native', () => ({
  initStripe: async () => undefined,
  initPaymentSheet: jest.fn(async () => ({})),
  handleNextAction: jest.fn(async () => ({ paymentIntent: { id: 'pi', status: 'Succeeded' } })),
}));

const card = {
  customerId: 'cus',
  customerEphemeralKeySecret: 'key',
  setupIntentClientSecret: 'secret',
  merchantDisplayName: 'Tovanik',
};

test('the card sheet is prepared only after the set-up, without which Android would end the app', async () => {
  expect(await paymentSdk.initPaymentSheet(card)).toMatchObject({ error: { code: 'Failed' } });
  expect(initPaymentSheet).not.toHaveBeenCalled();

  await paymentSdk.initialize({ publishableKey: 'pk', urlScheme: 'tovanik', merchantIdentifier: 'Tovanik' });
  expect(await paymentSdk.initPaymentSheet(card)).toEqual({});
});

test("neither the card sheet nor the bank's check opens before the person is back in the app", async () => {
  const comeBack: ((state: AppStateName) => void)[] = [];
  jest.spyOn(appState, 'current', 'get').mockReturnValue('background');
  jest.spyOn(appState, 'listen').mockImplementation((listener) => {
    comeBack.push(listener);
    return () => undefined;
  });
  const prepared = jest.fn();
  const preparing = paymentSdk.initPaymentSheet(card).then(prepared);
  const checking = paymentSdk.handleNextAction('secret');
  await new Promise(setImmediate);
  expect(prepared).not.toHaveBeenCalled();
  expect(handleNextAction).not.toHaveBeenCalled();

  for (const hear of comeBack) hear('active');
  await preparing;
  expect(await checking).toEqual({ paymentIntent: { id: 'pi', status: 'Succeeded' } });
});
