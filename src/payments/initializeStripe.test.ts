import { startTestServer } from '@/core/api/testServer';
import { paymentSdk } from '@/platform/payment-sdk';
import { initializeStripe } from './initializeStripe';

const KEY = 'GET /Payment/publishableKey';

it('tries anew after either failure, shares one request, and sets up once', async () => {
  const server = startTestServer();
  const initialize = jest.spyOn(paymentSdk, 'initialize').mockRejectedValueOnce(new Error('No native side'));
  await initializeStripe();
  expect(initialize).not.toHaveBeenCalled();

  server.answer(KEY, { publishableKey: 'pk_1' });
  await initializeStripe();
  await Promise.all([initializeStripe(), initializeStripe()]);
  await initializeStripe();
  expect(server.requests.filter((request) => request === KEY)).toHaveLength(3);
  expect(initialize).toHaveBeenCalledTimes(2);
  expect(initialize).toHaveBeenLastCalledWith({
    publishableKey: 'pk_1',
    urlScheme: 'tovanik',
    merchantIdentifier: 'Tovanik AB',
  });
});
