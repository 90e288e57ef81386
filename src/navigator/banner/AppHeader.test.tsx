import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { serve, settle } from '@/core/api/testServer';
import { attribution } from '@/platform/attribution';
import { SafeAreaProvider } from '@/platform/safe-area';
import { createStore } from '@/state/store';
import { NavigationService } from '../NavigationService';
import { AppHeader } from './AppHeader';

const open = jest.spyOn(NavigationService, 'open').mockReturnValue();
const count = jest.spyOn(attribution, 'logEvent').mockReturnValue();

it('asks for a banner on each screen until there is one, opens its screen and stays closed', async () => {
  let banner: object | null = null;
  const asked = serve(() => ({ body: { banner } }));
  const store = createStore();
  const enterScreen = async () => {
    render(
      <Provider store={store}>
        <SafeAreaProvider>
          <AppHeader />
        </SafeAreaProvider>
      </Provider>,
    );
    await act(settle);
  };
  await enterScreen();
  banner = { text: 'Join the club', icon: 'calendar', screen: 'TovanikClubPartners' };
  await enterScreen();
  await enterScreen();
  expect(asked).toHaveLength(2);

  const [first] = screen.getAllByText('Join the club');
  if (!first) throw new Error('no banner');
  fireEvent.click(first);
  expect(open).toHaveBeenCalledWith('TovanikClubPartners');
  expect(count).toHaveBeenCalledWith('TovanikClubPartners banner Click');

  const [close] = screen.getAllByRole('button', { name: 'Close' });
  if (close) fireEvent.click(close);
  expect(screen.queryByText('Join the club')).toBeNull();
  expect(open).toHaveBeenCalledTimes(1);
});

it('opens no screen that would miss its parameters', () => {
  const store = createStore();
  store.dispatch({
    type: 'LOAD_HEADER_BANNER_SUCCESS',
    result: { banner: { text: 'Write to us', icon: 'info', screen: 'Chat' } },
  });
  open.mockClear();
  render(
    <Provider store={store}>
      <SafeAreaProvider>
        <AppHeader />
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.click(screen.getByText('Write to us'));
  expect(open).not.toHaveBeenCalled();
});
