import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { AnalysisVideoLimits } from '../vocabulary';
import { RiderDetectedToast } from './controls/toasts';
import type { Toasts } from './controls/useShowToast';
import { discardVideoRecording } from './discardVideoRecording';
import { inTurn, type LiveRecordingResult, LiveTracker } from './LiveTracker';
import { silenceLowFrameRateAdvice } from './useLowFrameRateAdvice';

const TAG = 'LiveTracking';
const logger = createLogger(TAG);

export const useRecording = (
  { showToast, dismissToast }: Toasts,
  onRecorded: (result: LiveRecordingResult) => void,
) => {
  const [recordingStartDate, setRecordingStartDate] = useState<Date | null>(null);
  const [isStarting, setIsStarting] = useState(false);
  const stopping = useRef<Promise<void>>(undefined);
  const isMounted = useIsMounted();
  const oneAtATime = useOneAtATime(TAG);

  const start = async () => {
    trackMarnfeldEvent('track_recording_start');
    showToast(<RiderDetectedToast />);
    silenceLowFrameRateAdvice();
    setIsStarting(true);
    try {
      await inTurn(() => LiveTracker.startRecording());
      setRecordingStartDate(new Date());
      dismissToast();
    } finally {
      setIsStarting(false);
    }
  };

  const endClip = async () => {
    showToast(<RiderDetectedToast />);
    const result = await inTurn(() => LiveTracker.stopRecording());
    setRecordingStartDate(null);
    if (!result) throw new Error('Not recording');
    if (isMounted()) onRecorded(result);
    else discardVideoRecording(result.videoUri);
  };

  const stop = () => {
    stopping.current ??= endClip().finally(() => {
      stopping.current = undefined;
    });
    return stopping.current;
  };

  const isFilming = () => LiveTracker.isRecording || !!stopping.current;

  /** For a stop that nobody pressed for: its failure is only logged. */
  const stopIfRecording = async () => {
    if (isFilming()) await stop().catch(logUnhandled(TAG));
  };

  const stopAtLimit = useEffectEvent(stopIfRecording);
  useEffect(() => {
    if (!recordingStartDate) return;
    const timer = setTimeout(() => stopAtLimit(), AnalysisVideoLimits.MAX_DURATION_MILLIS);
    return () => clearTimeout(timer);
  }, [recordingStartDate]);

  const toggleRecording = () =>
    oneAtATime(async () => {
      if (stopping.current) return;
      try {
        if (recordingStartDate) trackMarnfeldEvent('track_recording_stop');
        await (recordingStartDate ? stop() : start());
      } catch (error) {
        logger.error('Error when toggling recording', { recordingStartDate, error });
        if (isMounted()) await promiseDialog(ErrorDialog, { message: t('Marnfeld.LIVE_TRACK.ERROR_RECORDING') });
      }
    });

  const isUnderWay = isStarting || !!recordingStartDate;
  return { recordingStartDate, isUnderWay, isFilming, toggleRecording, stopIfRecording };
};
