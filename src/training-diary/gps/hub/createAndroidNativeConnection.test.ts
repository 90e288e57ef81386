/*
 * Plays the native module for the Android connection. `open` stubs its operations so that they do
 * nothing and keeps the listeners which the connection adds; `emit` then calls one of them, as the
 * platform would. Nothing happens by itself: a start, a call or a reconnection goes on when the
 * test emits the matching event.
 */
import { AppGpsModule, type GpsModuleEvents } from '@/platform/gps-module';
import { createAndroidNativeConnection } from './createAndroidNativeConnection';

jest.mock('@/platform/hub', () => ({}));

const listeners = new Map<string, (payload: never) => void>();
const emit = <Name extends keyof GpsModuleEvents>(name: Name, payload: GpsModuleEvents[Name]) =>
  listeners.get(name)?.(payload as never);

const open = () => {
  jest.resetAllMocks();
  for (const operation of [
    'startForegroundService',
    'invokeMethod',
    'reconnect',
    'stopForegroundService',
    'setTimeout',
  ] as const) {
    jest.spyOn(AppGpsModule, operation).mockReturnValue();
  }
  jest.spyOn(AppGpsModule, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener);
    return () => listeners.delete(name);
  });
  const onDisconnected = jest.fn();
  const connection = createAndroidNativeConnection({
    hubUrl: 'hub',
    accessTokenFactory: () => 'token',
    onConnected: jest.fn(),
    onDisconnected,
    retryPolicy: { nextRetryDelayInMilliseconds: () => 0 },
  });
  connection.on('users', jest.fn());
  return { connection, onDisconnected, started: connection.start() };
};

/**
 * Lets the timer set last run out. The fallback of 0 matches no timer, as ids begin at 1.
 */
const elapse = () => emit('setTimeoutElapsed', { id: jest.mocked(AppGpsModule.setTimeout).mock.lastCall?.[0] ?? 0 });

test('calls are refused until the service has connected, and aborted by a stop', async () => {
  const { connection, started } = open();
  expect(AppGpsModule.startForegroundService).toHaveBeenCalledWith(
    expect.objectContaining({ subscribeToMethods: ['users'], notificationTitle: 'GPS location tracking' }),
  );
  await expect(connection.invoke('completed')).rejects.toThrow(
    "Expected connection state to be 'opened' but it's actually 'opening'.",
  );
  emit('connected', { connectionId: 'a' });
  await started;

  const call = connection.invoke('completed', {});
  expect(AppGpsModule.invokeMethod).toHaveBeenCalledWith({ method: 'completed', args: '[{}]', invocationId: 1001 });
  // No call has the id 7, so this result is passed over and call 1001 is still pending when the
  // stop aborts it.
  emit('invocationResult', { invocationId: 7 });
  const stopped = connection.stop();
  await expect(call).rejects.toThrow('The connection has been closed, aborting this call.');
  // Awaiting the aborted call has also let `stop` get as far as its pending close. Without that
  // turn this event would count as a loss and start a reconnection.
  emit('disconnected', { error: 'Stuck' });
  await expect(stopped).rejects.toThrow('Stuck');
  expect(listeners.size).toBe(0);
});

test('a series of losses is told once, and a stop waits for the attempt under way', async () => {
  const { connection, onDisconnected } = open();
  emit('connected', { connectionId: 'a' });
  for (const error of ['Lost', 'Still away']) {
    emit('disconnected', { error });
    elapse();
  }
  expect(onDisconnected.mock.calls).toEqual([[new Error('Lost')]]);

  const stopped = connection.stop();
  await Promise.resolve();
  expect(AppGpsModule.stopForegroundService).not.toHaveBeenCalled();
  // This failed attempt frees the stop but also sets a third timer. The stop removes the
  // listeners, so the `elapse` below reaches nobody and the count of reconnects stays at two.
  emit('disconnected', { error: 'Still away' });
  await stopped;
  elapse();
  expect(AppGpsModule.stopForegroundService).toHaveBeenCalledTimes(1);
  expect(AppGpsModule.reconnect).toHaveBeenCalledTimes(2);
});
