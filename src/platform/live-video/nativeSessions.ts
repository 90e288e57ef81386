import { type EventSubscription, type TurboModule, TurboModuleRegistry } from 'react-native';

const LONGEST_GOODBYE_MS = 3000;

type Change = 'sessionConnected' | 'sessionReconnecting' | 'sessionReconnected' | 'sessionDisconnected';
type NativeEvent = `onSession${'Connected' | 'Reconnecting' | 'Reconnected' | 'Disconnected' | 'Error'}`;
type Sdk = TurboModule & Record<NativeEvent, (listener: (event?: { sessionId?: string }) => void) => EventSubscription>;

const listen = (name: NativeEvent, sessionId: string, listener: () => void) =>
  TurboModuleRegistry.getEnforcing<Sdk>('OpentokReactNative')[name]((event) => {
    if ((event?.sessionId ?? sessionId) === sessionId) listener();
  });

const goodbyes = new Map<string, Promise<void>>();

const awaitGoodbye = (sessionId: string) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      listening.remove();
      goodbyes.delete(sessionId);
      resolve();
    };
    const timer = setTimeout(end, LONGEST_GOODBYE_MS);
    const listening = listen('onSessionDisconnected', sessionId, end);
  });

/**
 * What the package's session component leaves undone. It never tells of a disconnection. And the native side knows a
 * session by its id alone, so the end of an old one would take a new one with it: the new one waits until it is free.
 */
export const nativeSessions = {
  /** Gives the operation that leaves. */
  enter(sessionId: string, { onFree, onChange }: { onFree(): void; onChange(change: Change): void }) {
    let state: 'waiting' | 'connecting' | 'connected' | 'over' = 'waiting';
    let subscriptions: EventSubscription[] = [];
    const end = () => {
      state = 'over';
      onChange('sessionDisconnected');
    };
    const begin = () => {
      if (state !== 'waiting') return;
      state = 'connecting';
      subscriptions = [
        listen('onSessionConnected', sessionId, () => {
          state = 'connected';
          onChange('sessionConnected');
        }),
        listen('onSessionReconnecting', sessionId, () => onChange('sessionReconnecting')),
        listen('onSessionReconnected', sessionId, () => onChange('sessionReconnected')),
        listen('onSessionDisconnected', sessionId, end),
        listen('onSessionError', sessionId, () => state === 'connecting' && end()),
      ];
      onFree();
    };
    const goodbye = goodbyes.get(sessionId);
    if (goodbye) goodbye.then(begin, end);
    else begin();

    return () => {
      for (const subscription of subscriptions) subscription.remove();
      if (state === 'connecting' || state === 'connected') goodbyes.set(sessionId, awaitGoodbye(sessionId));
      state = 'over';
    };
  },
};
