import { useEffect, useRef, useState } from 'react';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { useObservableValue } from '@/components/hooks/useObservableValue';
import { logUnhandled } from '@/core/log';
import { appState } from '@/platform/app-state';
import type { VideoHandle } from '@/platform/video';
import { createVoiceRecorder, RecordingStatus } from './voiceRecorder';

export const LOG_TAG = 'Audio feedback';

/** The recorder of one activity, for as long as its screen is there. */
export const useVoiceRecorder = (audioFileGuid: string) => {
  const videoRef = useRef<VideoHandle>(null);
  const holdFile = useFileHolder();
  const [isMicrophoneRefused, setMicrophoneRefused] = useState(false);
  // A browser starts an ended video anew when it is told to go on.
  const [hasVideoEnded, setVideoEnded] = useState(false);
  const [onVideoEnd] = useState(() => () => setVideoEnded(true));
  const [recorder] = useState(() =>
    createVoiceRecorder(`feedback-${audioFileGuid}.aac`, {
      rewindVideo: () => {
        videoRef.current?.seek(0);
        setVideoEnded(false);
      },
      onMicrophoneRefused: () => setMicrophoneRefused(true),
      onSaved: holdFile,
    }),
  );
  const status = useObservableValue(recorder.status);

  useFocusBlur(undefined, () => recorder.stop().catch(logUnhandled(LOG_TAG)));

  useEffect(() => {
    // The video stands still behind another app, so the voice must too.
    const stopListening = appState.listen((state) => {
      if (state !== 'background') return;
      if (recorder.status.get() === RecordingStatus.PLAYBACK_RECORDING) recorder.pausePlayback();
      else recorder.pause().catch(logUnhandled(LOG_TAG));
    });
    return () => {
      stopListening();
      recorder.finish().catch(logUnhandled(LOG_TAG));
    };
  }, [recorder]);

  const isRunning = status === RecordingStatus.RECORDING || status === RecordingStatus.PLAYBACK_RECORDING;
  const isVideoPaused = !isRunning || hasVideoEnded;
  return { recorder, status, isRunning, isMicrophoneRefused, videoRef, onVideoEnd, isVideoPaused };
};
