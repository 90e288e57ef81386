import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorDialog, InfoDialog, promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { useCloseScreen } from '@/components/hooks';
import {
  type GpsRideDetails,
  type GpsRidePoint,
  getGpsTrackerDetails,
  getHorseEvent,
  getHorseEventRidingRoute,
  type RideHubUser,
} from '@/core/api';
import { t } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseEventData, patchLoadedHorseEventData } from '@/state/training-diary';
import { createViewerConnection } from '../../GpsTrackerConnection';
import { appendPoints, type PathSegment } from '../map/path';
import { createNoUpdatesForTooLong } from './createNoUpdatesForTooLong';

const TAG = 'GpsRoute';
const LONGEST_SILENCE_MS = 180_000;

type Path = { segments: PathSegment[]; lastPoint?: GpsRidePoint };

const extend = (path: Path | undefined, points: GpsRidePoint[]): Path => ({
  segments: appendPoints(path?.segments ?? [], points),
  lastPoint: points.at(-1) ?? path?.lastPoint,
});

const textsOf = (subject: 'NO_UPDATES' | 'FINISHED') => ({
  title: t(`TrainingDiary.GPS_TRACKER.${subject}.TITLE`),
  message: t(`TrainingDiary.GPS_TRACKER.${subject}.MESSAGE`),
});

/** A ride as it is stored, and from then on as its hub tells it. */
export const useFollowedRide = (eventId: string) => {
  const [details, setDetails] = useState<GpsRideDetails>();
  const [path, setPath] = useState<Path>();
  const [users, setUsers] = useState<RideHubUser[]>([]);
  const leave = useEffectEvent(useCloseScreen());
  const dispatch = useAppDispatch();
  const openEvent = useAppSelector(getHorseEventData);

  /** The event that led here was opened before most of the ride. */
  const refreshEvent = useEffectEvent(async () => {
    if (openEvent?.id !== eventId) return;
    const { duration, rideStatistics } = (await getHorseEvent(eventId)).data;
    dispatch(patchLoadedHorseEventData({ id: eventId, duration, rideStatistics }));
  });

  useEffect(() => {
    const hub = createViewerConnection();
    let watchdog: ReturnType<typeof createNoUpdatesForTooLong> | undefined;
    let isLeft = false;

    const stampNow = (field: 'syncDate' | 'completedDate') => {
      const now = new Date().toISOString();
      setDetails((known) => known && { ...known, [field]: now });
    };

    const handleCompleted = async () => {
      stampNow('completedDate');
      watchdog?.destroy();
      const answer = await promiseDialog(SingleActionDialog, textsOf('FINISHED'));
      if (answer === SingleActionDialog.Result.OK && !isLeft) leave();
    };

    const subscriptions = [
      hub.usersChangedEmitter.addListener((message) => setUsers(message.users)),
      hub.completedEmitter.addListener(() => handleCompleted().catch(logUnhandled(TAG))),
      hub.watchPointsEmitter.addListener(({ points }) => {
        stampNow('syncDate');
        setPath((known) => extend(known, points));
        watchdog?.updateJustHappened();
      }),
    ];

    const begin = async () => {
      const loaded = await getGpsTrackerDetails(eventId);
      if (isLeft) return;
      setDetails(loaded);
      if (!loaded.completedDate) {
        const showMessageAsync = () => promiseDialog(InfoDialog, textsOf('NO_UPDATES'));
        watchdog = createNoUpdatesForTooLong({ showMessageAsync, timeoutMillis: LONGEST_SILENCE_MS });
      }
      const { route } = await getHorseEventRidingRoute(eventId);
      if (isLeft) return;
      setPath(extend(undefined, route));
      await hub.connect({ horseEventId: eventId, actorType: 'subscriber', shouldWorkInBackground: false });
    };

    const giveUp = async (e: unknown) => {
      logError(TAG, "Couldn't begin GPS route", { eventId, e });
      if (!isLeft) await promiseDialog(ErrorDialog);
      if (!isLeft) leave();
    };

    begin().catch(giveUp).catch(logUnhandled(TAG));

    return () => {
      isLeft = true;
      if (watchdog) refreshEvent().catch(logUnhandled(TAG));
      watchdog?.destroy();
      for (const unsubscribe of subscriptions) unsubscribe();
      hub.disconnect(eventId).catch(logUnhandled(TAG));
    };
  }, [eventId]);

  return { details, path, isPublisherOnline: users.some(({ actorType }) => actorType === 'publisher') };
};
