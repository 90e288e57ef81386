import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { createLogger, logUnhandled } from '@/core/log';
import { appState } from '@/platform/app-state';
import { MarnfeldEventEmitter } from '@/platform/tracker';
import { inTurn, LiveTracker, type Subject } from './LiveTracker';

const TAG = 'LiveTracking';
const logger = createLogger(TAG);

export type CameraFailure = 'ERROR_STARTING' | 'ERROR_TRACKING';

type Options = Subject & { isClipUnderWay: boolean; onFailure(failure: CameraFailure): void };

/** Tracks while the screen is looked at, and during a clip also when it isn't. Gives whether tracking runs. */
export const useCamera = ({ trackingMode, pace, isClipUnderWay, onFailure }: Options) => {
  const [isTracking, setIsTracking] = useState(false);
  const isAppActive = useSyncExternalStore(appState.listen, () => appState.current === 'active');
  const isInFront = useIsFocused();
  const shouldTrack = (isAppActive && isInFront) || isClipUnderWay;
  const fail = useEffectEvent(onFailure);

  useEffect(
    () =>
      MarnfeldEventEmitter.addListener('trackingError', (payload) => {
        logger.error('Tracking error', payload);
        fail('ERROR_TRACKING');
      }),
    [],
  );

  useEffect(() => {
    if (!shouldTrack) return;
    let isWanted = true;
    inTurn(async () => {
      if (isWanted) await LiveTracker.startTracking({ trackingMode, pace, isColoredPreview: true });
      if (isWanted) setIsTracking(true);
    }).catch((error: unknown) => {
      // A phone refuses the camera to an app that has just gone to the background.
      if (!isWanted) return;
      logger.error('Start error', { error });
      fail('ERROR_STARTING');
    });
    return () => {
      isWanted = false;
      setIsTracking(false);
      inTurn(() => LiveTracker.stopTracking()).catch(logUnhandled(TAG));
    };
  }, [shouldTrack, trackingMode, pace]);

  return isTracking;
};
