import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useUnsavedChanges } from '@/components/dialogs/useUnsavedChanges';
import { useCloseScreen } from '@/components/hooks';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { MarnfeldEventEmitter } from '@/platform/tracker';
import { TargetDetectedToast, TargetLostToast } from './controls/toasts';
import { useShowToast } from './controls/useShowToast';
import { isSureToDelete } from './isSureToDelete';
import { LiveTracker, type Subject } from './LiveTracker';
import { type CameraFailure, useCamera } from './useCamera';
import { useLowFrameRateAdvice } from './useLowFrameRateAdvice';
import { useRecording } from './useRecording';
import { useReview } from './useReview';

export const useLiveTracking = ({ trackingMode, pace }: Subject) => {
  const toasts = useShowToast(<TargetLostToast trackingMode={trackingMode} />);
  const review = useReview();
  const recording = useRecording(toasts, review.hold);
  const { isBroken, onFailure } = useFailure(recording.stopIfRecording, review.hasClip);
  const isTracking = useCamera({ trackingMode, pace, isClipUnderWay: recording.isUnderWay, onFailure });
  const isDetected = useDetection(isTracking, (isFound) => {
    const Toast = isFound ? TargetDetectedToast : TargetLostToast;
    if (!LiveTracker.isRecording) toasts.showToast(<Toast trackingMode={trackingMode} />);
  });
  useLowFrameRateAdvice(trackingMode);
  // Hands that hold a phone up easily swipe over its edge, which goes back; a link may close the screen at any time.
  useUnsavedChanges({
    checkIfHaveUnsavedChanges: () => recording.isFilming() || review.isClipAtRisk(),
    checkIfUserWantsToLeave: async () => {
      const wasFilming = recording.isFilming();
      // A clip that has reached its end meanwhile has its own question.
      return (await isSureToDelete()) && recording.isFilming() === wasFilming;
    },
  });

  const restart = () => {
    review.restart();
    // The phone was lowered for the answer, and the request to aim it has passed behind the sheet.
    if (!isDetected) toasts.showToast(<TargetLostToast trackingMode={trackingMode} />);
  };

  // Left by a link, the question about the clip waits for the return.
  const isInFront = useIsFocused();
  const isReviewing = review.hasClip && isInFront && (isTracking || isBroken);
  return { isTracking, isDetected, isReviewing, toast: toasts.toastElement, recording, review: { ...review, restart } };
};

const useDetection = (isTracking: boolean, onChange: (isDetected: boolean) => void) => {
  const [isDetected, setIsDetected] = useState(false);
  const tell = useEffectEvent(onChange);

  useEffect(
    () =>
      MarnfeldEventEmitter.addListener('detectionStatusChange', (status) => {
        setIsDetected(status.isDetected);
        tell(status.isDetected);
      }),
    [],
  );

  // Each run of the tracker searches anew.
  useEffect(() => {
    if (!isTracking) setIsDetected(false);
  }, [isTracking]);

  return isDetected;
};

/** A failure of the camera closes the screen, but not before the ride filmed so far is saved or thrown away. */
const useFailure = (stopIfRecording: () => Promise<void>, hasClip: boolean) => {
  const [isBroken, setIsBroken] = useState(false);
  const hasFailed = useRef(false);
  const close = useEffectEvent(useCloseScreen());

  useEffect(() => {
    if (isBroken && !hasClip) close();
  }, [isBroken, hasClip]);

  const tell = async (failure: CameraFailure) => {
    if (hasFailed.current) return;
    hasFailed.current = true;
    await stopIfRecording();
    await promiseDialog(ErrorDialog, { message: t(`Marnfeld.LIVE_TRACK.${failure}`) });
    setIsBroken(true);
  };

  return { isBroken, onFailure: (failure: CameraFailure) => tell(failure).catch(logUnhandled('LiveTracking')) };
};
