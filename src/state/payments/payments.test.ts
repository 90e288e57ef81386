import type { InvoiceListEntry } from '@/core/api';
import { settle, startTestServer } from '@/core/api/testServer';
import { t } from '@/core/i18n';
import { attribution } from '@/platform/attribution';
import { getInvoice, loadInvoice } from '../invoice';
import { saveAccount } from '../payout-account';
import { createStore } from '../store';
import {
  deleteDraft,
  loadPaymentMethods,
  loadTransactionsList,
  loadTransactionsListMore,
  makeCardDefault,
  makeNewCardDefault,
  refreshTransactionsList,
  reloadTransaction,
  reset,
  resetErrors,
  sendHistory,
  triggerPayment,
} from '.';

jest.mock('@/platform/attribution', () => ({ attribution: { logEvent: jest.fn() } }));

const historyRequest = {
  email: 'anna@example.com',
  start: '2024-01-01',
  end: '2024-02-01',
  paymentHistoryType: 0,
  exportSource: 'invoices',
} as const;

it('puts the default card first and marks another one before the server has answered', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const cards = () => getState().payments.paymentMethods.map(({ id, isDefault }) => [id, isDefault]);
  server.answer('GET /Paymentmethod', [
    { id: 'a', isDefault: false },
    { id: 'b', isDefault: true },
  ]);
  await dispatch(loadPaymentMethods());
  expect(cards()).toEqual([
    ['b', true],
    ['a', false],
  ]);

  const choice = dispatch(makeCardDefault('a'));
  expect(cards()).toEqual([
    ['b', false],
    ['a', true],
  ]);
  await expect(choice).rejects.toThrow();
  expect(getState().payments.error).toBe(true);
});

const PAY = 'POST /PaymentInvoice/i1/create_intent?confirmedBySdk=true';

it.each([
  ['a card', makeCardDefault('a'), 'paymentMethodId=a'],
  ['a card that was just added', makeNewCardDefault('seti_1'), 'setupIntentId=seti_1'],
])('begins a payment only when the server has taken the choice of %s', async (_, choose, query) => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const payments = () => server.requests.filter((request) => request === PAY).length;
  server.answer(PAY, { status: 'succeeded' });
  const refuse = server.hold(`POST /Paymentmethod/default?${query}`);
  dispatch(choose);
  const unwanted = dispatch(triggerPayment('i1'));
  await settle();
  expect(getState().unpaidInvoice.loading).toBe(true);
  refuse({}, 500);
  await expect(unwanted).rejects.toThrow();
  expect([payments(), getState().unpaidInvoice]).toEqual([0, { loading: false, error: t('General.SERVER_ERROR') }]);

  const accept = server.hold(`POST /Paymentmethod/default?${query}`);
  dispatch(choose);
  const payment = dispatch(triggerPayment('i1'));
  await settle();
  expect(payments()).toBe(0);
  accept({});
  await payment;
  expect(payments()).toBe(1);
});

const ALL = { filter: 'All', sortOrder: 'DateDesc' } as const;
const PAID = { filter: 'Paid', sortOrder: 'DateDesc' } as const;

it('pages through the invoices and never mixes two filters', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const shown = () => getState().transactions.list.invoices?.map(({ id }) => id);
  server.answer('GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc', {
    invoices: [{ id: '1' }],
    continuationToken: 'next',
  });
  server.answer('GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc&ct=next', { invoices: [{ id: '2' }] });
  await dispatch(loadTransactionsList(ALL));
  await dispatch(loadTransactionsListMore({ ...ALL, continuationToken: 'next' }));
  expect(shown()).toEqual(['1', '2']);
  expect(getState().transactions.list).toMatchObject({ continuationToken: null, previousParams: ALL, loading: false });

  const answerLate = server.hold('GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc&ct=next');
  dispatch(loadTransactionsListMore({ ...ALL, continuationToken: 'next' }));
  server.answer('GET /PaymentInvoiceV2/list?filter=Paid&sort=DateDesc', { invoices: [{ id: '3' }] });
  await dispatch(loadTransactionsList(PAID));
  answerLate({ invoices: [{ id: '2' }] });
  await settle();
  expect(shown()).toEqual(['3']);
});

it('refreshes all pages that were loaded, unless a payment is told of meanwhile', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const shown = () => getState().transactions.list.invoices?.map(({ id, paymentStatus }) => `${id} ${paymentStatus}`);
  const page = (...ids: string[]) => ids.map((id) => ({ id, paymentStatus: 'Waiting' }));
  const FIRST = 'GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc';
  server.answer(FIRST, { invoices: page('2'), continuationToken: 'two' });
  server.answer(`${FIRST}&ct=two`, { invoices: page('1') });
  await dispatch(loadTransactionsList(ALL));
  await dispatch(loadTransactionsListMore({ ...ALL, continuationToken: 'two' }));
  server.answer(FIRST, { invoices: page('3'), continuationToken: 'three' });
  server.answer(`${FIRST}&ct=three`, { invoices: page('2', '1') });
  await dispatch(refreshTransactionsList());
  expect(shown()).toEqual(['3 Waiting', '2 Waiting', '1 Waiting']);

  const answerLate = server.hold(FIRST);
  const refresh = dispatch(refreshTransactionsList());
  await settle();
  dispatch(reloadTransaction('3', { id: '3', paymentStatus: 'Done' } as InvoiceListEntry));
  answerLate({ invoices: page('3', '2', '1') });
  await refresh;
  expect(shown()).toEqual(['3 Done', '2 Waiting', '1 Waiting']);
});

it('gives a row the status of its invoice as soon as that is opened', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const entries = ['1', '2'].map((id) => ({ id, paymentStatus: 'Waiting' }));
  server.answer('GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc', { invoices: entries });
  server.answer('GET /PaymentInvoiceV2/2', { invoice: { id: '2', status: 'Done' } });
  await dispatch(loadTransactionsList(ALL));
  await dispatch(loadInvoice('2'));
  expect(getState().transactions.list.invoices).toEqual([entries[0], { id: '2', paymentStatus: 'Done' }]);
});

it('tells the open invoice, too, how its payment ended', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  server.answer('GET /PaymentInvoiceV2/2', { invoice: { id: '2', status: 'Waiting' } });
  await dispatch(loadInvoice('2'));
  const entry = { paymentStatus: 'Done' } as InvoiceListEntry;
  dispatch(reloadTransaction('1', entry));
  expect(getInvoice(getState())?.status).toBe('Waiting');
  dispatch(reloadTransaction('2', entry));
  expect(getInvoice(getState())?.status).toBe('Done');
});

it('takes a draft out at once, and tells that the server refused to delete it until the list is loaded anew', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  server.answer('GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc', { invoices: [{ id: '1' }, { id: '2' }] });
  await dispatch(loadTransactionsList(ALL));
  const deletion = dispatch(deleteDraft('1'));
  expect(getState().transactions.list).toMatchObject({ invoices: [{ id: '2' }], error: false });
  await expect(deletion).rejects.toThrow();
  expect(getState().transactions.list).toMatchObject({ invoices: [{ id: '2' }], error: true });
  await dispatch(refreshTransactionsList());
  expect(getState().transactions.list).toMatchObject({ invoices: [{ id: '1' }, { id: '2' }], error: false });
});

it('shows no draft again that is being deleted, whatever the server answered before it was gone', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const shown = () => getState().transactions.list.invoices?.map(({ id }) => id);
  const FIRST = 'GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc';
  const before = { invoices: [{ id: '1' }, { id: '2' }] };
  server.answer(FIRST, before);
  await dispatch(loadTransactionsList(ALL));
  const endDeletion = server.hold('DELETE /PaymentInvoiceV2/1');
  const deletion = dispatch(deleteDraft('1'));
  await dispatch(refreshTransactionsList());
  expect(shown()).toEqual(['2']);

  const answerLate = server.hold(FIRST);
  const load = dispatch(loadTransactionsList(ALL));
  endDeletion({});
  await deletion;
  answerLate(before);
  await load;
  expect(shown()).toEqual(['2']);
});

it("keeps the server's text of a failure until the screens clear all of them", async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  await expect(dispatch(reset('i1'))).rejects.toThrow();
  expect(getState().unpaidInvoice).toEqual({ loading: false, error: t('General.SERVER_ERROR') });
  await expect(dispatch(sendHistory(historyRequest))).rejects.toThrow();
  expect(getState().history).toEqual({ loading: false, error: t('General.SERVER_ERROR') });

  server.answer('POST /PaymentInvoice/i1/create_intent?confirmedBySdk=true', { error: 'NO_PAYMENT_METHODS' }, 400);
  server.answer('POST /PaymentHistory', { error: 'No such address' }, 400);
  await expect(dispatch(triggerPayment('i1'))).rejects.toThrow();
  await expect(dispatch(sendHistory(historyRequest))).rejects.toThrow();
  expect([getState().unpaidInvoice.error, getState().history.error]).toEqual(['NO_PAYMENT_METHODS', 'No such address']);

  dispatch(resetErrors());
  expect([getState().unpaidInvoice.error, getState().history.error]).toEqual([null, null]);
});

it('tells the attribution service how payments and new bank accounts ended', async () => {
  const server = startTestServer();
  const { dispatch } = createStore();
  const logEvent = jest.mocked(attribution.logEvent).mockClear();
  const bankAccount = { country: 'SE', currency: 'sek', account_number: '1' };
  const tryBoth = () =>
    Promise.allSettled([
      dispatch(triggerPayment('i1')),
      dispatch(saveAccount({ external_account: bankAccount, default_for_currency: true })),
    ]);
  await tryBoth();
  server.answer('POST /PaymentInvoice/i1/create_intent?confirmedBySdk=true', { status: 'succeeded' });
  server.answer('POST /Bankaccount', {});
  await tryBoth();
  expect(logEvent.mock.calls).toEqual([
    ['pay invoice failure'],
    ['add bank failure'],
    ['pay invoice success'],
    ['add bank success'],
  ]);
});
