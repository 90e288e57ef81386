import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { ActivityRecord } from '@/core/api';
import { type Asked, serve, settle } from '@/core/api/testServer';
import { connectActivityOutcomes } from '@/navigator/activityOutcomes';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { createStore } from '@/state/store';
import Activity from './Activity';

const Stack = createNativeStackNavigator<RouteParams>();
const Nothing = () => null;
const NEIGHBOURS = [
  'PreCall',
  'TrainingConnect',
  'Book',
  'BookConfirmation',
  'AudioFeedback',
  'StudentCard',
  'Video',
  'TrainersHome',
  'PremiumCRMHome',
] as const;

export const booking = (fields: Partial<ActivityRecord> = {}): ActivityRecord => ({
  id: 'lesson',
  type: 'training',
  status: 'accepted',
  date: new Date(2025, 4, 5, 14).toISOString(),
  duration: 45,
  trainerId: 'erik',
  trainerName: 'Erik',
  riderId: 'eva',
  riderName: 'Eva',
  sessionId: 'session',
  isGroupTraining: false,
  isReversedBooking: false,
  hasInvoice: false,
  riderHasPaymentMethod: false,
  canObtainAudioFeedback: false,
  ...fields,
});

type Answer = { status?: number; body?: unknown };
type Scene = {
  profile?: object;
  /** Of every list. */
  rows?: ActivityRecord[];
  answer?(request: Asked): Answer | Promise<Answer> | undefined;
};

const isListLoad = ({ query }: Asked) => query.has('skip');

export const openActivityTab = async ({ profile, rows = [], answer }: Scene) => {
  const asked = serve((request) => answer?.(request) ?? { body: isListLoad(request) ? rows : {} });
  const store = createStore();
  connectActivityOutcomes();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', type: 'Rider', onboarded: true, ...profile } });
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="ActivityHome" component={Activity} />
        {NEIGHBOURS.map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  await act(settle);
  return { store, asked, loads: () => asked.filter(isListLoad) };
};

export const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await screen.findByRole(role, { name }));

export const expectInFront = (name: string, params?: object) =>
  waitFor(() =>
    expect([NavigationService.activeRouteName, NavigationService.activeRouteParams]).toEqual([name, params]),
  );

export const goBack = () =>
  act(() => {
    NavigationService.back();
  });
