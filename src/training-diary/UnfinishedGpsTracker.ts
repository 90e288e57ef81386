import { failureStatus, type GpsRidePoint } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { createEventEmitter, createSerialExecutor } from '@/core/events';
import { createLogger, logUnhandled } from '@/core/log';
import { onReturnToApp } from '@/core/onReturnToApp';
import { AppStorage } from '@/core/storage';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';
import { GpsTrackerConnection } from './GpsTrackerConnection';
import { createRideHubClient } from './gps/hub/createRideHubClient';

const TAG = 'UnfinishedGpsTracker';
const logger = createLogger(TAG);

type StoredRide = { eventId: string; unsentPoints: GpsRidePoint[] };

/** A change of the stored ride reads before it writes. */
const inOrder = createSerialExecutor();

/** The ride whose recording has begun since the app last looked for an interrupted one. */
let recordedId: string | undefined;
/** Of the latest recording, whose last points may be stored after its rider has signed out. */
let riderId: string | undefined;
const attempts = new Map<string, Promise<boolean>>();

const completedEmitter = createEventEmitter();

const signedInId = () => getUserId(getStore().getState());

const read = async (): Promise<StoredRide | undefined> => {
  const eventId = await AppStorage.getUnfinishedGpsTrackerEventId();
  if (!eventId) return undefined;
  const unsent = await AppStorage.getUnsentRidePoints().catch((e) => {
    logger.error('Failed to read the unsent points', { e, eventId });
    return null;
  });
  // Where one person has been is never sent in the name of the next on this phone, who may ride the same horse.
  return { eventId, unsentPoints: unsent && unsent.riderId === signedInId() ? unsent.points : [] };
};

const replace = async (eventId: string | null) => {
  await AppStorage.setUnsentRidePoints(null);
  await AppStorage.setUnfinishedGpsTrackerEventId(eventId);
};

const whileStored = (eventId: string, change: () => Promise<void>) =>
  inOrder(async () => {
    if ((await AppStorage.getUnfinishedGpsTrackerEventId()) === eventId) await change();
  });

/**
 * On a connection of its own: a ride that starts meanwhile neither waits for it nor is ended by it. Gives whether nothing
 * is left to be done.
 */
const completeOnHub = async ({ eventId, unsentPoints }: StoredRide, isLastAttempt: boolean) => {
  const logFailure = (e: unknown) => logger.error('Unexpected error completing GPS', { e, eventId });
  const hub = createRideHubClient();
  let isOver = false;
  try {
    await hub.connect({ horseEventId: eventId, actorType: 'publisher' });
    if (unsentPoints.length > 0) {
      const sending = hub.savePoints(eventId, unsentPoints);
      // Without a further attempt the ride is completed even without them.
      await (isLastAttempt ? sending.catch(logFailure) : sending);
    }
    if (recordedId !== eventId) {
      // Should the completion fail, the next attempt must not send them twice.
      await UnfinishedGpsTracker.saveUnsentPoints(eventId, []);
      await hub.complete(eventId);
      completedEmitter.emitEvent();
    }
    isOver = true;
  } catch (e) {
    logFailure(e);
    // The event was deleted.
    isOver = failureStatus(e) === 404;
  }
  await hub.disconnect(eventId).catch(logFailure);
  return isOver;
};

const attemptOnce = (ride: StoredRide, isLastAttempt = true) => {
  const attempt =
    attempts.get(ride.eventId) ?? completeOnHub(ride, isLastAttempt).finally(() => attempts.delete(ride.eventId));
  attempts.set(ride.eventId, attempt);
  return attempt;
};

/** Keeps on the phone which ride is being recorded, and what the hub hasn't got of it, until it is completed. */
export const UnfinishedGpsTracker = {
  /** Tells of a ride that was completed late: the server knows its length only now. */
  completedEmitter,

  /** Gives the points that an earlier recording of the same ride has left to be sent. */
  saveAsUnfinished(eventId: string): Promise<GpsRidePoint[]> {
    recordedId = eventId;
    riderId = signedInId();
    return inOrder(async () => {
      const former = await read();
      if (former?.eventId === eventId) return attempts.has(eventId) ? [] : former.unsentPoints;
      // A ride that was quit out of the network's reach would be forgotten now.
      if (former) attemptOnce(former).catch(logUnhandled(TAG));
      await replace(eventId);
      return [];
    });
  },

  saveUnsentPoints: (eventId: string, points: GpsRidePoint[]) =>
    whileStored(eventId, () => AppStorage.setUnsentRidePoints({ riderId, points })),

  finish: (eventId: string) => whileStored(eventId, () => replace(null)),

  /** For a ride that has ended out of the network's reach: the app may live on for days before its next start. */
  finishOnReturn(eventId: string) {
    if (recordedId === eventId) recordedId = undefined;
    const isSamePerson = TokenStore.rememberSignIn();
    const tryAgain = async () => {
      const ride = await inOrder(read);
      const isLeft = ride?.eventId === eventId && recordedId !== eventId && isSamePerson();
      if (isLeft && !(await attemptOnce(ride, false))) return;
      stopListening();
      if (isLeft && recordedId !== eventId) await UnfinishedGpsTracker.finish(eventId);
    };
    const stopListening = onReturnToApp(() => tryAgain().catch(logUnhandled(TAG)));
  },

  /** One attempt; the ride is forgotten whatever comes of it. */
  async finishInterruptedGpsIfExists() {
    recordedId = undefined;
    const ride = await inOrder(read);
    if (!ride) return;
    const { eventId } = ride;
    logger.info('Unfinished GPS detected', { eventId });
    if (GpsTrackerConnection.isConnectedOrTemporarilyDisconnected()) return logger.warn('Already connected');
    await attemptOnce(ride);
    if (recordedId !== eventId) await UnfinishedGpsTracker.finish(eventId);
  },
};
