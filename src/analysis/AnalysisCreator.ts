import { DoubleActionDialog, promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { isGiven } from '@/components/photos/photoPermissions';
import { getInfoBeforeAnalysisStart, TrackingMode, VideoSource } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { oneAtATime } from '@/core/events';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { DeepLinkService } from '@/navigator/links';
import { loadUntilItComes } from '@/navigator/loadUntilItComes';
import { NavigationService } from '@/navigator/NavigationService';
import { inTime } from '@/platform/in-time';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';

export type StartAnalysisOptions = {
  /** What isn't given is asked for. */
  videoSource?: VideoSource;
  trackingMode?: TrackingMode;
  /** Called right before the flow leaves for another screen, and only then. */
  onCleanupNavigationHack?: (() => void) | null;
};

const TIPS_PATIENCE_MILLIS = 3000;
const logger = createLogger('AnalysisCreator');
const logUnexpected = (error: unknown) => logger.error('Unexpected error', error);

type Steps = typeof import('./start/steps');

/** The feed offers an analysis at every start, and few starts lead to one. */
const loadSteps = () => loadUntilItComes(() => import('./start/steps'));

const askForTrackingMode = async () => {
  const answer = await promiseDialog(DoubleActionDialog, {
    title: 'Analysis type',
    message: 'Please choose type of analysis',
    primaryActionText: 'Horse',
    secondaryActionText: 'Seat',
  });
  if (answer === DoubleActionDialog.Result.PRIMARY_ACTION) return TrackingMode.HORSE;
  return answer === DoubleActionDialog.Result.SECONDARY_ACTION ? TrackingMode.RIDER : null;
};

const areTipsDue = async () => {
  try {
    const info = getInfoBeforeAnalysisStart();
    return (await inTime(info, TIPS_PATIENCE_MILLIS, new Error('No answer in time'))).shouldShowTipsFirst;
  } catch (error) {
    logger.error('Error checking whether to show the tips', error);
    return false;
  }
};

/** False when a link or a push has put them away: it leads elsewhere. */
const showTips = async ({ TrackingTipsOverlay }: Steps) => {
  let hasLinkCome = false;
  const stopListening = DeepLinkService.addDeepLinkListener(() => {
    hasLinkCome = true;
  });
  await promiseDialog(TrackingTipsOverlay);
  stopListening();
  return !hasLinkCome;
};

const askForSourceAndPace = async (steps: Steps, trackingMode: TrackingMode, givenSource?: VideoSource) => {
  const { SelectHorseVideoSourceOverlay, SelectVideoSourceOverlay, SelectPaceOverlay } = steps;
  const SourceOverlay = trackingMode === TrackingMode.HORSE ? SelectHorseVideoSourceOverlay : SelectVideoSourceOverlay;
  do {
    const source = givenSource ?? (await promiseDialog(SourceOverlay));
    if (!source) {
      trackMarnfeldEvent('start_analysis_source_cancel');
      return null;
    }
    const answer = await promiseDialog(SelectPaceOverlay, { trackingMode });
    if (!answer) return null;
    if (answer.type === SelectPaceOverlay.ResultType.SELECTED) return { source, pace: answer.pace };
    if (answer.type === SelectPaceOverlay.ResultType.CANCEL) {
      trackMarnfeldEvent('start_analysis_pace_cancel');
      return null;
    }
    trackMarnfeldEvent('start_analysis_pace_back');
  } while (!givenSource);
  return null;
};

const ensureLiveTrackingPermissions = async () => {
  if (isGiven(await permissions.request('camera'))) return true;
  const answer = await promiseDialog(SingleActionDialog, {
    title: t('Marnfeld.LIVE_TRACK.PERMISSIONS.TITLE'),
    message: t('Marnfeld.LIVE_TRACK.PERMISSIONS.MESSAGE'),
  });
  if (answer === SingleActionDialog.Result.OK) await links.openAppSettings();
  return false;
};

const runFlow = async ({ videoSource, trackingMode: givenMode, onCleanupNavigationHack }: StartAnalysisOptions) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const isOnSameScreen = NavigationService.rememberScreen();
  const trackingMode = givenMode ?? (await askForTrackingMode());
  if (!trackingMode) return;
  const [steps, tipsAreDue] = await Promise.all([loadSteps(), areTipsDue()]);
  if (!isSamePerson() || !isOnSameScreen()) return;
  if (tipsAreDue && trackingMode === TrackingMode.RIDER) {
    trackMarnfeldEvent('start_analysis_first_time_tips');
    if (!(await showTips(steps)) || !isSamePerson()) return;
  }

  trackMarnfeldEvent('start_analysis_open');
  const choice = await askForSourceAndPace(steps, trackingMode, videoSource);
  if (!choice || !isSamePerson()) return;
  const { source, pace } = choice;

  if (source === VideoSource.VIDEO_UPLOAD) {
    trackMarnfeldEvent('start_analysis_upload_begin', { pace });
    steps.uploadVideo({ trackingMode, pace, onCleanupNavigationHack }).catch(logUnexpected);
  } else if ((await ensureLiveTrackingPermissions()) && isSamePerson()) {
    trackMarnfeldEvent('start_analysis_realtime_begin', { trackingMode, pace });
    onCleanupNavigationHack?.();
    NavigationService.navigate('LiveTracking', { trackingMode, pace });
  }
};

export const AnalysisCreator = {
  /** Never rejects. It is over when the camera's screen or the video picker opens. */
  startAnalysis: oneAtATime((options: StartAnalysisOptions = {}) => runFlow(options).catch(logUnexpected)),
};
