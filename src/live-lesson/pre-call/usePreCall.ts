import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useCloseScreen, useIsMounted } from '@/components/hooks';
import type { ActivityRecord } from '@/core/api';
import { createLogger, logUnhandled } from '@/core/log';
import { device } from '@/platform/device';
import { useAppDispatch } from '@/state/hooks';
import { logStreamingQuality } from '@/state/live-lesson';
import { createSession, getPublishToken } from '../quality/preCallActions';
import { checkPermissions } from '../session/checkPermissions';
import { useLiveSession } from '../session/useLiveSession';
import { createMeasuring } from './measuring';

const LOG_TAG = 'PreCallRiderApp';
const CONNECTION_LIMIT_MS = 15_000;

const logger = createLogger(LOG_TAG);

/** Asks for the permissions, then for a test session. */
const useTestSessionAccess = (activityId: string) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const closeScreen = useCloseScreen();
  const [isGranted, setGranted] = useState<boolean>();
  const [access, setAccess] = useState<{ sessionId: string; token: string }>();

  const start = useEffectEvent(async () => {
    try {
      setGranted(await checkPermissions(navigation));
      if (!isMounted()) return;
      logger.trace('Start pre-call', { activityId });
      const { id } = await dispatch(createSession());
      const { token } = await dispatch(getPublishToken(id));
      setAccess({ sessionId: id, token });
    } catch (error) {
      logger.error('Error getting OT pre-call data', { error, activityId });
      if (!isMounted()) return;
      await promiseDialog(ErrorDialog);
      closeScreen();
    }
  });
  useEffect(() => {
    start().catch(logUnhandled(LOG_TAG));
  }, []);

  return { hasAsked: isGranted !== undefined, access: isGranted ? access : undefined };
};

export const usePreCall = (activity: ActivityRecord) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { hasAsked, access } = useTestSessionAccess(activity.id);
  const session = useLiveSession();
  const { status, setStatus, restart } = session;
  const [measuring] = useState(() =>
    createMeasuring((data) => {
      const metrics = { sessionId: activity.sessionId, platform: device.os, data };
      dispatch(logStreamingQuality(metrics)).catch(logUnhandled(LOG_TAG));
    }),
  );

  const isWaiting = hasAsked && isFocused && status === 'connecting';
  useEffect(() => {
    if (!isWaiting) return undefined;
    const limit = setTimeout(() => setStatus('disconnected'), CONNECTION_LIMIT_MS);
    return () => clearTimeout(limit);
  }, [isWaiting, setStatus]);

  // Behind another screen camera and microphone are off, and the check begins anew on the way back.
  useEffect(() => {
    if (!isFocused) return undefined;
    setStatus('connecting');
    return measuring.reset;
  }, [isFocused, setStatus, measuring]);

  const tryAgain = () => {
    measuring.reset();
    setStatus('connecting');
    restart();
  };

  return { session, access: isFocused ? access : undefined, measuring, tryAgain };
};
