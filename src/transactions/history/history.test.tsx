import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { serve, settle } from '@/core/api/testServer';
import { NavigationService } from '@/navigator/NavigationService';
import { openAbovePayments } from '../testScreens';
import History from './History';

const press = (name: string) => fireEvent.click(screen.getByText(name));

it('asks for an address and a period, and keeps its messages until the next sending', async () => {
  const asked = serve(() => ({}));
  openAbovePayments('Rider', 'History', History, undefined);
  expect(screen.queryByText('Export source')).toBeNull();
  fireEvent.change(screen.getByDisplayValue('me@example.com'), { target: { value: '' } });
  press('Send');
  await screen.findByText('Please enter a valid e-mail adress');
  press('For today');
  await act(settle);
  expect(screen.queryByText('Please enter the desired period')).not.toBeNull();
  expect(asked).toEqual([]);
});

it("sends one rider's history once, and tells of each refusal", async () => {
  const answers = [{ status: 400, body: { error: 'NO_PAYOUTS_PERIOD' } }, { status: 500 }, {}];
  const asked = serve(() => answers.shift() ?? {});
  openAbovePayments('Trainer', 'History', History, { specificUserId: 'eva' });
  for (const name of ['Journal', 'Payouts', 'Selected period', 'Send', 'Send']) press(name);
  await screen.findByText('You have no payouts in this period');
  await act(settle);
  expect(asked.map(({ body }) => body)).toEqual([
    { email: 'me@example.com', paymentHistoryType: 1, exportSource: 'payouts', specificUserId: 'eva' },
  ]);
  press('Send');
  await screen.findByText('Server error');
  await act(settle);
  press('Send');
  await waitFor(() => expect(NavigationService.activeRouteName).toBe('Payments'));
});
