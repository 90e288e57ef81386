import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { type Credentials, CredentialsManager } from '../CredentialsManager';
import UpdatePassword from './UpdatePassword';

const mockNavigation = { isFocused: () => true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/components/hooks/useCloseScreen', () => ({ useCloseScreen: () => jest.fn() }));

it('keeps what was typed before the saved password came, and blames no password for a broken server', async () => {
  const asked = serve(() => ({ status: 500 }));
  let giveSaved: (saved: Credentials) => void = () => undefined;
  jest.spyOn(CredentialsManager, 'getRoleCredentials').mockReturnValue(new Promise((resolve) => (giveSaved = resolve)));
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'r', type: 'Rider', email: 'anna@example.com' } });
  drawScreen(<UpdatePassword />, store);

  fireEvent.change(screen.getByLabelText('Current password'), { target: { value: 'typed' } });
  fireEvent.change(screen.getByLabelText('New password'), { target: { value: 'new' } });
  await act(async () => giveSaved({ email: 'anna@example.com', password: 'saved' }));
  fireEvent.click(screen.getByText('Update'));
  fireEvent.click(screen.getByText('Update'));

  expect((await screen.findByRole('alert')).textContent).toBe('Server error');
  expect(asked.map(({ body }) => body)).toEqual([
    expect.objectContaining({ username: 'Rider_anna@example.com', password: 'typed' }),
  ]);

  mockNavigation.isFocused = () => false;
  fireEvent.click(screen.getByText('Update'));
  await screen.findByText(/could not be saved.\sServer error/);
});
