import { randomUUID } from 'node:crypto';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyPluginAsync } from 'fastify';
import type { WebSocket } from 'ws';
import type { Services } from '../../services';
import { readRequest } from '../protocol';

export const liveTokenPurpose = 'live-video';

const refused = 1008;
const addressed = { to: Type.String(), subscriptionId: Type.String() };

const RoomRequest = Type.Union([
  Type.Object({ do: Type.Literal('join'), sessionId: Type.String(), token: Type.String() }),
  Type.Object({
    do: Type.Literal('publish'),
    name: Type.String(),
    width: Type.Number(),
    height: Type.Number(),
    hasVideo: Type.Boolean(),
  }),
  Type.Object({ do: Type.Literal('switchVideo'), hasVideo: Type.Boolean() }),
  Type.Object({ do: Type.Literal('unpublish') }),
  Type.Object({ do: Type.Union([Type.Literal('offer'), Type.Literal('answer')]), ...addressed, sdp: Type.String() }),
  Type.Object({ do: Type.Literal('unsubscribe'), ...addressed }),
]);
type RoomRequest = Static<typeof RoomRequest>;

interface Member {
  sessionId: string;
  connection: { connectionId: string; data: string };
  stream?: { streamId: string; connectionId: string; name: string; width: number; height: number; hasVideo: boolean };
  send(message: object): void;
}

/** One room per session id. It introduces the participants to each other; no sound or picture passes here. */
export const liveRooms =
  ({ signedTokens }: Services): FastifyPluginAsync =>
  async (app) => {
    const members = new Set<Member>();
    const roomOf = ({ sessionId }: Member) => [...members].filter((member) => member.sessionId === sessionId);
    const tellRoom = (member: Member, message: object) => {
      for (const other of roomOf(member)) other.send(message);
    };

    const join = (socket: WebSocket, sessionId: string, token: string): Member | undefined => {
      const content = signedTokens.read(liveTokenPurpose, token);
      if (content?.sessionId !== sessionId) return undefined;
      const connection = { connectionId: randomUUID(), data: String(content.data) };
      const member: Member = { sessionId, connection, send: (message) => socket.send(JSON.stringify(message)) };
      member.send({ event: 'joined', connectionId: connection.connectionId });
      for (const other of roomOf(member)) {
        other.send({ event: 'connectionCreated', connection });
        member.send({ event: 'connectionCreated', connection: other.connection });
        if (other.stream) member.send({ event: 'streamCreated', stream: other.stream });
      }
      members.add(member);
      return member;
    };

    const unpublish = (member: Member) => {
      if (member.stream) tellRoom(member, { event: 'streamDestroyed', stream: member.stream });
      member.stream = undefined;
    };

    const run = (member: Member, request: Exclude<RoomRequest, { do: 'join' }>) => {
      const { connectionId } = member.connection;
      switch (request.do) {
        case 'publish': {
          const { name, width, height, hasVideo } = request;
          unpublish(member);
          member.stream = { streamId: randomUUID(), connectionId, name, width, height, hasVideo };
          return tellRoom(member, { event: 'streamCreated', stream: member.stream });
        }
        case 'switchVideo':
          if (!member.stream) return;
          member.stream.hasVideo = request.hasVideo;
          return tellRoom(member, { event: 'streamChanged', stream: member.stream });
        case 'unpublish':
          return unpublish(member);
        default: {
          const { do: event, to, ...content } = request;
          const receiver = roomOf(member).find(({ connection }) => connection.connectionId === to);
          receiver?.send({ ...content, event, from: connectionId });
        }
      }
    };

    app.get('/hosted/live', { websocket: true }, (socket) => {
      let member: Member | undefined;
      socket.on('message', (message) => {
        const request = readRequest(RoomRequest, message.toString());
        if (request && request.do !== 'join' && member) return run(member, request);
        if (request?.do === 'join' && !member) {
          member = join(socket, request.sessionId, request.token);
          if (member) return;
        }
        socket.close(refused, 'Not allowed in this session');
      });
      socket.on('close', () => {
        if (!member) return;
        members.delete(member);
        unpublish(member);
        tellRoom(member, { event: 'connectionDestroyed', connection: member.connection });
      });
    });
  };
