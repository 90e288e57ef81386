import { useThrottledCallback } from '@/components/hooks/useThrottledCallback';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { finish, mute, pause } from '@/state/live-lesson';
import type { LiveSessionState } from '../session/useLiveSession';
import { Controls, type VideoControls } from './controls/Controls';
import { Pause } from './Pause';
import { Reconnector } from './Reconnector';

const RECORD_THROTTLE_MS = 1000;

type Props = VideoControls & { session: LiveSessionState; onFinished(): void };

/** The pause, or else the controls, which stay usable above a lost connection. */
export const LessonOverlays = ({ session: { status, restart }, onFinished, ...videoControls }: Props) => {
  const dispatch = useAppDispatch();
  const paused = useAppSelector(({ training }) => training.paused);
  const publishAudio = useAppSelector(({ training }) => training.publishAudio);

  const { isRecording, startRecording, stopRecording } = videoControls;
  // Not in the controls: a pause takes them away before the second has passed.
  const toggleRecording = useThrottledCallback(
    (wasRecording: boolean) => (wasRecording ? stopRecording : startRecording)?.(),
    [startRecording, stopRecording],
    { wait: RECORD_THROTTLE_MS },
  );

  const end = () => {
    if (isRecording) stopRecording?.();
    dispatch(finish());
    onFinished();
  };

  if (paused) return <Pause onContinue={() => dispatch(pause(false))} onFinish={end} />;
  return (
    <>
      {status !== 'connected' && <Reconnector onReconnect={status === 'disconnected' ? restart : undefined} />}
      <Controls
        isMuted={!publishAudio}
        mute={(value) => dispatch(mute(value))}
        pause={() => dispatch(pause())}
        {...videoControls}
        startRecording={startRecording && (() => toggleRecording(false))}
        stopRecording={() => toggleRecording(true)}
      />
    </>
  );
};
