import { isDeepStrictEqual } from 'node:util';
import { Type } from '@sinclair/typebox';
import { Value } from '@sinclair/typebox/value';
import type { WebSocket } from 'ws';
import type { Database } from '../../database/database';
import type { Account } from '../../database/people/records';
import { checkRideRole, rideOf } from '../../database/rides/access';
import { invitedTo } from '../../database/rides/invitations';
import { type ActorType, type Ride, RidePoint } from '../../database/rides/records';
import { minute } from '../../database/time';
import { photoAltSizes } from '../../database/views';
import type { Push } from '../../hosted/push';
import { refuse } from '../../http/refusal';
import { callClient, serveHub } from './signalr';

const Batch = Type.Object({ points: Type.Array(RidePoint) });

interface Visitor {
  eventId: string;
  connectionId: string;
  actorType: ActorType;
  /** None for whoever came by the shared link. */
  account: Account | null;
  origin: string;
}

/** A phone that got no answer to a batch sends it again, in front of its newer points. */
function withoutRepeated(route: RidePoint[], points: RidePoint[]): RidePoint[] {
  const known = points.findIndex((point) => isDeepStrictEqual(point, route.at(-1))) + 1;
  return known > 0 && isDeepStrictEqual(route.slice(-known), points.slice(0, known)) ? points.slice(known) : points;
}

/** Who is connected to which ride, and what they say to each other. */
export class RideHubs {
  private readonly visitors = new Map<WebSocket, Visitor>();

  constructor(
    private readonly database: Database,
    private readonly push: Push,
  ) {}

  serve(socket: WebSocket, visitor: Visitor): void {
    serveHub(socket, {
      onJoin: () => {
        this.visitors.set(socket, visitor);
        if (visitor.actorType === 'publisher' && visitor.account) this.begin(visitor.eventId, visitor.account);
        this.tellUsers(visitor.eventId);
      },
      onCall: (target, argument) => {
        const ride = this.ownRide(visitor);
        if (target === 'savePoints') this.savePoints(ride, argument, visitor);
        // Also by a rider from whom the horse was taken on the way.
        else if (target === 'completed') this.complete(ride);
        else throw refuse(404, 'UNKNOWN_METHOD');
        this.database.changed();
      },
      onLeave: () => {
        this.visitors.delete(socket);
        this.tellUsers(visitor.eventId);
      },
    });
  }

  /** As a lost network does. */
  cutConnections(): void {
    for (const socket of this.visitors.keys()) socket.terminate();
  }

  private begin(eventId: string, { id: publisherId, name }: Account): void {
    if (rideOf(this.database, eventId)) return;
    const now = new Date().toISOString();
    const ride = { eventId, publisherId, startedDate: now, syncDate: now, completedDate: null, route: [] };
    this.database.records.rides.push(ride);
    this.database.changed();
    for (const person of invitedTo(this.database, ride)) {
      const words = {
        en: { title: `${name} is out riding`, body: 'Follow the ride live.' },
        sv: { title: `${name} är ute och rider`, body: 'Följ ritten live.' },
      };
      this.push.sendToUser(person, { ...words[person.language], additionalData: { gpsInviteEventId: eventId } });
    }
  }

  private ownRide({ eventId, actorType, account }: Visitor): Ride {
    const ride = rideOf(this.database, eventId);
    if (!ride || !account || actorType !== 'publisher') throw refuse(403, 'PUBLISHER_ONLY');
    if (ride.publisherId !== account.id) throw refuse(403, 'NOT_YOUR_RIDE');
    return ride;
  }

  private savePoints(ride: Ride, batch: unknown, { account, actorType }: Visitor): void {
    if (account) checkRideRole(this.database, ride.eventId, account, actorType);
    if (!Value.Check(Batch, batch)) throw refuse(400, 'INVALID_POINTS');
    if (ride.completedDate) throw refuse(409, 'RIDE_IS_COMPLETED');
    const points = withoutRepeated(ride.route, batch.points);
    ride.route = ride.route.concat(points);
    ride.syncDate = new Date().toISOString();
    this.tellSubscribers(ride.eventId, 'watchPoints', { points });
  }

  private complete(ride: Ride): void {
    if (ride.completedDate) return;
    ride.completedDate = new Date().toISOString();
    const event = this.database.records.horseEvents.find(({ id }) => id === ride.eventId);
    // Until the last point: a killed app completes its ride much later.
    const minutes = Math.ceil((Date.parse(ride.syncDate) - Date.parse(ride.startedDate)) / minute);
    if (event && minutes > 0) event.duration = minutes;
    this.tellSubscribers(ride.eventId, 'completed', {});
  }

  private visitorsOf(eventId: string) {
    return [...this.visitors].filter(([, visitor]) => visitor.eventId === eventId);
  }

  private tellSubscribers(eventId: string, target: string, argument: object): void {
    for (const [socket, { actorType, account }] of this.visitorsOf(eventId)) {
      if (actorType !== 'subscriber') continue;
      if (this.maySee(eventId, account)) callClient(socket, target, argument);
      else socket.close(1008, 'No longer allowed');
    }
  }

  /** The horse may have been taken from a person while they watch. */
  private maySee(eventId: string, account: Account | null): boolean {
    try {
      if (account) checkRideRole(this.database, eventId, account, 'subscriber');
      return true;
    } catch {
      return false;
    }
  }

  private tellUsers(eventId: string): void {
    const present = this.visitorsOf(eventId);
    for (const [socket, reader] of present) {
      const users = present.map(([, { connectionId, actorType, account }]) => ({
        connectionId,
        actorType,
        id: account?.id,
        name: account?.name ?? '',
        photo: photoAltSizes(account?.photo ?? null, reader),
      }));
      callClient(socket, 'users', { users });
    }
  }
}
