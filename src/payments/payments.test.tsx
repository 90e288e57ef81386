import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import { DeepLinkService } from '@/navigator/links/DeepLinkService';
import { NavigationService } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { systemAlert } from '@/platform/alert';
import { sendSignal } from '@/platform/browser/signals';
import { links } from '@/platform/links';
import { paymentSdk } from '@/platform/payment-sdk';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import Payments from './Payments';

jest.mock('@/transactions/Transactions', () => ({ Transactions: () => null }));

const Stack = createNativeStackNavigator<RouteParams>();

let server: ReturnType<typeof startTestServer>;
beforeEach(() => {
  server = startTestServer();
});
afterEach(() => jest.restoreAllMocks());

const open = (type: string, params?: RouteParams['Payments']) => {
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', type, name: 'Ann' } });
  return drawScreen(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Payments" component={Payments} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
};
const times = (request: string) => server.requests.filter((asked) => asked === request).length;
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));

describe('a rider', () => {
  const CARDS = 'GET /Paymentmethod';
  const SETUP = 'POST /Paymentmethod/setup';
  const PREFER_NEW = 'POST /Paymentmethod/default?setupIntentId=seti_1';
  const SAVED = expect.stringMatching(/^Success/);
  const NOT_SAVED = "Error: We couldn't configure your card";
  const NOT_PREFERRED = expect.stringMatching(/^Error: Your card is saved, but/);
  const card = (id: string, isDefault: boolean) => ({
    id,
    isDefault,
    card: { brand: 'visa', expMonth: 1, expYear: 2099, last4: id },
    billingDetails: { name: 'Ann' },
  });
  const failed = (code: string) => ({ error: { code, message: '' } });

  beforeEach(() => {
    server.answer('GET /Payment/publishableKey', { publishableKey: 'pk' });
    server.answer(CARDS, []);
    server.answer(SETUP, { setupIntentId: 'seti_1' });
  });

  it('prefers a card by a tap; a refusal hides the cards until they are loaded again', async () => {
    server.answer(CARDS, [card('1111', false), card('2222', true)]);
    open('Rider');
    fireEvent.click(await screen.findByRole('radio', { name: /2222/ }));
    fireEvent.click(screen.getByRole('radio', { name: /1111/ }));
    expect(screen.getByRole('radio', { checked: true }).textContent).toContain('1111');
    await press('Try again');
    expect((await screen.findByRole('radio', { checked: true })).textContent).toContain('2222');
    expect(server.requests.filter((request) => request.startsWith('POST /Paymentmethod'))).toEqual([
      'POST /Paymentmethod/default?paymentMethodId=1111',
    ]);
  });

  it('ends with the last of two quick choices, whatever becomes of the first', async () => {
    server.answer(CARDS, [card('1111', false), card('2222', true), card('3333', false)]);
    const choice = (id: string) => `POST /Paymentmethod/default?paymentMethodId=${id}`;
    const refuseFirst = server.hold(choice('1111'));
    server.answer(choice('3333'), {});
    open('Rider');
    fireEvent.click(await screen.findByRole('radio', { name: /1111/ }));
    fireEvent.click(screen.getByRole('radio', { name: /3333/ }));
    expect([times(choice('1111')), times(choice('3333'))]).toEqual([1, 0]);
    refuseFirst({}, 500);
    await waitFor(() => expect(times(choice('3333'))).toBe(1));
    expect(screen.getByRole('radio', { checked: true }).textContent).toContain('3333');
  });

  it.each([
    { what: 'is saved', sheet: {}, alerts: [SAVED], preferred: 1 },
    { what: 'is cancelled', sheet: failed('Canceled') },
    { what: 'fails', sheet: failed('Failed'), alerts: [NOT_SAVED] },
    { what: 'times out', sheet: failed('Timeout'), alerts: [NOT_SAVED] },
    { what: 'is saved but not preferred', sheet: {}, status: 500, alerts: [NOT_PREFERRED], preferred: 1 },
    { what: 'gets no sheet', prepared: failed('Failed'), sheet: {}, alerts: [NOT_SAVED], loads: 1 },
    { what: 'gets no setup', setup: 500, sheet: {}, alerts: [NOT_SAVED], loads: 1 },
  ])('adds a card that $what', async (run) => {
    const { setup, prepared = {}, sheet, status, alerts = [], preferred = 0, loads = 2 } = run;
    server.answer(SETUP, { setupIntentId: 'seti_1' }, setup);
    server.answer(PREFER_NEW, {}, status);
    jest.spyOn(paymentSdk, 'initPaymentSheet').mockResolvedValue(prepared);
    jest.spyOn(paymentSdk, 'presentPaymentSheet').mockResolvedValue(sheet);
    const alert = jest.spyOn(systemAlert, 'show').mockImplementation(() => undefined);
    open('Rider');
    await screen.findByText(/^You have discovered a new feature/);
    const button = screen.getByRole('button', { name: 'Add card' });
    fireEvent.click(button);
    fireEvent.click(button);
    expect(button.getAttribute('aria-disabled')).toBe('true');
    await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
    await screen.findByText(/^You have discovered a new feature/);
    expect(alert.mock.calls.map(([title, message]) => `${title}: ${message}`)).toEqual(alerts);
    expect([times(SETUP), times(PREFER_NEW), times(CARDS)]).toEqual([1, preferred, loads]);
  });

  it('gets no sheet after leaving the screen', async () => {
    const answerSetup = server.hold(SETUP);
    const prepare = jest.spyOn(paymentSdk, 'initPaymentSheet').mockResolvedValue({});
    const present = jest.spyOn(paymentSdk, 'presentPaymentSheet');
    const { unmount } = open('Rider');
    await press('Add card');
    unmount();
    answerSetup({ setupIntentId: 'seti_1' });
    await waitFor(() => expect(prepare).toHaveBeenCalled());
    expect(present).not.toHaveBeenCalled();
  });
});

describe('a trainer', () => {
  const ACCOUNT = 'GET /Account';
  const bank = (last4: string, isDefault: boolean) => ({
    id: last4,
    currency: 'sek',
    last4,
    default_for_currency: isDefault,
  });
  const hasAccount = (due: string[], banks: object[] = []) =>
    server.answer(ACCOUNT, { requirements: { currently_due: due }, external_accounts: { data: banks } });
  const gear = () => screen.queryByRole('button', { name: 'Edit my KYC information' });
  const arrive = (outcome: string) =>
    act(() => DeepLinkService.onOpenPushNotificationDeepLink(`tovanik://mypayments/connect/${outcome}`));

  it('with an unfinished account goes straight to the provider, and is told of a failed load until one works', async () => {
    const openLink = jest.spyOn(links, 'open').mockResolvedValue();
    server.answer('POST /Account/configure/undefined', { url: 'https://provider.example/a' });
    open('Trainer', { showOnboardingMessage: true });
    await screen.findByText('Server error');
    await press('Try again');
    await screen.findByText('Server error');

    hasAccount(['company.tax_id', 'external_account']);
    arrive('success');
    await press('GO TO STRIPE');
    await waitFor(() => expect(openLink).toHaveBeenCalledWith('https://provider.example/a'));
    expect([gear(), screen.queryByText('Great job!')]).toEqual([null, null]);

    arrive('expired');
    await screen.findByText(/the external link has expired/);
    expect(times(ACCOUNT)).toBe(3);
    await press('OK');

    hasAccount([], [bank('1111', true)]);
    act(() => {
      sendSignal('appState', 'background');
      sendSignal('appState', 'active');
    });
    expect(screen.queryByText('GO TO STRIPE')).not.toBeNull();
    await screen.findByRole('button', { name: /1111/ });
  });

  it('is offered a bank account once, when only that is missing', async () => {
    const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined);
    hasAccount(['external_account']);
    open('Trainer', { showOnboardingMessage: true });
    await press('ADD BANK ACCOUNT');
    expect(navigate).toHaveBeenCalledWith('AddBank', { existingLength: 0 });
    arrive('success');
    await screen.findByText('There are currently no accounts');
    await waitFor(() => expect(screen.queryByText('Great job!')).toBeNull());
  });

  it('sees the default bank account first, and opens one', async () => {
    const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined);
    hasAccount([], [bank('1111', false), bank('2222', true)]);
    open('Trainer', { showOnboardingMessage: true });
    await press(/1111/);
    expect(navigate).toHaveBeenCalledWith('AddBank', { existingBankAccount: bank('1111', false), existingLength: 2 });
    expect(screen.getAllByText(/^\*{4}/).map(({ textContent }) => textContent)).toEqual(['**** 2222', '**** 1111']);
    expect(screen.queryByText('Great job!')).toBeNull();
    expect(gear()).not.toBeNull();
  });
});
