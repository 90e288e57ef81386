import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { Booking } from '../../database/bookings/records';
import { byDate, isLesson, isOpen, stands } from '../../database/bookings/status';
import type { Account } from '../../database/people/records';
import { refuse } from '../../http/refusal';
import { momentIn, signedIn } from '../../http/request';
import { maybe, oneOf } from '../../http/schemas';
import type { Services } from '../../services';
import { bookableHorseId, bookingsOf, counterpartIn, ownBooking } from './access';
import { notify } from './notices';

const outcomes = { accept: 'accepted', decline: 'declined', cancel: 'cancelled' } as const;

const Operation = Type.Object({ operation: oneOf('accept', 'decline', 'cancel') });

const Answer = Type.Object({
  activitiesIds: Type.Array(Type.String(), { minItems: 1 }),
  acceptMessage: maybe(Type.String()),
  declineMessage: maybe(Type.String()),
  cancelMessage: maybe(Type.String()),
  horseId: maybe(Type.String()),
  location: maybe(Type.String()),
  silenceNotifications: maybe(Type.Boolean()),
});

/** A trainer takes back a rider's request by declining it, also when it is accepted or over. */
function may({ type: role }: Account, operation: keyof typeof outcomes, booking: Booking): boolean {
  const isAsked = booking.isReversedBooking === (role === 'Rider');
  const awaitsAnswer = isAsked && booking.status === 'pending';
  if (operation === 'accept') return awaitsAnswer;
  if (role === 'Trainer') return stands(booking) && isAsked === (operation === 'decline');
  return operation === 'decline' ? awaitsAnswer : isLesson(booking) && isOpen(booking) && !awaitsAnswer;
}

/** An empty one leaves what was written before. */
export function leaveMessage(booking: Booking, author: Account, message: string | null | undefined): void {
  if (message) booking[author.type === 'Trainer' ? 'trainerMessage' : 'riderMessage'] = message;
}

/** Accepting, declining and cancelling: one booking or many, all or none. */
export const answers =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;

    app.get(
      '/activities/bulk/:operation',
      { schema: { params: Operation, querystring: Type.Object({ otherUserId: Type.String(), since: Type.String() }) } },
      async (request) => {
        const account = signedIn(request);
        const since = momentIn(request.query.since);
        const found = bookingsOf(database, account)
          .filter((booking) => counterpartIn(booking, account) === request.query.otherUserId && booking.date >= since)
          .filter((booking) => isOpen(booking) && may(account, request.params.operation, booking));
        return { activities: found.sort(byDate).map(({ id }) => ({ id })) };
      },
    );

    app.post('/activities/bulk/:operation', { schema: { params: Operation, body: Answer } }, async (request) => {
      const account = signedIn(request);
      const { operation } = request.params;
      const { activitiesIds, location, silenceNotifications } = request.body;
      const bookings = activitiesIds.map((id) => ownBooking(database, account, { id }));
      if (!bookings.every((booking) => may(account, operation, booking))) throw refuse(400, 'OPERATION_NOT_ALLOWED');
      const horseId = bookableHorseId(database, request.body.horseId, account);

      for (const booking of bookings) {
        booking.status = outcomes[operation];
        if (operation === 'accept') booking.isOneSided = false;
        booking.horseId = horseId ?? booking.horseId;
        booking.location = location || booking.location;
        leaveMessage(booking, account, request.body[`${operation}Message`]);
      }
      if (!silenceNotifications) notify(services, account, outcomes[operation], bookings);
      return {};
    });
  };
