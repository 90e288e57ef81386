import type { GpsRidePoint } from '@/core/api';
import { createLogger, logUnhandled } from '@/core/log';
import { phoneLocation } from '@/platform/location';
import { GpsTrackerConnection } from '../../GpsTrackerConnection';
import { UnfinishedGpsTracker } from '../../UnfinishedGpsTracker';
import { trackingNotification } from '../hub/trackingNotification';
import { createTravelPointsSender } from './createTravelPointsSender';
import { type RideProgress, trackPositions } from './trackPositions';

const TAG = 'GpsTracker';
const BATCH_THROTTLE_MS = 2500;

const logger = createLogger(TAG);

type Listeners = { onProgress(progress: RideProgress): void; onConnectionFailed(): void };

export type Recording = {
  /** Sends what is left, then completes the ride; one that can't be completed is so later. Runs once, never fails. */
  end(): Promise<void>;
};

let latest: Recording | undefined;

const markAsUnfinished = (eventId: string) =>
  UnfinishedGpsTracker.saveAsUnfinished(eventId).catch((e): GpsRidePoint[] => {
    logger.error('Failed to store the ride as unfinished', { eventId, e });
    return [];
  });

/** Whether the rider may no longer record with the horse, or not even see it. */
const isHorseLost = (failure: unknown) =>
  failure instanceof Error && /NOT_YOUR_HORSE|NOT_ALLOWED/.test(failure.message);

/** Records a ride from now until it is ended. */
export const recordRide = (eventId: string, { onProgress, onConnectionFailed }: Listeners): Recording => {
  // Before the hub answers, the phone may be in a pocket, where it allows no start.
  const letLocationGo = phoneLocation.keepTracking(trackingNotification());
  let stopTracking: (() => void) | undefined;
  let ending: Promise<void> | undefined;

  const start = async (former: Recording | undefined) => {
    // The former ride still needs the connection for its last points.
    await former?.end();
    const unsentPoints = await markAsUnfinished(eventId);
    const sender = createTravelPointsSender({ eventId, throttleMillis: BATCH_THROTTLE_MS, unsentPoints });
    try {
      await GpsTrackerConnection.connect({
        horseEventId: eventId,
        actorType: 'publisher',
        shouldWorkInBackground: true,
      });
      if (!ending) stopTracking = trackPositions({ onPoint: sender.addPoint, onProgress });
    } catch (e) {
      logger.error('Failed to establish GPS connection', { eventId, e });
      if (!ending) onConnectionFailed();
    }
    return sender;
  };
  const started = start(latest);

  const end = async () => {
    stopTracking?.();
    try {
      await (await started).complete().catch((e) => {
        if (!isHorseLost(e)) throw e;
        // The hub will never take these points, but the others are invited to follow until the ride is completed.
        logger.warn('Dropped the last points: the horse was taken from the rider', { eventId });
      });
      await GpsTrackerConnection.complete(eventId);
      UnfinishedGpsTracker.finish(eventId).catch(logUnhandled(TAG));
    } catch (e) {
      logger.error('Failed to notify subscribers that tracking is completed', e);
      UnfinishedGpsTracker.finishOnReturn(eventId);
    }
    GpsTrackerConnection.disconnect(eventId).catch(logUnhandled(TAG));
    // Last, because it is what keeps the app awake.
    letLocationGo();
  };

  latest = {
    end: () => {
      ending ??= end();
      return ending;
    },
  };
  return latest;
};
