import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { settle, startTestServer } from '@/core/api/testServer';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import { sendSignal } from '@/platform/browser/signals';
import { allArchives } from '@/state/recorded-lessons';
import { createStore } from '@/state/store';
import type { AppStore } from '@/state/types';
import { TrainingsRecordingsCarousel } from './TrainingsRecordingsCarousel';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

const recorded = { id: 'a', createdAt: '2025-03-05T09:00:00Z', duration: 45, thumbnail: null, url: 'a.mp4' };

const drawCarousel = (store: AppStore) =>
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="FeedHome" component={TrainingsRecordingsCarousel} />
        <Stack.Screen name="ActivityHome" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );

it('shows what was recorded since the sign-in, and since the app was left', async () => {
  const server = startTestServer();
  server.answer('GET /training-sessions/archive/all', { sessions: [recorded] });
  drawCarousel(createStore());
  await act(settle);
  expect(screen.getByText(/any recorded sessions/)).toBeTruthy();
  expect(server.requests).toEqual([]);

  act(() => NavigationService.navigate('ActivityHome'));
  act(() => void NavigationService.back());
  await screen.findByText('1 Videos');

  server.answer('GET /training-sessions/archive/all', { sessions: [recorded, { ...recorded, id: 'b' }] });
  act(() => {
    sendSignal('appState', 'background');
    sendSignal('appState', 'active');
  });
  await screen.findByText('2 Videos');
});

it('asks again for the recordings that the sign-in could not load, and claims meanwhile no lack of them', async () => {
  const server = startTestServer();
  const store = createStore();
  await store.dispatch(allArchives()).catch(() => undefined);
  const answer = server.hold('GET /training-sessions/archive/all');
  drawCarousel(store);
  await act(settle);
  expect(screen.queryByText(/any recorded sessions/)).toBeNull();
  answer({ sessions: [recorded] });
  await screen.findByText('1 Videos');
});
