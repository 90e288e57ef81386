import { act, render, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { Publisher, Session } from '@/platform/live-video';

const sdk = NativeModules.OpentokReactNative;
const listeners = new Set<{ name: string; listener(event: object): void }>();
for (const name of ['onSessionConnected', 'onSessionDisconnected', 'onSessionError']) {
  sdk[name] = (listener: (event: object) => void) => {
    const entry = { name, listener };
    listeners.add(entry);
    return { remove: () => listeners.delete(entry) };
  };
}
const emit = (event: string, sessionId: string) =>
  act(async () => {
    for (const { name, listener } of [...listeners]) if (name === event) listener({ sessionId });
  });

const sessionDisconnected = jest.fn();
beforeEach(() => jest.clearAllMocks());

const lesson = (sessionId: string, restarts: number) => (
  <Session key={restarts} apiKey="key" sessionId={sessionId} token="token" eventHandlers={{ sessionDisconnected }}>
    <Publisher properties={{ name: 'filmerStream' }} />
  </Session>
);

it('connects a restarted session when the old one has ended, publishes once, and tells of its own end alone', async () => {
  const { rerender } = render(lesson('lesson', 0));
  await emit('onSessionConnected', 'lesson');
  await waitFor(() => expect(sdk.publish).toHaveBeenCalledTimes(1), { timeout: 30_000 });

  rerender(lesson('lesson', 1));
  expect([sdk.connect.mock.calls.length, sdk.disconnect.mock.calls.length]).toEqual([1, 1]);
  await emit('onSessionDisconnected', 'lesson');
  expect(sdk.connect).toHaveBeenCalledTimes(2);
  await emit('onSessionConnected', 'lesson');
  await waitFor(() => expect(sdk.publish).toHaveBeenCalledTimes(2), { timeout: 30_000 });

  await emit('onSessionDisconnected', 'another');
  expect(sessionDisconnected).not.toHaveBeenCalled();
  await emit('onSessionDisconnected', 'lesson');
  expect(sessionDisconnected).toHaveBeenCalledTimes(1);
});

it('tells of a failed first try as a disconnection, and may try again at once', async () => {
  const { rerender } = render(lesson('test', 0));
  await emit('onSessionError', 'test');
  expect(sessionDisconnected).toHaveBeenCalledTimes(1);
  rerender(lesson('test', 1));
  expect(sdk.connect).toHaveBeenCalledTimes(2);
});
