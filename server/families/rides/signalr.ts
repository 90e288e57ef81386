import { Type } from '@sinclair/typebox';
import type { WebSocket } from 'ws';
import { readRequest } from '../../hosted/protocol';
import { Refusal } from '../../http/refusal';

const recordEnd = '\x1e';
const [invocation, completion, ping, close] = [1, 3, 6, 7];

/** The client gives up after 30 seconds of silence. */
const pingEveryMs = 15_000;

const Handshake = Type.Object({ protocol: Type.Literal('json'), version: Type.Integer() });
const Message = Type.Object({
  type: Type.Integer(),
  invocationId: Type.Optional(Type.String()),
  target: Type.Optional(Type.String()),
  arguments: Type.Optional(Type.Array(Type.Unknown())),
});

export const negotiation = (connectionId: string) => ({
  negotiateVersion: 1,
  connectionId,
  connectionToken: connectionId,
  availableTransports: [{ transport: 'WebSockets', transferFormats: ['Text'] }],
});

const write = (socket: WebSocket, record: object) => socket.send(JSON.stringify(record) + recordEnd);

export const callClient = (socket: WebSocket, target: string, argument: object) =>
  write(socket, { type: invocation, target, arguments: [argument] });

interface Hub {
  onJoin(): void;
  /** A refusal that it throws fails the client's call. */
  onCall(target: string, argument: unknown): void;
  onLeave(): void;
}

/** Speaks SignalR's JSON protocol on a socket. */
export function serveHub(socket: WebSocket, hub: Hub): void {
  let hasJoined = false;
  let hasAnswered = true;

  // A phone in a tunnel says no goodbye.
  const pinging = setInterval(() => {
    if (!hasAnswered) return socket.terminate();
    hasAnswered = false;
    socket.ping();
    if (hasJoined) write(socket, { type: ping });
  }, pingEveryMs);
  socket.on('pong', () => {
    hasAnswered = true;
  });

  const outcomeOf = (target: string, argument: unknown) => {
    try {
      hub.onCall(target, argument);
      return {};
    } catch (error) {
      if (error instanceof Refusal) return { error: error.message };
      throw error;
    }
  };

  const read = (record: string) => {
    if (!hasJoined) {
      if (!readRequest(Handshake, record)) return socket.close(1002, 'Only the JSON protocol is spoken here');
      hasJoined = true;
      write(socket, {});
      return hub.onJoin();
    }
    const message = readRequest(Message, record);
    if (!message) return socket.close(1002, 'Not a message of this protocol');
    if (message.type === close) return socket.close(1000);
    if (message.type !== invocation) return;
    const { invocationId, target = '', arguments: [argument] = [] } = message;
    const outcome = outcomeOf(target, argument);
    if (invocationId) write(socket, { type: completion, invocationId, ...outcome });
  };

  socket.on('message', (data) => {
    for (const record of data.toString().split(recordEnd).slice(0, -1)) read(record);
  });
  socket.on('close', () => {
    clearInterval(pinging);
    if (hasJoined) hub.onLeave();
  });
}
