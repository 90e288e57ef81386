import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { randomToken } from '../../database/passwords';
import { checkRideEntry, checkRideRole, rideOf } from '../../database/rides/access';
import { invitationsOf } from '../../database/rides/invitations';
import { ActorType } from '../../database/rides/records';
import { photoAltSizes } from '../../database/views';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { originOf, signedIn } from '../../http/request';
import type { Services } from '../../services';
import { hubPath } from './hubRoutes';

const params = Type.Object({ eventId: Type.String() });
const path = '/trainingDiary/event/:eventId/ride';

export const rides =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const watched = (request: FastifyRequest, eventId: string) => {
      const horse = checkRideRole(database, eventId, signedIn(request), 'subscriber');
      const ride = rideOf(database, eventId);
      if (!ride) throw refuse(404, 'RIDE_DOES_NOT_EXIST');
      return { horse, ride };
    };

    const querystring = Type.Object({ actorType: ActorType });
    app.get(`${path}/connect`, { schema: { params, querystring } }, async (request) => {
      const { eventId } = request.params;
      const { actorType } = request.query;
      checkRideEntry(database, eventId, signedIn(request), actorType);
      return { hubUrl: `http://${request.host}${hubPath(eventId, actorType)}` };
    });

    app.get(`${path}/details`, { schema: { params } }, async (request) => {
      const { horse, ride } = watched(request, request.params.eventId);
      const { startedDate, syncDate, completedDate } = ride;
      const { name = '', photo = null } = database.account(ride.publisherId) ?? {};
      const publisher = { name, photo: photoAltSizes(photo, readerOf(request)) };
      return { startedDate, syncDate, completedDate, publisher, horse: { name: horse.name } };
    });

    app.get(`${path}/route`, { schema: { params } }, async (request) => ({
      route: watched(request, request.params.eventId).ride.route,
    }));

    app.get('/trainingDiary/event/ride/invitations', async (request) => ({
      invitations: invitationsOf(database, signedIn(request)),
    }));

    app.delete(`${path}/invitations`, { schema: { params } }, async (request) => {
      const { ride } = watched(request, request.params.eventId);
      ride.dismissedBy = [...new Set(ride.dismissedBy).add(signedIn(request).id)];
      return {};
    });

    app.post(`${path}/share`, { schema: { params } }, async (request) => {
      const { eventId } = request.params;
      checkRideRole(database, eventId, signedIn(request), 'publisher');
      const links = database.records.rideShareLinks;
      const link = links.find((made) => made.eventId === eventId) ?? { eventId, token: randomToken() };
      if (!links.includes(link)) links.push(link);
      return { shareUrl: `${originOf(request)}/hosted/rides/${link.token}` };
    });
  };
