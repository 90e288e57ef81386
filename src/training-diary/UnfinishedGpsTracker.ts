import { type GpsRidePoint, isEventGone, isOutOfReach } from '@/core/api';
import { createEventEmitter, oneAtATime } from '@/core/events';
import { createLogger, logUnhandled } from '@/core/log';
import { onReturnToApp } from '@/core/onReturnToApp';
import { AppStorage, type UnfinishedRide } from '@/core/storage';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';
import { GpsTrackerConnection } from './GpsTrackerConnection';
import { createRideHubClient, type RideHubClient } from './gps/hub/createRideHubClient';

const TAG = 'UnfinishedGpsTracker';
const logger = createLogger(TAG);

const { unfinishedRides } = AppStorage;

const forget = (eventId: string) => unfinishedRides.change((kept) => kept.filter((ride) => ride.eventId !== eventId));

const signedInId = () => getUserId(getStore().getState());

/** The ride is over already, or the rider may no longer record with the horse, or not even see it. */
const areRefusedForGood = (failure: unknown) =>
  failure instanceof Error && /RIDE_IS_COMPLETED|NOT_YOUR_HORSE|NOT_ALLOWED/.test(failure.message);

/** On a connection of its own: a ride that starts meanwhile neither waits for it nor is ended by it. */
const completeLate = async ({ eventId, points }: UnfinishedRide) => {
  const hub = createRideHubClient();
  try {
    await hub.connect({ horseEventId: eventId, actorType: 'publisher' });
    const sending = points.length > 0 ? hub.savePoints(eventId, points) : Promise.resolve();
    await UnfinishedGpsTracker.complete(eventId, hub, sending);
  } catch (e) {
    logger.error('Unexpected error completing GPS', { e, eventId });
    if (isOutOfReach(e) || isEventGone(e)) await forget(eventId);
  }
  await hub.disconnect(eventId).catch(logUnhandled(TAG));
};

let isHearingReturns = false;

/** The app may live on for days before its next start. */
const finishAtEachReturn = () => {
  if (isHearingReturns) return;
  isHearingReturns = true;
  onReturnToApp(() => UnfinishedGpsTracker.finishInterruptedGpsIfExists().catch(logUnhandled(TAG)));
};

/** Keeps each ride on the phone, with the points that the hub hasn't got, until the hub has completed it. */
export const UnfinishedGpsTracker = {
  /** From then on the server knows the ride's length. */
  completedEmitter: createEventEmitter(),

  /** Gives the points that an earlier recording of the same ride has left to be sent. */
  async saveAsUnfinished(eventId: string): Promise<GpsRidePoint[]> {
    finishAtEachReturn();
    const riderId = signedInId();
    let points: GpsRidePoint[] = [];
    await unfinishedRides.change((kept) => {
      points = kept.find((ride) => ride.eventId === eventId && ride.riderId === riderId)?.points ?? [];
      return [...kept.filter((ride) => ride.eventId !== eventId), { eventId, riderId, points }];
    });
    return points;
  },

  saveUnsentPoints: (eventId: string, points: GpsRidePoint[]) =>
    unfinishedRides.change((kept) => kept.map((ride) => (ride.eventId === eventId ? { ...ride, points } : ride))),

  /** Waits for the last points, and fails when the hub hasn't taken all. */
  async complete(eventId: string, hub: RideHubClient, sendingLastPoints: Promise<void>) {
    await sendingLastPoints.catch((e) => {
      if (!areRefusedForGood(e)) throw e;
      // The others are invited to follow until the ride is completed.
      logger.warn('Dropped the last points', { e, eventId });
    });
    // Should the completion fail, the next attempt must not send them twice.
    UnfinishedGpsTracker.saveUnsentPoints(eventId, []).catch(logUnhandled(TAG));
    await hub.complete(eventId);
    await forget(eventId);
    UnfinishedGpsTracker.completedEmitter.emitEvent();
  },

  /** Makes one attempt for each ride of whoever is signed in. */
  finishInterruptedGpsIfExists: oneAtATime(async () => {
    finishAtEachReturn();
    for (const ride of await unfinishedRides.read()) {
      const { eventId, riderId } = ride;
      if (riderId !== signedInId()) continue;
      logger.info('Unfinished GPS detected', { eventId });
      if (GpsTrackerConnection.isConnectedOrTemporarilyDisconnected(eventId)) logger.warn('Already connected');
      else await completeLate(ride);
    }
  }),
};
