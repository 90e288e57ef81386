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

/** Records a ride from now until it is ended. */
export const recordRide = (eventId: string, { onProgress, onConnectionFailed }: Listeners): Recording => {
  // Before the hub answers, the phone may be in a pocket, where it allows no start.
  const letLocationGo = phoneLocation.keepTracking(trackingNotification());
  let stopTracking: (() => void) | undefined;
  let ending: Promise<void> | undefined;

  const start = async (former: Recording | undefined) => {
    // The former ride still needs the connection for its last points.
    await former?.end();
    try {
      await GpsTrackerConnection.connect({
        horseEventId: eventId,
        actorType: 'publisher',
        shouldWorkInBackground: true,
      });
    } catch (e) {
      logger.error('Failed to establish GPS connection', { eventId, e });
      if (!ending) onConnectionFailed();
      return undefined;
    }
    // Not before: a ride that has never begun would be completed later, and could then be begun no more.
    const unsentPoints = await markAsUnfinished(eventId);
    const sender = createTravelPointsSender({ eventId, throttleMillis: BATCH_THROTTLE_MS, unsentPoints });
    if (!ending) stopTracking = trackPositions({ onPoint: sender.addPoint, onProgress });
    return sender;
  };
  const started = start(latest);

  const end = async () => {
    stopTracking?.();
    try {
      const sender = await started;
      if (sender) await UnfinishedGpsTracker.complete(eventId, GpsTrackerConnection, sender.complete());
    } catch (e) {
      logger.error('Failed to notify subscribers that tracking is completed', e);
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
