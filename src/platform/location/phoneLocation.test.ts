import type { TaskManagerTaskExecutor } from 'expo-task-manager';
import { sendSignal } from '../browser/signals';

const mockPhone = {
  isUpdating: true,
  isInFront: true,
  isLocationOn: true,
  task: undefined as TaskManagerTaskExecutor | undefined,
};

jest.mock('expo-task-manager', () => ({
  defineTask: (_: string, task: TaskManagerTaskExecutor) => (mockPhone.task = task),
}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  ActivityType: {},
  enableNetworkProviderAsync: async () => undefined,
  hasServicesEnabledAsync: async () => mockPhone.isLocationOn,
  hasStartedLocationUpdatesAsync: async () => mockPhone.isUpdating,
  startLocationUpdatesAsync: async () => {
    if (!mockPhone.isInFront) throw new Error('Not from the background');
    mockPhone.isUpdating = mockPhone.isLocationOn;
  },
  stopLocationUpdatesAsync: async () => (mockPhone.isUpdating = false),
}));

const { defineLocationTask, phoneLocation } = jest.requireActual<typeof import('.')>('./index.ts');
const notification = { title: '', text: '' };

const calm = () => new Promise((resolve) => setTimeout(resolve));
const deliver = (heading: number) =>
  mockPhone.task?.({
    data: { locations: [{ timestamp: 7, coords: { heading } }] },
    error: null,
    executionInfo: { eventId: '', taskName: '' },
  });

beforeAll(defineLocationTask);

test('the updates that a killed app left running are ended by the next start, or by a fix that comes after it', async () => {
  await calm();
  expect(mockPhone.isUpdating).toBe(false);
  mockPhone.isUpdating = true;
  await deliver(0);
  expect(mockPhone.isUpdating).toBe(false);
});

test('a start that the phone refused is made up for, and lasts until the last holder lets go', async () => {
  const listeners = { onPosition: jest.fn(), onError: jest.fn() };
  mockPhone.isInFront = false;
  const [first, second] = [phoneLocation.keepTracking(notification), phoneLocation.keepTracking(notification)];
  const stopWatching = phoneLocation.watch(listeners);
  await calm();
  expect(listeners.onError).toHaveBeenCalled();

  mockPhone.isInFront = true;
  sendSignal('appState', 'active');
  first();
  await calm();
  expect(mockPhone.isUpdating).toBe(true);
  for (const heading of [-1, 0, 90]) await deliver(heading);
  stopWatching();
  await deliver(180);
  expect(listeners.onPosition.mock.calls.map(([fix]) => fix)).toEqual(
    [null, null, 90].map((heading) => ({ timestamp: 7, coords: { heading } })),
  );

  second();
  await calm();
  expect(mockPhone.isUpdating).toBe(false);
});

test('a ride that began with location switched off takes it up as soon as it is on', async () => {
  jest.useFakeTimers();
  mockPhone.isLocationOn = false;
  const letGo = phoneLocation.keepTracking(notification);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(mockPhone.isUpdating).toBe(false);
  mockPhone.isLocationOn = true;
  await jest.advanceTimersByTimeAsync(3000);
  expect(mockPhone.isUpdating).toBe(true);
  letGo();
  await jest.advanceTimersByTimeAsync(10_000);
  expect([mockPhone.isUpdating, jest.getTimerCount()]).toEqual([false, 0]);
  jest.useRealTimers();
});
