import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve, settle } from '@/core/api/testServer';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { loadHorseEventsSuccess, loadHorsesNearestScheduledReminders, setSelectedHorses } from '@/state/training-diary';
import { ScheduledReminders } from './ScheduledReminders';

const Stack = createNativeStackNavigator<RouteParams>();

const scheduledReminders = [
  { id: 'shoes', horseId: 'saga', trainingTypeName: 'Farrier', start: '2026-03-10T15:30' },
  { id: 'ride', horseId: 'saga', trainingTypeName: 'Hacking', start: '2026-03-11T00:00', timeUnspecified: true },
];

it("shows each reminder's time, if it has one, and has the diary follow what becomes of it", async () => {
  const asked = serve(({ path }) => ({
    body: path.includes('/calendar/') ? { events: [], analyses: [] } : { scheduledReminders },
  }));
  const store = createStore();
  saveStore(store);
  store.dispatch(setSelectedHorses(['saga']));
  const loadedPeriod = { fromInclusive: '2026-03-01', toInclusive: '2026-03-31' };
  store.dispatch(loadHorseEventsSuccess({ data: { events: [], analyses: [] }, loadedPeriod, horsesIds: ['saga'] }));
  await store.dispatch(loadHorsesNearestScheduledReminders(['saga']));
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="EditHorse">{() => <ScheduledReminders horseId="saga" />}</Stack.Screen>
        <Stack.Screen name="EditHorseEvent">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  screen.getByText('15:30');
  expect(screen.queryAllByText(/\d:\d\d/)).toHaveLength(1);

  fireEvent.click(screen.getByText('Farrier'));
  const { eventId, horseId, onHorseEventDeleted } =
    NavigationService.activeRouteParams as RouteParams['EditHorseEvent'];
  expect([eventId, horseId]).toEqual(['shoes', 'saga']);
  asked.length = 0;
  await act(async () => {
    onHorseEventDeleted?.({ subsequentToo: false });
    await settle();
  });
  expect(asked.map(({ path }) => path.split('/').slice(2).join('/'))).toEqual([
    'calendar/2026-03-01/2026-03-31',
    'event/nearest-scheduled-reminders',
  ]);
});
