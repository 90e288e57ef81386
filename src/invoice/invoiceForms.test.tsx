import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { returnToHeldScreens } from '@/navigator/routeResolution';
import { loadProfile } from '@/state/profile';
import { createStore } from '@/state/store';
import { InvoiceListLoader } from '@/transactions/InvoiceListLoader';
import ActivityInvoice from './activity/ActivityInvoice';
import CollectiveInvoice from './collective/CollectiveInvoice';
import ProductInvoice from './product/ProductInvoice';

const Stack = createNativeStackNavigator<RouteParams>();
const Nothing = () => null;

const ann = { id: 'ann', type: 'Trainer', price45Min: 500, currency: 'SEK', vatPercentage: 25 };
const eva = { id: 'eva', name: 'Eva' };
const lesson = { type: 'training', status: 'accepted', date: '2025-03-05T13:00:00Z', duration: 60 };
const activities = [
  { ...lesson, id: 'short', duration: 45 },
  { ...lesson, id: 'long', feedback: 'Well ridden' },
  { ...lesson, id: 'video', type: 'feedback', status: 'cancelled', duration: 0 },
];
const customer = { rider: { riderId: 'eva', riderName: 'Eva' } };

type Answer = { status?: number; body?: unknown };

const open = async <Name extends keyof RouteParams>(name: Name, params: RouteParams[Name], profile: object = {}) => {
  const waiting: ((answer: Answer) => void)[] = [];
  const asked = serve(({ method, path, query }) => {
    if (method === 'POST' && path === '/PaymentInvoiceV2') return new Promise((resolve) => waiting.push(resolve));
    if (path === '/users/me') return { body: { ...ann, ...profile } };
    if (path.endsWith('/collective/eva')) return { body: { activities, rider: eva } };
    if (path.endsWith('/list')) return { body: { invoices: [] } };
    if (path.endsWith('/ann/Sad')) return { body: [{ productName: 'Saddle pad', amount: 1999, vat: 12 }] };
    const activity = activities.find(({ id }) => id === query.get('activityId'));
    if (activity) return { body: { activity, rider: eva, isCollectiveInvoicePossible: true } };
    return { status: query.get('invoiceId') === 'sent' ? 404 : 500 };
  });
  const store = createStore();
  await store.dispatch(loadProfile());
  drawScreen(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Payments' }, { name, params }] }}>
      <Stack.Navigator UNSTABLE_router={returnToHeldScreens} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Payments" component={Nothing} />
        <Stack.Screen name="ActivityInvoice" component={ActivityInvoice} />
        <Stack.Screen name="CollectiveInvoices" component={CollectiveInvoice} />
        <Stack.Screen name="ProductInvoice" component={ProductInvoice} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  return {
    asked,
    sent: () => asked.filter(({ path }) => path === '/PaymentInvoiceV2').map(({ body }) => body),
    listLoads: () => asked.filter(({ path }) => path.endsWith('/list')).length,
    answer: async (answer: Answer = {}) => {
      await waitFor(() => expect(waiting).toHaveLength(1));
      await act(async () => waiting.pop()?.(answer));
      await waitFor(() => expect(store.getState().invoice.loading).toBe(false));
    },
  };
};

const press = async (text: string | RegExp, nth = -1) => {
  const control = (await screen.findAllByText(text)).at(nth);
  await act(async () => control?.click());
};
const answerDialog = async (name: string) => {
  const button = within(await screen.findByRole('dialog')).getByRole('button', { name });
  await act(async () => button.click());
};
const send = async () => {
  await press('Send');
  await answerDialog('OK');
};
const type = async (label: string, value: string, nth = 0) => {
  const field = (await screen.findAllByLabelText(label)).at(nth);
  if (field) fireEvent.change(field, { target: { value } });
};
const isDisabled = (text: string) => screen.getByText(text).closest('button')?.disabled;
const fillProduct = async (count: string, name: string, price: string) => {
  await type('Quantity', count, -1);
  await type('Enter product name', name, -1);
  await type('Price', price, -1);
};

describe('the invoice of one activity', () => {
  it('names each broken rule, and sends without payment once they are kept', async () => {
    const { sent } = await open('ActivityInvoice', { activityId: 'video' }, { price45Min: null });
    await type('Include VAT', '025');
    await press('Share feedback without payments trigger');
    await press('Send');
    await screen.findByText(/This session will be marked as paid/);
    await answerDialog('OK');
    for (const error of ['Invalid price', 'Invalid VAT', 'You need to write some feedback'])
      await screen.findByText(error);
    expect(screen.queryByLabelText('Invoice Message')).toBeNull();

    await type('Price', '19,99');
    await type('Include VAT', ' ');
    await type('FEEDBACK', 'Sit taller');
    await send();
    const line = { activityId: 'video', activityType: 'feedback', feedback: 'Sit taller', message: null, vat: 0 };
    const terms = { currency: 'SEK', dueIn: 7, riderId: 'eva', debitable: false };
    await waitFor(() => expect(sent()).toEqual([{ ...terms, amount: 1999, trainings: [{ ...line, amount: 1999 }] }]));
  });

  it.each([
    [{ error: 'ACTIVITY_ALREADY_HAS_INVOICE' }, 'Activity already has invoice'],
    [{ error: 'NEVER_HEARD_OF' }, 'Server error'],
    [{ error: null }, 'Server error'],
    [{}, 'Server error'],
  ])('keeps its values after the refusal %j, says "%s" and looks whether it was sent before', async (body, text) => {
    const { answer, listLoads } = await open('ActivityInvoice', { activityId: 'long' });
    await act(async () => InvoiceListLoader.reloadInvoices());
    await type('Price', '700');
    await send();
    await answer({ status: 400, body });
    await screen.findByText(text);
    await screen.findByDisplayValue('700');
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(listLoads()).toBe(2);
  });

  it('scrolls to the reason of a refusal once it is drawn', async () => {
    const drawn: boolean[] = [];
    Element.prototype.scroll = () => drawn.push(screen.queryByText('Server error') !== null);
    const { answer } = await open('ActivityInvoice', { activityId: 'long' });
    await send();
    await answer({ status: 400 });
    await waitFor(() => expect(drawn).toEqual([true]));
  });

  it('asks for a draft by its own id, and again after a failure', async () => {
    const { asked } = await open('ActivityInvoice', { id: 'draft' });
    await press('Try again');
    const loads = () => asked.filter(({ path }) => path.endsWith('/individual')).map(({ query }) => `${query}`);
    await waitFor(() => expect(loads()).toEqual(['invoiceId=draft', 'invoiceId=draft']));
  });

  it('lets the list load again when the draft is gone from it', async () => {
    const { listLoads } = await open('ActivityInvoice', { id: 'sent' });
    await screen.findByText('Try again');
    await waitFor(() => expect(listLoads()).toBe(1));
  });

  it.each([
    ['made', {}, []],
    ['refused', { status: 500 }, [expect.stringMatching(/could not be sent.\sServer error.*Try again/s)]],
  ])('takes no credit for one that was left while it was sent and then %s', async (_, outcome, dialogs) => {
    const { answer } = await open('ActivityInvoice', { activityId: 'long' });
    await send();
    act(() => void NavigationService.back());
    act(() => NavigationService.navigate('ActivityInvoice', { activityId: 'short' }));
    await screen.findByDisplayValue('500');
    await answer(outcome);
    await waitFor(() => expect(screen.queryAllByRole('dialog').map((one) => one.textContent)).toEqual(dialogs));
    expect(screen.queryByText('Invoice created successfully')).toBeNull();
  });

  it('asks about one that is refused behind another screen', async () => {
    const { answer } = await open('ActivityInvoice', { activityId: 'long' });
    await send();
    act(() => NavigationService.navigate('CollectiveInvoices', { riderId: 'eva' }));
    await answer({ status: 500 });
    await screen.findByText('Try again');
  });
});

describe('the collective invoice', () => {
  it('sets one price for all, and leaves "Select all" alone when a row is pressed', async () => {
    const { sent } = await open('CollectiveInvoices', { riderId: 'eva' });
    await screen.findByText('Cancelled');
    await press('Select all');
    await screen.findByText('Total amount: 1666.67 SEK');
    await press('Bulk edit price');
    fireEvent.change(within(await screen.findByRole('dialog')).getByRole('textbox'), { target: { value: '19.99' } });
    await answerDialog('OK');
    fireEvent.click(screen.getByRole('checkbox', { name: /45 min/ }));
    await type('Include VAT', 'x', 0);
    await press('More info', 1);
    await type('Invoice Message', 'Thanks');
    await screen.findByText('Deselect all');
    await screen.findByText('Total amount: 39.98 SEK');
    await send();
    const line = { amount: 1999, vat: 25 };
    await waitFor(() =>
      expect(sent()).toMatchObject([
        {
          amount: 3998,
          trainings: [
            { ...line, activityId: 'long', feedback: 'Well ridden', message: 'Thanks' },
            { ...line, activityId: 'video', feedback: null, message: null },
          ],
        },
      ]),
    );
  });

  it('ignores the "Send" of its header, which no layer covers, while it is sent', async () => {
    const { sent, answer } = await open('CollectiveInvoices', { riderId: 'eva' });
    await press('Select all');
    await send();
    await press('Send');
    await answer();
    await screen.findByText('Invoice created successfully');
    await waitFor(() => expect(screen.queryByText('Notice')).toBeNull());
    expect(sent()).toHaveLength(1);
  });

  it('tells once for each send that the payment account is missing, though another form lies below', async () => {
    const { answer } = await open('ActivityInvoice', { activityId: 'long' });
    await press(/create collective invoice/);
    await press('Select all');
    for (const button of ['CANCEL', 'OK']) {
      await press('Send collective invoice');
      await answerDialog('OK');
      await answer({ status: 400, body: { error: 'TRAINER_NO_STRIPE_ACCOUNT' } });
      expect(await screen.findAllByText(/Trainer has no stripe account/)).toHaveLength(1);
      await answerDialog(button);
    }
    expect(NavigationService.activeRouteName).toBe('Payments');
  });
});

describe('the product invoice', () => {
  it('is not sent while a line shows an error, and numbers no two lines alike', async () => {
    const { sent } = await open('ProductInvoice', customer);
    await fillProduct('1', 'Hay', '10');
    await press('Add another product');
    expect([isDisabled('Send'), isDisabled('Add another product')]).toEqual([true, true]);
    await fillProduct('1', 'Oats', '15');
    await screen.findByText('Total amount: 25 SEK');
    await type('Quantity', '0', 1);
    expect([isDisabled('Send'), isDisabled('Add another product')]).toEqual([true, true]);
    await press('Remove product', 1);
    await press('Add another product');
    await type('Quantity', '2,0', 1);
    await type('Enter product name', 'Sad', 1);
    await press('Saddle pad');
    await type('Message', 'Thanks');
    await screen.findByText('Total amount: 49.98 SEK');
    // The searches for hay and oats were refused.
    expect(screen.queryByText('Server error')).toBeNull();
    await send();
    const common = { productType: 'product', message: 'Thanks' };
    await waitFor(() =>
      expect(sent()).toMatchObject([
        {
          amount: '4998',
          riderId: 'eva',
          products: [
            { ...common, id: 0, productName: 'Hay', amount: 1000, count: '1', vat: '25' },
            { ...common, id: 2, productName: 'Saddle pad', amount: 1999, count: '2', vat: '12' },
          ],
        },
      ]),
    );
  });

  it('goes out once, however often "Send" is pressed, and reloads the list', async () => {
    const { sent, asked, answer } = await open('ProductInvoice', customer);
    await fillProduct('1', 'Hay', '10');
    await press('Send');
    await send();
    await press('Send');
    await answer();
    await screen.findByText('Invoice created successfully');
    await press('Send');
    await answerDialog('OK');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    expect([sent().length, NavigationService.activeRouteName]).toEqual([1, 'Payments']);
    expect(asked.filter(({ path }) => path.endsWith('/list'))).toHaveLength(1);
  });

  it('waits behind the payments that make its trainer payable, though it was opened from them', async () => {
    const { sent, answer } = await open('ProductInvoice', customer);
    await fillProduct('2', 'Hay', '10');
    await send();
    await answer({ status: 400, body: { error: 'STRIPE_ACCOUNT_NOT_EXISTS' } });
    const ok = within(await screen.findByRole('dialog')).getByRole('button', { name: 'OK' });
    await act(async () => {
      ok.click();
      ok.click();
    });
    expect(NavigationService.activeRouteName).toBe('Payments');
    act(() => void NavigationService.back());
    await send();
    await answer();
    await screen.findByText('Invoice created successfully');
    expect(sent()).toMatchObject([{ amount: '2000' }, { amount: '2000' }]);
  });

  it('needs a currency', async () => {
    const { sent } = await open('ProductInvoice', customer, { currency: null });
    await fillProduct('1', 'Hay', '10');
    await send();
    await screen.findByText('You need to set the currency');
    expect(sent()).toEqual([]);
  });
});
