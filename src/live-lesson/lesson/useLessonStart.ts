import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { logError, logTrace } from '@/core/log';
import { checkPermissions } from '../session/checkPermissions';

export const LOG_TAG = 'StreamRiderApp';

/** Lets the screen before slide away and give the camera back. */
const START_DELAY_MS = 500;

/** `askForToken` clears the token of an earlier lesson before `isGranted` turns true. */
export const useLessonStart = (medium: 'video' | 'audio', activityId: string, askForToken: () => unknown) => {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const [isGranted, setIsGranted] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const start = async () => {
    setHasFailed(false);
    logTrace(LOG_TAG, `Initialize ${medium} streaming`, { activityId });
    try {
      const answer = await checkPermissions(navigation);
      if (!isMounted()) return;
      const asking = askForToken();
      setIsGranted(answer);
      await asking;
    } catch (e) {
      logError(LOG_TAG, `Error initializing ${medium} streaming`, { e, activityId });
      setHasFailed(true);
    }
  };
  const onOpened = useEffectEvent(start);

  useEffect(() => {
    const timer = setTimeout(() => onOpened(), START_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return { isGranted, hasFailed, tryAgain: start };
};
