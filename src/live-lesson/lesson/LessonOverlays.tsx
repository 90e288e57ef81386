import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { finish, mute, pause } from '@/state/live-lesson';
import type { LiveSessionState } from '../session/useLiveSession';
import { Controls, type VideoControls } from './controls/Controls';
import { Pause } from './Pause';
import { Reconnector } from './Reconnector';

type Props = VideoControls & { session: LiveSessionState; onFinished(): void };

/** The pause, or else the controls, which stay usable above a lost connection. */
export const LessonOverlays = ({ session: { status, restart }, onFinished, ...videoControls }: Props) => {
  const dispatch = useAppDispatch();
  const paused = useAppSelector(({ training }) => training.paused);
  const publishAudio = useAppSelector(({ training }) => training.publishAudio);

  const end = () => {
    if (videoControls.isRecording) videoControls.stopRecording?.();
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
      />
    </>
  );
};
