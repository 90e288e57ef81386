import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useCloseScreen } from '@/components/hooks';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { discardVideoRecording } from './discardVideoRecording';
import type { LiveRecordingResult } from './LiveTracker';

/** Holds a finished clip until it is saved or thrown away. */
export const useReview = () => {
  const [result, setResult] = useState<LiveRecordingResult | null>(null);
  /** The clip's file, to be deleted when the screen goes before the clip is saved. */
  const held = useRef<string>(undefined);
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();

  // A browser fetches a screen's code, and the connection may end before the list opens.
  useEffect(() => {
    import('../list/MyAnalytics').catch(logUnhandled('LiveTracking'));
  }, []);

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
    try {
      await BackgroundUploader.uploadLiveAnalysisVideo(result);
    } catch {
      // The uploader has logged it.
      hold(result);
      await promiseDialog(ErrorDialog, { message: t('General.UNEXPECTED_ERROR') });
      return;
    }
    BackgroundUploader.deleteFakeReference(result.videoUri);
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
    discard();
    closeScreen();
  };

  return { hasClip: !!result, isClipAtRisk: () => held.current !== undefined, hold, save, restart, exit };
};
