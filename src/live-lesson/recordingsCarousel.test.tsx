import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { settle, startTestServer } from '@/core/api/testServer';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import { sendSignal } from '@/platform/browser/signals';
import { createStore } from '@/state/store';
import { TrainingsRecordingsCarousel } from './TrainingsRecordingsCarousel';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

it('shows what was recorded since the sign-in, and since the app was left', async () => {
  const server = startTestServer();
  const recorded = { id: 'a', createdAt: '2025-03-05T09:00:00Z', duration: 45, thumbnail: null, url: 'a.mp4' };
  server.answer('GET /training-sessions/archive/all', { sessions: [recorded] });
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="FeedHome" component={TrainingsRecordingsCarousel} />
        <Stack.Screen name="ActivityHome" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    createStore(),
  );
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
