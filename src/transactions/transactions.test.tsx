import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { InvoiceListEntry } from '@/core/api';
import { settle, startTestServer } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import { sendSignal } from '@/platform/browser/signals';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { InvoiceListLoader } from './InvoiceListLoader';
import { TransactionItem } from './list/TransactionItem';
import { Transactions } from './Transactions';
import { Stack } from './testScreens';

const entry = (changes: object = {}): InvoiceListEntry => ({
  id: 'i1',
  paymentStatus: 'Waiting',
  paymentType: 'Unknown',
  amount: 123456,
  currency: 'SEK',
  date: '2025-03-05T12:00:00',
  dueDate: '2025-03-12T12:00:00',
  riderName: 'Eva',
  trainerName: 'Ann',
  productsCount: 0,
  activitiesCount: 1,
  activityType: 'training',
  ...changes,
});

const LIST = 'GET /PaymentInvoiceV2/list';
const ALL = `${LIST}?filter=All&sort=DateDesc`;
const PAID = `${LIST}?filter=Paid&sort=DateDesc`;

const start = () => {
  const server = startTestServer();
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 't', type: 'Trainer' } });
  return { server, store };
};

it.each([
  [{}, 'DigitalDue date: 12 Mar.To: EvaWaiting1 234.56 SEK'],
  [{ paymentStatus: 'Draft', activityStatus: 'cancelled' }, 'DeleteDigitalCreated: 5 Mar.To: EvaCancelled'],
  [{ paymentStatus: 'Done', paymentType: 'Cash', amount: 150, currency: 'EUR' }, 'Manual1.5 €'],
  [{ paymentStatus: 'Processing', activitiesCount: 2 }, 'Collective InvoiceDue date: 12 Mar.To: EvaWaiting'],
  [{ paymentStatus: 'Failed', productsCount: 1 }, 'Product InvoiceDue date: 12 Mar.To: EvaFailed'],
  [{ activityType: 'clinic' }, 'clinicDue date'],
])('words the row of %j', (changes, words) => {
  const row = <TransactionItem transaction={entry(changes)} isTrainer onSelect={jest.fn()} onDelete={jest.fn()} />;
  expect(drawScreen(row, createStore()).container.textContent).toContain(words);
});

it('runs the last load that was asked for meanwhile, and a reload keeps its choice', async () => {
  const { server } = start();
  const answer = server.hold(ALL);
  InvoiceListLoader.loadInvoices({ filter: 'All', sortOrder: 'DateDesc' });
  InvoiceListLoader.loadInvoices({ filter: 'Draft', sortOrder: 'DateDesc' });
  InvoiceListLoader.loadInvoices({ filter: 'Paid', sortOrder: 'DateDesc' });
  InvoiceListLoader.reloadInvoices();
  await settle();
  expect(server.requests).toEqual([ALL]);
  answer({}, 500);
  await waitFor(() => expect(server.requests).toEqual([ALL, PAID]));
});

it('leaves a waiting load undone when its person has signed out', async () => {
  const { server } = start();
  const answer = server.hold(ALL);
  InvoiceListLoader.loadInvoices({ filter: 'All', sortOrder: 'DateDesc' });
  InvoiceListLoader.loadInvoices({ filter: 'Paid', sortOrder: 'DateDesc' });
  await TokenStore.clearTokens();
  answer({ invoices: [] });
  await settle();
  expect(server.requests).toEqual([ALL]);
});

it('asks for each further page once, and for none after the last', async () => {
  const { server, store } = start();
  const list = () => store.getState().transactions.list;
  server.answer(PAID, { invoices: [entry()], continuationToken: 'next' });
  server.answer(`${PAID}&ct=next`, { invoices: [entry({ id: 'i2' })], continuationToken: '' });
  InvoiceListLoader.loadInvoices({ filter: 'Paid', sortOrder: 'DateDesc' });
  await waitFor(() => expect(list().invoices).toHaveLength(1));
  InvoiceListLoader.loadInvoicesNext();
  InvoiceListLoader.loadInvoicesNext();
  await waitFor(() => expect(list().invoices).toHaveLength(2));
  InvoiceListLoader.loadInvoicesNext();
  await settle();
  expect(server.requests).toEqual([PAID, `${PAID}&ct=next`]);
});

it('narrows the list to one rider, and takes it back for the screen beneath', async () => {
  const { server, store } = start();
  server.answer(ALL, { invoices: [] });
  server.answer(`${ALL}&riderId=eva`, { invoices: [] });
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Payments">{() => <Transactions />}</Stack.Screen>
        <Stack.Screen name="SelectedUserTransactions">
          {() => <Transactions rider={{ riderId: 'eva', riderName: 'Eva' }} />}
        </Stack.Screen>
        <Stack.Screen name="History">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  await screen.findByText(/You haven't created any invoices/);
  act(() => NavigationService.open('SelectedUserTransactions'));
  await waitFor(() => expect(screen.getAllByText(/You haven't created any invoices/)).toHaveLength(2));
  expect(screen.getAllByLabelText('Payouts')).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'Send history by email' }));
  expect(NavigationService.activeRouteParams).toEqual({ specificUserId: 'eva' });
  act(() => void NavigationService.back());
  act(() => void NavigationService.back());
  const ofEva = `${ALL}&riderId=eva`;
  await waitFor(() => expect(server.requests).toEqual([ALL, ofEva, ofEva, ALL]));
});

it('brings in new invoices when the person returns to the list, or to the app, with the old ones in sight', async () => {
  const { server, store } = start();
  server.answer(ALL, { invoices: [entry({ riderName: 'Eva' })] });
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Payments">{() => <Transactions />}</Stack.Screen>
        <Stack.Screen name="History">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  await screen.findByText('To: Eva');
  const returnTo = {
    list: () => {
      act(() => NavigationService.open('History'));
      act(() => void NavigationService.back());
    },
    app: () => {
      sendSignal('appState', 'background');
      act(() => sendSignal('appState', 'active'));
    },
  };
  for (const [place, rider] of [
    ['list', 'Bo'],
    ['app', 'Lisa'],
  ] as const) {
    const answer = server.hold(ALL);
    returnTo[place]();
    await act(settle);
    expect(screen.queryByText('To: Eva')).not.toBeNull();
    answer({ invoices: [entry({ id: rider, riderName: rider }), entry({ riderName: 'Eva' })] });
    await screen.findByText(`To: ${rider}`);
  }
});
