import { useEffect, useEffectEvent } from 'react';
import { promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { useCloseScreen, useIsMounted } from '@/components/hooks';
import { type TrackingMode, VideoSource } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { MarnfeldEventEmitter } from '@/platform/tracker';
import { AnalysisCreator } from '../AnalysisCreator';

const LEAST_FPS = 15;
const LOW_REPORTS_IN_A_ROW = 5;

/** For as long as the app runs. */
let isSilenced = false;

export const silenceLowFrameRateAdvice = () => {
  isSilenced = true;
};

/** Tells somebody whose phone is too slow, once, to upload a video instead. */
export const useLowFrameRateAdvice = (trackingMode: TrackingMode) => {
  const closeScreen = useCloseScreen();
  const isMounted = useIsMounted();

  const showUploadedVideoRecommendation = useEffectEvent(async () => {
    if (isSilenced) return;
    silenceLowFrameRateAdvice();
    trackMarnfeldEvent('track_low_fps_alert');
    const answer = await promiseDialog(SingleActionDialog, {
      title: t('Marnfeld.LIVE_TRACK.LOW_FPS.TITLE'),
      message: t('Marnfeld.LIVE_TRACK.LOW_FPS.MESSAGE'),
    });
    if (answer !== SingleActionDialog.Result.OK) return trackMarnfeldEvent('track_low_fps_alert_cancel');
    trackMarnfeldEvent('track_low_fps_alert_ok');
    if (!isMounted()) return;
    closeScreen();
    await AnalysisCreator.startAnalysis({ videoSource: VideoSource.VIDEO_UPLOAD, trackingMode });
  });

  useEffect(() => {
    let lowReports = 0;
    return MarnfeldEventEmitter.addListener('liveFpsChange', ({ fps }) => {
      lowReports = fps < LEAST_FPS ? lowReports + 1 : 0;
      if (lowReports >= LOW_REPORTS_IN_A_ROW) showUploadedVideoRecommendation().catch(logUnhandled('LiveTracking'));
    });
  }, []);
};
