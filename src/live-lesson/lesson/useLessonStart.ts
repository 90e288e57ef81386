import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { logError, logTrace } from '@/core/log';
import { checkPermissions } from '../session/checkPermissions';

export const LOG_TAG = 'StreamRiderApp';

/** Lets the screen before slide away and give the camera back. */
const START_DELAY_MS = 500;

/** True once the permissions are granted. `askForToken` clears the token of an earlier lesson before that. */
export const useLessonStart = (medium: 'video' | 'audio', activityId: string, askForToken: () => unknown) => {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const [isGranted, setIsGranted] = useState(false);

  const start = useEffectEvent(async () => {
    logTrace(LOG_TAG, `Initialize ${medium} streaming`, { activityId });
    try {
      const answer = await checkPermissions(navigation);
      if (!isMounted()) return;
      const asking = askForToken();
      setIsGranted(answer);
      await asking;
    } catch (e) {
      logError(LOG_TAG, `Error initializing ${medium} streaming`, { e, activityId });
    }
  });

  useEffect(() => {
    const timer = setTimeout(() => start(), START_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return isGranted;
};
