import { hostedAddress } from './hostedAddress';

const FIRST_WAIT = 500;
const LONGEST_WAIT = 10_000;

type Events = {
  onOpen(): void;
  onMessage(message: unknown): void;
};

export type HostedSocket = {
  /** False when there is no connection right now; `onOpen` tells when to send again. */
  send(message: object): boolean;
  close(): void;
};

/** A live channel to a hosted service that comes back by itself until it is closed. */
export const openHostedSocket = (path: string, { onOpen, onMessage }: Events): HostedSocket => {
  const address = hostedAddress(path).replace(/^http/, 'ws');
  let socket: WebSocket;
  let wait = FIRST_WAIT;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isClosed = false;

  const connect = () => {
    clearTimeout(timer);
    const current = new WebSocket(address);
    socket = current;
    current.addEventListener('open', () => {
      if (socket !== current || isClosed) return;
      wait = FIRST_WAIT;
      onOpen();
    });
    current.addEventListener('message', (event) => {
      if (socket === current && !isClosed) onMessage(JSON.parse(String(event.data)));
    });
    // A failed connection reports "close" too.
    current.addEventListener('close', () => {
      if (socket !== current || isClosed) return;
      timer = setTimeout(connect, wait);
      wait = Math.min(wait * 2, LONGEST_WAIT);
    });
  };

  const connectNow = () => {
    if (socket.readyState === WebSocket.CLOSED) connect();
  };

  connect();
  window.addEventListener('online', connectNow);

  return {
    send: (message) => {
      if (socket.readyState !== WebSocket.OPEN) return false;
      socket.send(JSON.stringify(message));
      return true;
    },
    close: () => {
      isClosed = true;
      clearTimeout(timer);
      window.removeEventListener('online', connectNow);
      socket.close();
    },
  };
};
