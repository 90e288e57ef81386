import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { deleteGpsTrackerInvite, type GpsTrackerInvitation } from '@/core/api';
import { createLogger, logUnhandled } from '@/core/log';
import { onReturnToApp } from '@/core/onReturnToApp';
import { addNotificationReceivedListener } from '@/navigator/push/foregroundDecision';
import { GpsTrackerConnection } from '@/training-diary/GpsTrackerConnection';
import { gpsInvitations } from '../gpsInvitations';

const TAG = 'GpsTrackerInvitations';
const logger = createLogger(TAG);

/** The most that a timer can wait; with a longer delay it fires at once. */
const LONGEST_DELAY_MS = 2 ** 31 - 1;

/** Tells the open invitations now and whenever they may have changed. Gives the function that stops it. */
const watchInvitations = (show: (invitations: GpsTrackerInvitation[]) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let newestLoad = 0;

  const reloadAtNextExpiry = (invitations: GpsTrackerInvitation[]) => {
    clearTimeout(timer);
    const delays = invitations.map(({ invalidateAt }) => dayjs(invalidateAt).diff()).filter((delay) => delay > 0);
    if (delays.length > 0) timer = setTimeout(load, Math.min(...delays, LONGEST_DELAY_MS));
  };

  const load = async () => {
    const thisLoad = ++newestLoad;
    try {
      const { invitations } = await gpsInvitations.load();
      if (thisLoad !== newestLoad) return;
      show(invitations);
      if (invitations.length > 0) reloadAtNextExpiry(invitations);
    } catch (error) {
      if (thisLoad !== newestLoad) return;
      logger.error('Error loading GPS invitations', error);
      show([]);
    }
  };

  const stopHearingPushes = addNotificationReceivedListener(({ notification }) => {
    if (notification.additionalData?.gpsInviteEventId) load();
  });
  const stopHearingRides = GpsTrackerConnection.completedEmitter.addListener(load);
  const stopHearingReturns = onReturnToApp(load);
  load();

  return () => {
    newestLoad += 1;
    clearTimeout(timer);
    stopHearingPushes();
    stopHearingRides();
    stopHearingReturns();
  };
};

export const useGpsInvitations = () => {
  const [invitations, setInvitations] = useState(() => gpsInvitations.last()?.invitations ?? []);
  useEffect(() => watchInvitations(setInvitations), []);

  const dismiss = (eventId: string) => {
    setInvitations((shown) => shown.filter(({ horseEvent }) => horseEvent.id !== eventId));
    deleteGpsTrackerInvite(eventId).catch(logUnhandled(TAG));
  };
  return { invitations, dismiss };
};
