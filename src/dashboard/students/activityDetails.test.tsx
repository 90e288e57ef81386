import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { BookingService } from '@/activity/BookingService';
import { drawScreen } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import { sendSignal } from '@/platform/browser/signals';
import { invalidateActivities, loadActivityDetails } from '@/state/activities';
import { createStore } from '@/state/store';
import ActivityDetails from './ActivityDetails';

const mockListeners = new Map<string, () => void>();
const mockNavigation = {
  isFocused: jest.fn(),
  goBack: jest.fn(),
  addListener: (event: string, listener: () => void) => {
    mockListeners.set(event, listener);
    return () => mockListeners.delete(event);
  },
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
}));

const pathOf = (id: string) => `GET /activities/training/${id}?loadInvoiceInformation=true`;
const lesson = (id: string, riderName: string) => ({
  id,
  riderName,
  type: 'training',
  status: 'accepted',
  date: '2041-06-12T09:30:00Z',
  duration: 45,
});

const open = (store = createStore()) => {
  mockNavigation.isFocused.mockReturnValue(true);
  mockNavigation.goBack.mockClear();
  const afterDecline = jest.fn();
  const props: object = { navigation: mockNavigation, route: { params: { type: 'training', id: 'a', afterDecline } } };
  drawScreen(<ActivityDetails {...(props as ComponentProps<typeof ActivityDetails>)} />, store);
  return afterDecline;
};

it('offers a failed load again, and never shows the activity that was opened before', async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer(pathOf('b'), lesson('b', 'Lisa'));
  await store.dispatch(loadActivityDetails('training', 'b'));
  server.answer(pathOf('a'), {}, 500);
  open(store);
  expect(screen.queryByText('Lisa')).toBeNull();

  const tryAgain = await screen.findByText('Try again');
  expect(screen.queryByText('Lisa')).toBeNull();
  server.answer(pathOf('a'), lesson('a', 'Anna'));
  fireEvent.click(tryAgain);
  await screen.findByText('Anna');
});

it('closes after an operation only while it is in front, and else loads again on return', async () => {
  const server = startTestServer();
  const listening = jest.spyOn(BookingService, 'addOperationCompleteListener');
  const completeOperation = () => act(() => listening.mock.lastCall?.[0]());
  server.answer(pathOf('a'), lesson('a', 'Anna'));
  const afterDecline = open();
  await screen.findByText('Anna');

  mockNavigation.isFocused.mockReturnValue(false);
  completeOperation();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  expect(afterDecline).not.toHaveBeenCalled();

  server.answer(pathOf('a'), { ...lesson('a', 'Anna'), status: 'cancelled' });
  mockNavigation.isFocused.mockReturnValue(true);
  act(() => mockListeners.get('focus')?.());
  await screen.findByText('Cancelled');

  afterDecline.mockClear();
  completeOperation();
  expect(afterDecline).toHaveBeenCalledTimes(1);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

it('tells the trainer who takes out the phone again what has become of the booking', async () => {
  const server = startTestServer();
  server.answer(pathOf('a'), lesson('a', 'Anna'));
  open();
  await screen.findByText('Anna');
  const comeBack = () =>
    act(async () => {
      sendSignal('appState', 'background');
      sendSignal('appState', 'active');
    });
  server.answer(pathOf('a'), { ...lesson('a', 'Anna'), status: 'cancelled' });
  await comeBack();
  await screen.findByText('Cancelled');
  server.answer(pathOf('a'), {}, 404);
  await comeBack();
  await screen.findByText('This activity has been deleted.');
});

it('shows a change that was saved only after the return from its form', async () => {
  const server = startTestServer();
  const store = createStore();
  server.answer(pathOf('a'), lesson('a', 'Anna'));
  open(store);
  await screen.findByText('45 min');
  server.answer(pathOf('a'), { ...lesson('a', 'Anna'), duration: 60 });
  act(() => {
    store.dispatch(invalidateActivities());
  });
  await screen.findByText('60 min');
});

it('says that the booking was removed, and lets the list that led here load again', async () => {
  const server = startTestServer();
  server.answer(pathOf('a'), {}, 404);
  const afterDecline = open();
  await screen.findByText('This activity has been deleted.');
  expect(screen.queryByText('Try again')).toBeNull();
  expect(afterDecline).toHaveBeenCalledTimes(1);
});
