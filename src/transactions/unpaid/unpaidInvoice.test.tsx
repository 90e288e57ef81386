import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { PaymentInvoice } from '@/core/api';
import { settle, startTestServer } from '@/core/api/testServer';
import { connectLog, type LogEvent } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { systemAlert } from '@/platform/alert';
import { type PaymentIntentOutcome, paymentSdk } from '@/platform/payment-sdk';
import { getShouldRefreshActivities } from '@/state/activities';
import { invoice, lesson } from '../testInvoice';
import { openAbovePayments } from '../testScreens';
import { pay } from './pay';
import UnpaidInvoice from './UnpaidInvoice';

const SECRET = 'pi_1_secret_xyz';
const CREATE = 'POST /PaymentInvoice/i1/create_intent?confirmedBySdk=true';
const CONFIRM = 'POST /PaymentIntent/pi_1/confirm';
const MARK = 'POST /PaymentInvoiceV2/i1/mark_as_paid';

const open = async (role: 'Rider' | 'Trainer', changes?: Partial<PaymentInvoice>) => {
  const server = startTestServer();
  server.answer('GET /PaymentInvoiceV2/i1', { invoice: invoice(changes) });
  server.answer('GET /Payment/publishableKey', { publishableKey: 'pk' });
  server.answer(CREATE, { client_secret: SECRET, status: 'requires_action' });
  const store = openAbovePayments(role, 'UnpaidInvoice', UnpaidInvoice, { id: 'i1' });
  await screen.findByText('INVO1042');
  return { ...server, store, writes: () => server.requests.filter((request) => request.startsWith('POST')) };
};

const payNow = () => {
  fireEvent.click(screen.getByText('PAY NOW'));
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
};

const expectClosed = () => waitFor(() => expect(NavigationService.activeRouteName).toBe('Payments'));

const collectLog = () => {
  const events: LogEvent[] = [];
  connectLog({
    getAccessToken: () => 'access',
    getLogLevels: async () => ({ logLevels: { '*': 1 } }),
    postLogEvents: async (batch) => events.push(...batch),
  });
  return events;
};

afterEach(() => jest.restoreAllMocks());

it("starts no second payment while the bank's page is open", async () => {
  let leaveBank = (_: PaymentIntentOutcome) => {};
  const bank = jest.spyOn(paymentSdk, 'handleNextAction').mockReturnValue(new Promise((done) => (leaveBank = done)));
  const server = await open('Rider');
  server.answer(CONFIRM, {});
  payNow();
  await waitFor(() => expect(bank).toHaveBeenCalledWith(SECRET));
  expect(screen.getByRole('button', { name: 'PAY NOW' }).getAttribute('aria-disabled')).toBe('true');
  await act(() => pay('i1', { isOpen: () => true, close: jest.fn() }));
  leaveBank({ paymentIntent: { id: 'pi_1', status: 'RequiresConfirmation' } });
  await expectClosed();
  expect(server.writes()).toEqual([CREATE, CONFIRM]);
});

it.each([
  ['Canceled', { code: 'card_declined', message: 'Earlier' }, ['Error', 'Of the SDK']],
  ['Failed', undefined, ['Error', 'Of the SDK']],
  ['Failed', { code: '', message: 'No code' }, ['Error', 'Of the SDK']],
  ['Failed', { code: 'card_declined', message: 'Raw', localizedMessage: 'Declined' }, ['Card declined', 'Declined']],
  ['Failed', { code: 'expired_card', message: 'Raw', localizedMessage: '' }, ['Error', 'Raw']],
  ['Failed', { code: 'left', message: '' }, ['Error', expect.stringContaining('Check whether the invoice is paid')]],
])('tells of the error %s with the reason %j, and confirms nothing', async (code, lastPaymentError, words) => {
  const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => undefined);
  jest
    .spyOn(paymentSdk, 'handleNextAction')
    .mockResolvedValue({ error: { code, message: 'raw', localizedMessage: 'Of the SDK' } });
  jest
    .spyOn(paymentSdk, 'retrievePaymentIntent')
    .mockResolvedValue({ paymentIntent: { id: 'pi_1', status: 'RequiresPaymentMethod', lastPaymentError } });
  const server = await open('Rider');
  payNow();
  await expectClosed();
  expect(alert.mock.calls.map((call) => call.slice(0, 2))).toEqual([words]);
  expect(server.writes()).toEqual([CREATE]);
});

it.each([
  ['RequiresConfirmation', [CREATE, CONFIRM]],
  ['Succeeded', [CREATE]],
] as const)('takes no lost result for a failure when the bank has agreed: %s', async (status, writes) => {
  const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => undefined);
  const error = { code: 'Failed', message: 'The network connection was lost.' };
  jest.spyOn(paymentSdk, 'handleNextAction').mockResolvedValue({ error });
  jest.spyOn(paymentSdk, 'retrievePaymentIntent').mockResolvedValue({ paymentIntent: { id: 'pi_1', status } });
  const server = await open('Rider');
  server.answer(CONFIRM, {});
  payNow();
  await expectClosed();
  expect(server.writes()).toEqual(writes);
  expect(alert).not.toHaveBeenCalled();
});

it('stays for another try when the SDK throws, and logs no secret that it quotes', async () => {
  const log = collectLog();
  jest.spyOn(paymentSdk, 'handleNextAction').mockRejectedValue(new Error(`No such intent: ${SECRET}`));
  await open('Rider');
  payNow();
  await waitFor(() => expect(log.map(({ message }) => message)).toContain('3DS error'));
  expect(JSON.stringify(log)).not.toContain(SECRET);
  expect(NavigationService.activeRouteName).toBe('UnpaidInvoice');
  expect(screen.getByRole('button', { name: 'PAY NOW' }).getAttribute('aria-disabled')).toBeNull();
});

it('confirms what the bank has agreed to once more when the first try gets lost, under the same key', async () => {
  const paymentIntent = { id: 'pi_1', status: 'RequiresConfirmation' } as const;
  jest.spyOn(paymentSdk, 'handleNextAction').mockResolvedValue({ paymentIntent });
  const server = await open('Rider');
  server.answer(CONFIRM, {});
  const { fetch } = global;
  const keys: unknown[] = [];
  global.fetch = async (url, init) => {
    if (String(url).endsWith('/confirm')) keys.push(Reflect.get(init?.headers ?? {}, 'Idempotency-Key'));
    if (keys.length === 1) throw new TypeError('Network request failed');
    return fetch(url, init);
  };
  payNow();
  await expectClosed();
  expect(server.writes()).toEqual([CREATE, CONFIRM]);
  expect(keys).toEqual([expect.any(String), keys[0]]);
});

describe('a payment that ends without an outcome', () => {
  const NOT_CONFIRMED = ['Error', expect.stringMatching(/^We couldn't confirm your payment/), expect.anything()];
  const LIST = 'GET /PaymentInvoiceV2/list';
  let alert: jest.SpyInstance;
  beforeEach(() => {
    alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => undefined);
  });

  it('is told of when its confirmation fails after the bank has agreed', async () => {
    const paymentIntent = { id: 'pi_1', status: 'RequiresConfirmation' } as const;
    jest.spyOn(paymentSdk, 'handleNextAction').mockResolvedValue({ paymentIntent });
    const server = await open('Rider');
    server.answer(CONFIRM, {}, 500);
    payNow();
    await waitFor(() => expect(alert.mock.calls).toEqual([NOT_CONFIRMED]));
    expect(NavigationService.activeRouteName).toBe('UnpaidInvoice');
  });

  it('is told of in the error line alone, and by an alert once the screen is left', async () => {
    const server = await open('Rider');
    server.answer(CREATE, { error: null }, 500);
    payNow();
    await screen.findByText('Server error');
    await act(settle);
    expect(alert).not.toHaveBeenCalled();

    await act(() => pay('i1', { isOpen: () => false, close: jest.fn() }));
    expect(alert.mock.calls).toEqual([NOT_CONFIRMED]);
  });

  it('is neither offered again nor called unconfirmed when the poll says that the invoice is paid', async () => {
    const server = await open('Rider');
    server.answer('GET /PaymentInvoiceV2/list/i1/longPollPayment', { id: 'i1', paymentStatus: 'Done' });
    const answerCreate = server.hold(CREATE);
    payNow();
    await screen.findByText('Done');
    answerCreate({}, 504);
    await screen.findByText('Server error');
    await act(settle);
    expect(screen.queryByText('PAY NOW')).toBeNull();

    const answerBehind = server.hold(CREATE);
    const paying = act(() => pay('i1', { isOpen: () => false, close: jest.fn() }));
    await settle();
    answerBehind({}, 504);
    await paying;
    expect(alert).not.toHaveBeenCalled();
  });

  it.each([
    ['has broken', {}, 504],
    ['ended too early', { id: 'i1', paymentStatus: 'Processing' }, 200],
  ])('reloads the list after the payment when the poll %s', async (_, polled, status) => {
    const server = await open('Rider');
    server.answer('GET /PaymentInvoiceV2/list/i1/longPollPayment', polled, status);
    const answerCreate = server.hold(CREATE);
    payNow();
    await act(settle);
    expect(server.requests).not.toContain(LIST);
    answerCreate({ status: 'succeeded' });
    await waitFor(() => expect(server.requests).toContain(LIST));
  });
});

it.each([
  ['the server may hear of the payment later', 200],
  ['the card may be charged though the confirmation has no answer', 504],
])("polls anew after the bank's check when the poll has broken meanwhile, since %s", async (_, status) => {
  jest.spyOn(systemAlert, 'show').mockImplementation(() => undefined);
  const POLL = 'GET /PaymentInvoiceV2/list/i1/longPollPayment';
  const paymentIntent = { id: 'pi_1', status: 'RequiresConfirmation' } as const;
  let leaveBank = (_: PaymentIntentOutcome) => {};
  const bank = jest.spyOn(paymentSdk, 'handleNextAction').mockReturnValue(new Promise((done) => (leaveBank = done)));
  const server = await open('Rider');
  const shown = () => server.store.getState().transactions.list.invoices?.map(({ paymentStatus }) => paymentStatus);
  server.answer(POLL, {}, 504);
  server.answer(CONFIRM, {}, status);
  server.answer('GET /PaymentInvoiceV2/list', { invoices: [{ id: 'i1', paymentStatus: 'Processing' }] });
  payNow();
  await waitFor(() => expect(bank).toHaveBeenCalled());
  await act(settle);
  const tellOutcome = server.hold(POLL);
  leaveBank({ paymentIntent });
  await waitFor(() => expect(shown()).toEqual(['Processing']));
  tellOutcome({ id: 'i1', paymentStatus: 'Done' });
  await waitFor(() => expect(shown()).toEqual(['Done']));
});

it('explains a missing preferred card, and closes after a payment that needs no bank', async () => {
  const bank = jest.spyOn(paymentSdk, 'handleNextAction');
  const server = await open('Rider', { status: 'Failed' });
  expect(screen.queryByText('Transaction fee')).toBeNull();
  server.answer(CREATE, { error: 'NO_DEFAULT_PAYMENT_METHOD' }, 400);
  payNow();
  await screen.findByText('Please mark one of your cards as preferred.');
  expect(NavigationService.activeRouteName).toBe('UnpaidInvoice');
  await act(settle);

  server.answer(CREATE, { client_secret: SECRET, status: 'succeeded' });
  payNow();
  await expectClosed();
  expect(bank).not.toHaveBeenCalled();
});

it('offers no payment of a paid invoice, and shows the amount of each lesson of several', async () => {
  await open('Rider', { status: 'Done', activities: [lesson({ message: 'Well ridden' }), lesson({ amount: 30050 })] });
  expect(screen.queryByText('PAY NOW')).toBeNull();
  for (const shown of ['SESSIONS', 'Amount: 300.5 SEK', 'VAT: 60.1 SEK (25%)', 'VAT: 150.1 SEK', 'Well ridden'])
    expect(screen.queryByText(shown)).not.toBeNull();
});

it('marks as paid once for two presses, and reloads the list only when that succeeded', async () => {
  const { store, ...server } = await open('Trainer');
  expect(screen.queryByText('11.25SEK (2.5%)')).not.toBeNull();
  server.answer(MARK, { error: '"Not "yours"' }, 400);
  const mark = screen.getByText('MARK AS PAID');
  act(() => {
    mark.click();
    mark.click();
  });
  await screen.findByText('Not "yours"');
  await act(settle);
  expect(server.writes()).toEqual([MARK]);
  expect(server.requests).not.toContain('GET /PaymentInvoiceV2/list');

  server.answer(MARK, {});
  fireEvent.click(mark);
  await expectClosed();
  expect(server.requests).toContain('GET /PaymentInvoiceV2/list');
  expect(getShouldRefreshActivities(store.getState())).toBe(true);
});

it('says that a reminder is sent only when it is', async () => {
  const server = await open('Trainer');
  const remind = () => {
    fireEvent.click(screen.getByText('Send a reminder'));
    fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  };
  remind();
  await screen.findByText('Server error');
  await act(settle);
  expect(screen.queryByText('Your reminder is sent to the rider.')).toBeNull();

  server.answer('POST /PaymentInvoice/notifications/sendReminder/i1', {});
  remind();
  await screen.findByText('Your reminder is sent to the rider.');
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  await expectClosed();
});
