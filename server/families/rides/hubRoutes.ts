import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { checkRideEntry, sharedEventId } from '../../database/rides/access';
import { ActorType } from '../../database/rides/records';
import { refuse } from '../../http/refusal';
import { anonymous, originOf } from '../../http/request';
import type { Services } from '../../services';
import { negotiation } from './signalr';

const params = Type.Object({ eventId: Type.String(), actorType: ActorType });
const querystring = Type.Partial(Type.Object({ id: Type.String(), access_token: Type.String(), share: Type.String() }));

type HubRequest = FastifyRequest<{ Params: Static<typeof params>; Querystring: Static<typeof querystring> }>;

export const hubPath = (eventId: string, actorType: string) => `/hubs/rides/${eventId}/${actorType}`;

/** They look at the token themselves: a browser's socket can carry it only in its address. */
export const hubRoutes =
  ({ database, signIns, rideHubs }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const admit = async (request: HubRequest) => {
      const { eventId, actorType } = request.params;
      const { share, access_token: inAddress = '' } = request.query;
      if (share && actorType === 'subscriber' && sharedEventId(database, share) === eventId) return;
      const [, token = inAddress] = /^Bearer (.+)$/.exec(request.headers.authorization ?? '') ?? [];
      const session = signIns.sessionOf(token);
      const account = session && database.account(session.accountId);
      if (!account) throw refuse(401, 'UNAUTHORIZED');
      checkRideEntry(database, eventId, account, actorType);
      request.account = account;
    };

    const path = hubPath(':eventId', ':actorType');
    const options = { ...anonymous, schema: { params, querystring }, preHandler: admit };

    app.post(`${path}/negotiate`, options, async () => negotiation(randomUUID()));

    app.get(path, { ...options, websocket: true }, (socket, request) =>
      rideHubs.serve(socket, {
        ...request.params,
        connectionId: request.query.id ?? randomUUID(),
        account: request.account,
        origin: originOf(request),
      }),
    );
  };
