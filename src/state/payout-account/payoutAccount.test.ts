import type { PaymentAccount } from '@/core/api';
import { settle, startTestServer } from '@/core/api/testServer';
import { t } from '@/core/i18n';
import { systemAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { createStore } from '../store';
import {
  accountIsReady,
  deleteBankAccount,
  fetchPaymentAccount,
  gotoStripe,
  isPayoutSetupUnfinished,
  isTrainerCardRegistered,
  loadRequiredActions,
  saveAccount,
  updateBankAccount,
} from '.';

jest.mock('@/platform/links', () => ({ links: { open: jest.fn(async () => undefined) } }));
jest.mock('@/platform/alert', () => ({ systemAlert: { show: jest.fn() } }));

const bankAccount = { id: 'b1', country: 'SE', currency: 'sek', last4: '3000', default_for_currency: true };

const accountWith = (due: string[], bankAccounts = [bankAccount]): PaymentAccount => ({
  requirements: { currently_due: due },
  external_accounts: { data: bankAccounts },
});

beforeEach(() => jest.clearAllMocks());

it.each([
  [null, false, false],
  [accountWith([]), true, true],
  [accountWith([], []), true, false],
  [accountWith(['external_account'], []), true, false],
  [accountWith(['external_account', 'individual.id_number']), false, false],
  [accountWith(['individual.id_number']), false, false],
])('tells whether the trainer can be paid: %j', (existingAccount, isReady, isRegistered) => {
  expect(accountIsReady(existingAccount)).toBe(isReady);
  expect(isTrainerCardRegistered({ existingAccount })).toBe(isRegistered);
});

it('takes a missing account for an answer and everything else for an error, after which nothing is known', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const load = async () => {
    dispatch(fetchPaymentAccount());
    const whileLoading = isPayoutSetupUnfinished(getState());
    await settle();
    return [whileLoading, isPayoutSetupUnfinished(getState())];
  };
  // Nothing was loaded, for the profile names no account.
  expect(isPayoutSetupUnfinished(getState())).toBe(true);
  expect(await load()).toEqual([false, false]);
  expect(getState().trainerPayments.errorMessage).toBe(t('General.SERVER_ERROR'));

  server.answer('GET /Account', {}, 404);
  expect(await load()).toEqual([false, true]);
  expect(getState().trainerPayments).toMatchObject({ existingAccount: null, errorMessage: null, loading: false });
  expect(await load()).toEqual([true, true]);
});

it('loads the account once after each change of a bank account, and keeps the latest state of it', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerOldLoad = server.hold('GET /Account');
  dispatch(fetchPaymentAccount());
  await settle();

  server.answer('GET /Account', accountWith([]));
  server.answer('POST /Bankaccount', {});
  server.answer('PUT /Bankaccount/b1', {});
  server.answer('DELETE /Bankaccount/b1', {});
  const { id: _, last4: __, ...newAccount } = bankAccount;
  await dispatch(saveAccount({ external_account: { ...newAccount, account_number: '1' }, default_for_currency: true }));
  await dispatch(updateBankAccount('b1', { default_for_currency: false }));
  await dispatch(deleteBankAccount('b1'));
  await settle();
  answerOldLoad(accountWith([], []));
  await settle();

  expect(server.requests.filter((request) => request === 'GET /Account')).toHaveLength(4);
  expect(getState().trainerPayments).toMatchObject({ existingAccount: accountWith([]), loading: false });
});

it('opens the pages of the payment provider once for two presses, with no business type for an account that exists', async () => {
  const server = startTestServer();
  server.answer('POST /Account/configure/company', { url: 'https://pay.example/new' });
  server.answer('POST /Account/configure/undefined', { url: 'https://pay.example/known' });
  const { dispatch } = createStore();
  dispatch(gotoStripe('company'));
  dispatch(gotoStripe('company'));
  await settle();
  dispatch(gotoStripe());
  await settle();
  expect(jest.mocked(links.open).mock.calls).toEqual([['https://pay.example/new'], ['https://pay.example/known']]);
});

it.each([
  ['NO is not currently supported by Stripe', 'Country not supported'],
  ['no is not currently supported by Stripe', 'Error'],
  ['Something else', 'Error'],
])('tells why the pages of the provider do not open: %s', async (error, title) => {
  const server = startTestServer();
  server.answer('POST /Account/configure/individual', { error }, 400);
  const { dispatch } = createStore();
  dispatch(gotoStripe('individual'));
  await settle();
  expect(jest.mocked(systemAlert.show).mock.calls.map(([shown]) => shown)).toEqual([title]);
  expect(links.open).not.toHaveBeenCalled();
});

it('shows the first required action and none after a failed load', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const requiredActions = [{ type: 'UNPAID_INVOICE' }, { type: 'PAST_DUE_REQUIREMENTS' }];
  server.answer('GET /Payment/required_actions', { requiredActions });
  await dispatch(loadRequiredActions());
  expect(getState().requiredActions.requiredAction).toEqual(requiredActions[0]);

  server.answer('GET /Payment/required_actions', {}, 500);
  await expect(dispatch(loadRequiredActions())).rejects.toThrow();
  expect(getState().requiredActions.requiredAction).toBeNull();
});
