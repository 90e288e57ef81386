import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve, settle } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { type Credentials, CredentialsManager } from '../CredentialsManager';
import UpdatePassword from './UpdatePassword';

const mockNavigation = { isFocused: jest.fn(() => true) };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/components/hooks/useCloseScreen', () => ({ useCloseScreen: () => jest.fn() }));

const open = (saved: Promise<Credentials>) => {
  jest.spyOn(CredentialsManager, 'getRoleCredentials').mockReturnValue(saved);
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'r', type: 'Rider', email: 'anna@example.com' } });
  drawScreen(<UpdatePassword />, store);
};

it.each([
  ['Anna@example.com', 'saved'],
  ['lisa@example.com', ''],
  [null, ''],
])('fills in the password that was saved for %s as "%s"', async (email, shown) => {
  open(Promise.resolve({ email, password: 'saved' }));
  await act(async () => undefined);
  expect(screen.getByLabelText<HTMLInputElement>('Current password').value).toBe(shown);
});

it('keeps what was typed before the saved password came, and blames no password for a broken server', async () => {
  const asked = serve(() => ({ status: 500 }));
  let giveSaved: (saved: Credentials) => void = () => undefined;
  open(new Promise((resolve) => (giveSaved = resolve)));

  fireEvent.change(screen.getByLabelText('Current password'), { target: { value: 'typed' } });
  fireEvent.change(screen.getByLabelText('New password'), { target: { value: 'new' } });
  await act(async () => giveSaved({ email: 'anna@example.com', password: 'saved' }));
  fireEvent.click(screen.getByText('Update'));
  fireEvent.click(screen.getByText('Update'));

  expect((await screen.findByRole('alert')).textContent).toBe('Server error');
  expect(asked.map(({ body }) => body)).toEqual([
    expect.objectContaining({ username: 'Rider_anna@example.com', password: 'typed' }),
  ]);

  await act(settle);
  mockNavigation.isFocused.mockReturnValue(false);
  fireEvent.click(screen.getByText('Update'));
  await screen.findByText(/could not be saved.\sServer error/);
});
