import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen, useIsMounted } from '@/components/hooks';
import { getToday } from '@/core/format';
import { t } from '@/core/i18n';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { discardVideoRecording } from './discardVideoRecording';
import type { LiveRecordingResult } from './LiveTracker';

/** As a live analysis, a clip without measurements would count as finished and hold nothing. The server measures it. */
const queueClip = ({ metrics, videoDurationMillis, ...video }: LiveRecordingResult) =>
  metrics
    ? BackgroundUploader.uploadLiveAnalysisVideo({ ...video, videoDurationMillis, metrics })
    : BackgroundUploader.uploadSourceVideoForAnalysis({ ...video, recordingDate: getToday() });

/** Holds a finished clip until it is saved or thrown away. */
export const useReview = () => {
  const [result, setResult] = useState<LiveRecordingResult | null>(null);
  const [isSaving, setIsSaving] = useState(false);
  /** The clip's file, to be deleted when the screen goes before the clip is saved. */
  const held = useRef<string>(undefined);
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const isMounted = useIsMounted();
  const { withAnotherTry } = useAnotherTry();

  useEffect(
    () => () => {
      if (held.current) discardVideoRecording(held.current);
    },
    [],
  );

  const hold = (clip: LiveRecordingResult) => {
    held.current = clip.videoUri;
    setResult(clip);
  };

  const discard = () => {
    if (held.current) discardVideoRecording(held.current);
    held.current = undefined;
    setResult(null);
  };

  const save = async () => {
    if (!result) return;
    trackMarnfeldEvent('track_recording_save');
    held.current = undefined;
    setIsSaving(true);
    try {
      await withAnotherTry(() => queueClip(result));
    } catch {
      // The uploader has logged it.
      if (!isMounted()) return discardVideoRecording(result.videoUri);
      hold(result);
      await promiseDialog(ErrorDialog, { message: t('General.UNEXPECTED_ERROR') });
      return;
    } finally {
      setIsSaving(false);
    }
    BackgroundUploader.deleteFakeReference(result.videoUri);
    AnalysesListDataSource.invalidate();
    setResult(null);
    const wasInFront = navigation.isFocused();
    closeScreen();
    if (wasInFront) NavigationShortcuts.marnfeld.myAnalytics();
  };

  const restart = () => {
    trackMarnfeldEvent('track_recording_restart');
    discard();
  };

  const exit = () => {
    trackMarnfeldEvent('track_recording_discard');
    closeScreen();
    discard();
  };

  return { hasClip: !!result, isSaving, hold, save, restart, exit };
};
