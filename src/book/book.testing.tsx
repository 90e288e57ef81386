import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { navigationRef } from '@/navigator/NavigationService';
import { NotificationsSwitcher } from '@/navigator/push';
import type { RouteName, RouteParams } from '@/navigator/routeParams';
import { returnToHeldScreens } from '@/navigator/routeResolution';
import { device } from '@/platform/device';
import { documentDb } from '@/platform/document-db';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import BookConfirmation from './confirmation/BookConfirmation';
import Feedback from './feedback/Feedback';
import BookReversed from './proposal/BookReversed';
import RiderBookingCalendar from './steps/RiderBookingCalendar';
import RiderBookingDuration from './steps/RiderBookingDuration';
import RiderBookingType from './steps/RiderBookingType';

const Stack = createNativeStackNavigator<RouteParams>();
const Elsewhere = () => null;

export const horse = (id: string, name: string, more?: object) => ({
  id,
  name,
  allowedActions: { createBooking: true },
  ...more,
});

export const HORSES_PATH = '/trainingDiary/horses/my';

const horses = [
  horse('h0', 'Borrowed', { allowedActions: { createBooking: false } }),
  horse('h1', 'Storm'),
  horse('h2', 'Bella', { isFavourite: true }),
];

const anna = { id: 'anna', type: 'Rider', name: 'Anna', phone: '0701234567', email: 'anna@example.com' };

type Answer = { status?: number; body?: unknown };

/** The booking screens in a stack of their own, over an empty first screen. `answers` go by "METHOD /path". */
export const openApp = (profile: object = {}, answers: Record<string, Answer | Promise<Answer>> = {}) => {
  const asked = serve(({ method, path }) => {
    const answer = answers[`${method} ${path}`];
    if (answer) return answer;
    if (path === HORSES_PATH) return { body: horses };
    return path.startsWith('/Calendar') ? { body: { days: [] } } : {};
  });
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { ...anna, ...profile } });
  jest.spyOn(device, 'uuidV4').mockReturnValue('message-id');
  jest.spyOn(documentDb, 'set').mockResolvedValue();
  const writing = jest.spyOn(documentDb, 'add').mockReset().mockResolvedValue('message');
  const pushQuestion = jest.spyOn(NotificationsSwitcher, 'displayContextualRequest').mockReset().mockResolvedValue();

  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={returnToHeldScreens} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="FeedHome" component={Elsewhere} />
        <Stack.Screen name="Book" component={RiderBookingType} />
        <Stack.Screen name="BookDuration" component={RiderBookingDuration} />
        <Stack.Screen name="BookConfirmation" component={BookConfirmation} />
        <Stack.Screen name="BookReversed" component={BookReversed} />
        <Stack.Screen name="Feedback" component={Feedback} />
        <Stack.Screen name="BookCalendar" component={RiderBookingCalendar} />
        <Stack.Screen name="Chat" component={Elsewhere} />
        <Stack.Screen name="ActivityHome" component={Elsewhere} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );

  return {
    store,
    answers,
    pushQuestion,
    sent: (method: string, path: string) =>
      asked.filter((request) => request.method === method && request.path === path).map(({ body }) => body),
    chatMessages: () => writing.mock.calls.map(([[, chatId], { text, question }]) => ({ chatId, text, question })),
  };
};

export const open = (name: RouteName, params?: object) =>
  act(async () => navigationRef.dispatch(StackActions.push(name, params)));

export const goBack = () => act(async () => navigationRef.goBack());

export const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

export const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.click(button));
};

export const type = (name: string, value: string) =>
  act(async () => fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } }));

export const alerts = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);
