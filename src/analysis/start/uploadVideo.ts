import { ErrorDialog, promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { type PickedFile, pickMedia } from '@/components/files/pickFiles';
import type { Pace, TrackingMode } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { dateToYyyyMmDd } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { createLogger, logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import { NotificationsSwitcher, NotNowModal } from '@/navigator/push';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { AnalysisVideoLimits } from '../vocabulary';

const TAG = 'AnalysisCreator';
const logger = createLogger(TAG);

type PickedVideo = PickedFile & { contentType: string };

const pickOtherThan = async ({ uri }: PickedFile, title: TextKey, message: TextKey) => {
  files.forget(uri).catch(logUnhandled(TAG));
  const answer = await promiseDialog(SingleActionDialog, { title: t(title), message: t(message) });
  return answer === SingleActionDialog.Result.OK ? pickFittingVideo() : null;
};

const pickFittingVideo = async (): Promise<PickedVideo | null> => {
  const picked = await pickMedia({
    mediaType: 'video',
    videoQuality: 'high',
    includeCreationDate: true,
    videoMaxDurationMillis: AnalysisVideoLimits.MAX_DURATION_MILLIS,
    allowsVideoEditing: true,
    messageIfAccessDenied: t('Marnfeld.UPLOAD_VIDEO.ACCESS_DENIED.MESSAGE'),
  });
  if (!picked) {
    trackMarnfeldEvent('start_analysis_upload_cancel');
    return null;
  }
  const [video] = picked;
  if (!video) {
    logger.error('Video file is missing');
    return null;
  }
  const { contentType, fileSize, videoDurationMillis } = video;
  if (!contentType || fileSize <= 0 || contentType === 'image/jpeg') {
    logger.error('Video is invalid', video);
    return pickOtherThan(video, 'General.ERROR', 'Marnfeld.UPLOAD_VIDEO.INVALID_FILE.MESSAGE');
  }
  // An iPhone's picker has trimmed the video, and may report a moment more than it allowed.
  if (device.os !== 'ios' && (videoDurationMillis ?? 0) > AnalysisVideoLimits.MAX_DURATION_MILLIS) {
    trackMarnfeldEvent('start_analysis_upload_too_long');
    return pickOtherThan(video, 'Marnfeld.UPLOAD_VIDEO.TOO_LONG.TITLE', 'Marnfeld.UPLOAD_VIDEO.TOO_LONG.MESSAGE');
  }
  if (fileSize > AnalysisVideoLimits.MAX_SIZE_BYTES) {
    trackMarnfeldEvent('start_analysis_upload_too_large');
    return pickOtherThan(video, 'Marnfeld.UPLOAD_VIDEO.TOO_LARGE.TITLE', 'Marnfeld.UPLOAD_VIDEO.TOO_LARGE.MESSAGE');
  }
  return { ...video, contentType };
};

type Upload = { trackingMode: TrackingMode; pace: Pace; onCleanupNavigationHack?: (() => void) | null };

export const uploadVideo = async ({ trackingMode, pace, onCleanupNavigationHack }: Upload) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const isOnSameScreen = NavigationService.rememberScreen();
  const video = await pickFittingVideo();
  if (!video || !isSamePerson()) return;

  // Not waited for: the list opens with the uploading row while the analysis is still being created.
  BackgroundUploader.uploadSourceVideoForAnalysis({
    videoUri: video.uri,
    contentType: video.contentType,
    pace,
    recordingDate: video.creationDate ? dateToYyyyMmDd(video.creationDate) : null,
    trackingMode,
  }).catch((error: unknown) => {
    logger.error('Unexpected error when creating analysis', error);
    if (isSamePerson()) promiseDialog(ErrorDialog).catch(logUnhandled(TAG));
  });
  if (isOnSameScreen()) {
    onCleanupNavigationHack?.();
    NavigationShortcuts.marnfeld.myAnalytics();
  }
  await NotificationsSwitcher.displayContextualRequest({
    notNowModal: NotNowModal.PERMISSION_PN_ANALYTICS,
    message: t('PermissionRationale.PN.ANALYTICS_UPLOAD'),
  });
};
