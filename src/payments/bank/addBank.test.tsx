import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { serve, settle } from '@/core/api/testServer';
import { NavigationService } from '@/navigator/NavigationService';
import { openAbovePayments } from '@/transactions/testScreens';
import AddBank from './AddBank';
import { supportedCountries } from './supportedCountries';

const open = (isDefault: boolean, status = 200) => {
  const asked = serve(({ method }) => (method === 'GET' ? { status: 404 } : { status, body: { error: '"Refused' } }));
  const existingBankAccount = {
    id: 'b',
    country: 'SE',
    currency: 'sek',
    last4: '7466',
    default_for_currency: isDefault,
  };
  openAbovePayments('Trainer', 'AddBank', AddBank, { existingBankAccount, existingLength: 2 });
  return () => asked.filter(({ method }) => method !== 'GET').map(({ method, path, body }) => [method, path, body]);
};

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const expectClosed = () => waitFor(() => expect(NavigationService.activeRouteName).toBe('Payments'));

it.each([false, true])('saves an account with the switch at %s, once for two presses', async (preferred) => {
  const writes = open(false);
  if (preferred) fireEvent.click(screen.getByRole('switch'));
  press('Save');
  press('Save');
  await expectClosed();
  expect(writes()).toEqual([['PUT', '/Bankaccount/b', { default_for_currency: preferred }]]);
});

it('deletes after a question, and stays with the reason when that is refused', async () => {
  const writes = open(false, 400);
  press('DELETE BANK');
  expect(writes()).toEqual([]);
  fireEvent.click(screen.getByRole('button', { name: /^delete$/i }));
  await screen.findByText('Refused');
  await act(settle);
  expect(writes()).toEqual([['DELETE', '/Bankaccount/b', undefined]]);
  expect(NavigationService.activeRouteName).toBe('AddBank');
});

it('lists the supported countries that contain the letters, in the order of the character codes', () => {
  const countries = ['Österland', 'Zealand', 'Åland', 'Iceland', 'Sweden', ''].map((name) => ({
    code: name,
    originalName: name,
    englishName: name,
    swedishName: name,
    stripeIsSupported: name !== 'Iceland',
  }));
  const names = (filter: string) => supportedCountries(countries, filter).map(({ name }) => name);
  expect(names('LAN')).toEqual(['Zealand', 'Åland', 'Österland']);
  expect(names('')).toEqual(['Sweden', 'Zealand', 'Åland', 'Österland']);
});
