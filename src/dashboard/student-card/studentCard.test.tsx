import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { drawScreen } from '@/components/testWindow';
import { settle, startTestServer } from '@/core/api/testServer';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { navigationRef } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { sendSignal } from '@/platform/browser/signals';
import { links } from '@/platform/links';
import { createStore } from '@/state/store';
import { IncomeOverview } from '../income/IncomeOverview';
import { Feedbacks } from './Feedbacks';
import { NextSession } from './NextSession';

afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator();

const draw = (section: ReactElement) =>
  drawScreen(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="StudentCard">{() => section}</Stack.Screen>
        <Stack.Screen name="ActivityDetails">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    createStore(),
  );

const NEXT = 'GET /activities/trainer/nearest?riderId=eva';
const ALL = 'GET /activities/trainer/all/eva';
const FEEDBACKS = 'GET /activities/trainer/feedbacks/eva';
const lesson = { id: 'l1', type: 'training', date: '2024-06-12T09:30:00Z', duration: 45 };
const eva = { id: 'eva', name: 'Eva Ek' };

it('counts the accepted sessions, and drops the next one once it is declined', async () => {
  setTimeZone('Europe/Stockholm');
  const server = startTestServer();
  server.answer(NEXT, { nextSessions: [{ ...lesson, invoiceStatus: 'Failed' }] });
  server.answer(ALL, [{ status: 'accepted' }, { status: 'pending' }, { status: 'pending' }]);
  draw(<NextSession student={eva} />);
  await screen.findByText('1 booked, in total 3 bookings');
  const card = await screen.findByRole('button', { name: /Eva Ek/ });
  expect(card.textContent).toBe('Eva Ek11:30 - 12:15Failed');
  expect(server.requests).toEqual([NEXT, ALL]);

  fireEvent.click(card);
  server.answer(NEXT, {}, 404);
  server.answer(ALL, [{ status: 'declined' }, { status: 'pending' }, { status: 'pending' }]);
  const details = navigationRef.getCurrentRoute()?.params as RouteParams['ActivityDetails'];
  act(() => details.afterDecline?.());
  await screen.findByText('No booked sessions');
  await screen.findByText('0 booked, in total 3 bookings');
});

it('brings a card up to date after another page, with what it tells in sight until then', async () => {
  const REVENUE = 'GET /statistics/income/week/training-summary?riderId=eva';
  const server = startTestServer();
  server.answer(NEXT, { nextSessions: [lesson] });
  server.answer(ALL, [{ status: 'accepted' }]);
  server.answer(REVENUE, { total: { SEK: 10000 } });
  draw(
    <>
      <NextSession student={eva} />
      <IncomeOverview riderId="eva" />
    </>,
  );
  await screen.findByText('100 kr');
  const visitAnotherPage = async () => {
    act(() => navigationRef.navigate('ActivityDetails', { type: 'training', id: 'l1' }));
    await act(settle);
    act(() => navigationRef.goBack());
    await act(settle);
  };

  const answers = [NEXT, ALL, REVENUE].map((request) => server.hold(request));
  await visitAnotherPage();
  screen.getByRole('button', { name: /Eva Ek/ });
  screen.getByText('1 booked, in total 1 bookings');
  screen.getByText('100 kr');
  for (const [index, answer] of [{ nextSessions: [] }, [], { total: { SEK: 50000 } }].entries())
    answers[index]?.(answer);
  await screen.findByText('500 kr');
  await screen.findByText('No booked sessions');
  await screen.findByText('0 booked, in total 0 bookings');

  for (const request of [NEXT, ALL, REVENUE]) server.answer(request, {}, 500);
  await visitAnotherPage();
  screen.getByText('500 kr');
  screen.getByText('No booked sessions');
});

it('asks again in a card that was left open until the next day', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 27, 21), advanceTimers: true });
  const server = startTestServer();
  server.answer(NEXT, { nextSessions: [lesson] });
  server.answer(ALL, []);
  draw(<NextSession student={eva} />);
  await screen.findByRole('button', { name: /Eva Ek/ });

  sendSignal('appState', 'background');
  server.answer(NEXT, {}, 404);
  jest.setSystemTime(new Date(2026, 11, 28, 7));
  act(() => sendSignal('appState', 'active'));
  await screen.findByText('No booked sessions');
  expect(server.requests).toEqual([NEXT, ALL, NEXT, ALL]);
});

it('tells no failed load as a student without sessions', async () => {
  const server = startTestServer();
  draw(<NextSession student={eva} />);
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/booked/)).toBeNull();

  server.answer(NEXT, {}, 404);
  server.answer(ALL, []);
  fireEvent.click(tryAgain);
  await screen.findByText('No booked sessions');
  await screen.findByText('0 booked, in total 0 bookings');
});

it('cuts a feedback after 100 letters, shows the whole on request, and gives a video no duration', async () => {
  const [whole, long] = ['a'.repeat(100), 'b'.repeat(101)];
  startTestServer().answer(FEEDBACKS, [
    { ...lesson, feedbackText: whole },
    { ...lesson, id: 'l2', feedbackText: long },
    { ...lesson, id: 'l3', type: 'feedback', duration: 0 },
  ]);
  draw(<Feedbacks riderId="eva" />);
  await screen.findByText(whole);
  screen.getByText(`${'b'.repeat(100)}...`);
  expect(screen.getAllByText(/^Duration/)).toHaveLength(2);
  fireEvent.click(screen.getByRole('button', { name: 'More' }));
  await screen.findByText(long);
});

it('opens a video only on the web', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const videos = ['javascript:alert(1)', 'tel:0701234567', 'https://example.com/ride'];
  startTestServer().answer(
    FEEDBACKS,
    videos.map((video) => ({ ...lesson, id: video, video })),
  );
  draw(<Feedbacks riderId="eva" />);
  for (const video of videos) fireEvent.click(await screen.findByText(video));
  expect(open.mock.calls).toEqual([['https://example.com/ride']]);
});
