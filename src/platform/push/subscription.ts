import { type HostedSocket, openHostedSocket } from '../browser/hostedSocket';
import { note } from '../browser/journal';
import type { ReceivedPush } from './contract';

const DEVICE_ID = 'pushDeviceId';

type Request = { do: string; [field: string]: unknown };
type Notification = ReceivedPush & { id: string };
type Message = { registered?: { optedIn: boolean; tags: Record<string, string> }; notification?: Notification };

/** Random and kept in this browser: it is all that names the phone to the service. */
const deviceId = () => {
  const kept = localStorage.getItem(DEVICE_ID);
  if (kept) return kept;
  const made = crypto.randomUUID();
  localStorage.setItem(DEVICE_ID, made);
  return made;
};

/** This browser's subscription at the push service. What is asked of it without a connection is sent at the next one. */
export const createSubscription = (onNotification: (notification: Notification) => void) => {
  const listeners = new Set<(isOptedIn: boolean) => void>();
  let socket: HostedSocket | null = null;
  let isRegistered = false;
  let isOptedIn = false;
  let waiting: Request[] = [];
  let markKnown: () => void = () => undefined;
  const known = new Promise<void>((resolve) => {
    markKnown = resolve;
  });

  const setOptedIn = (next: boolean) => {
    if (next === isOptedIn) return;
    isOptedIn = next;
    for (const listener of [...listeners]) listener(next);
  };

  const request = (message: Request) => {
    note('push', message);
    if (!isRegistered || !socket?.send(message)) waiting = [...waiting, message];
  };

  const finishRegistration = (optedIn: boolean) => {
    isRegistered = true;
    const requests = waiting;
    waiting = [];
    const ownChoice = requests.findLast((message) => message.do === 'optIn' || message.do === 'optOut');
    for (const message of requests) socket?.send(message);
    setOptedIn(ownChoice ? ownChoice.do === 'optIn' : optedIn);
    markKnown();
  };

  return {
    start: () => {
      socket ??= openHostedSocket('push', {
        onOpen: () => {
          isRegistered = false;
          socket?.send({ do: 'register', deviceId: deviceId() });
        },
        onMessage: (message) => {
          const { registered, notification } = message as Message;
          if (registered) finishRegistration(registered.optedIn);
          if (notification) onNotification(notification);
        },
      });
    },
    isOptedIn: async () => {
      await known;
      return isOptedIn;
    },
    choose: (next: boolean) => {
      request({ do: next ? 'optIn' : 'optOut' });
      setOptedIn(next);
    },
    onChange: (listener: (isOptedIn: boolean) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    request,
  };
};
