import { hostedAddress } from '../../browser/hostedAddress';
import type { LiveConnection, LiveStream, SessionEventHandlers } from '../contract';

const REFUSED = 1008;
const RECONNECT_TRIES = 3;
const RECONNECT_PAUSE_MS = 1000;

export type RoomStream = LiveStream & { connectionId: string };

/** `server/hosted/README.md` tells the conversation. */
type Told =
  | { event: 'joined'; connectionId: string }
  | { event: 'connectionCreated' | 'connectionDestroyed'; connection: LiveConnection }
  | { event: 'streamCreated' | 'streamChanged' | 'streamDestroyed'; stream: RoomStream }
  | { event: 'offer' | 'answer'; from: string; subscriptionId: string; sdp: string }
  | { event: 'unsubscribe'; from: string; subscriptionId: string };

type RoomState = { ownId: string | null; streams: RoomStream[] };

/** The meeting point of one session: who is there and what they publish. Sound and picture go from peer to peer. */
export class Room {
  state: RoomState = { ownId: null, streams: [] };
  private socket?: WebSocket;
  private timer?: ReturnType<typeof setTimeout>;
  private hasJoined = false;
  private triesLeft = 0;
  private readonly others = new Map<string, LiveConnection>();
  private readonly listeners = new Set<(told?: Told) => void>();

  constructor(
    private readonly ticket: { sessionId: string; token: string },
    private readonly handlers: () => SessionEventHandlers,
  ) {}

  open() {
    const socket = new WebSocket(hostedAddress('live').replace(/^http/, 'ws'));
    this.socket = socket;
    socket.onopen = () => this.send({ do: 'join', ...this.ticket });
    socket.onmessage = ({ data }) => this.hear(JSON.parse(String(data)));
    socket.onclose = ({ code }) => this.lose(code === REFUSED);
    window.addEventListener('offline', this.loseNetwork);
  }

  close() {
    clearTimeout(this.timer);
    window.removeEventListener('offline', this.loseNetwork);
    if (!this.socket) return;
    Object.assign(this.socket, { onopen: null, onmessage: null, onclose: null }).close();
    this.socket = undefined;
  }

  send(message: object) {
    if (this.socket?.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify(message));
  }

  /** Hears every message and every change of `state`. Gives the operation that ends the listening. */
  readonly listen = (listener: (told?: Told) => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private readonly loseNetwork = () => this.lose(false);

  private lose(isRefused: boolean) {
    const wasIn = this.state.ownId !== null;
    this.close();
    for (const connection of this.others.values()) this.handlers().connectionDestroyed?.(connection);
    this.others.clear();
    this.state = { ownId: null, streams: [] };
    for (const listener of this.listeners) listener();

    if (isRefused || this.triesLeft === 0) return this.handlers().sessionDisconnected?.();
    if (wasIn) this.handlers().sessionReconnecting?.();
    this.triesLeft -= 1;
    this.timer = setTimeout(() => this.open(), RECONNECT_PAUSE_MS);
  }

  private hear(told: Told) {
    const handlers = this.handlers();
    const { ownId, streams } = this.state;
    switch (told.event) {
      case 'joined':
        this.state = { ownId: told.connectionId, streams };
        this.triesLeft = RECONNECT_TRIES;
        handlers[this.hasJoined ? 'sessionReconnected' : 'sessionConnected']?.();
        this.hasJoined = true;
        break;
      case 'connectionCreated':
        this.others.set(told.connection.connectionId, told.connection);
        handlers.connectionCreated?.(told.connection);
        break;
      case 'connectionDestroyed':
        this.others.delete(told.connection.connectionId);
        handlers.connectionDestroyed?.(told.connection);
        break;
      case 'streamCreated':
        this.state = { ownId, streams: [...streams, told.stream] };
        if (told.stream.connectionId !== ownId) handlers.streamCreated?.(told.stream);
        break;
      case 'streamDestroyed':
        this.state = { ownId, streams: streams.filter(({ streamId }) => streamId !== told.stream.streamId) };
        break;
    }
    for (const listener of this.listeners) listener(told);
  }
}
