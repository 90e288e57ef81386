import { WriteKeys } from '@/core/api/idempotency';
import { createObservableValue, createSerialExecutor } from '@/core/events';
import { getCachedSoundPlayer, type SoundPlayer } from '@/live-lesson/soundPlayers';
import { audioRecorder, type Recording } from '@/platform/audio-recorder';
import { permissions } from '@/platform/permissions';

export const RecordingStatus = {
  NOT_STARTED_YET: 'NOT_STARTED_YET',
  RECORDING: 'RECORDING',
  PAUSED: 'PAUSED',
  FINISHED: 'FINISHED',
  PLAYBACK_RECORDING: 'PLAYBACK_RECORDING',
  PAUSE_PLAYBACK_RECORDING: 'PAUSE_PLAYBACK_RECORDING',
} as const;
export type RecordingStatus = keyof typeof RecordingStatus;

const PROGRESS_INTERVAL_MS = 250;

type Surroundings = {
  rewindVideo(): void;
  onMicrophoneRefused(): void;
  onSaved(fileUrl: string): void;
};

/** One voice over one video: it records, plays back, and keeps the video's time line in step. */
export const createVoiceRecorder = (fileName: string, { rewindVideo, onMicrophoneRefused, onSaved }: Surroundings) => {
  const status = createObservableValue<RecordingStatus>(RecordingStatus.NOT_STARTED_YET);
  const time = createObservableValue(0);
  let recording: Recording | undefined;
  let keys = new WriteKeys();
  let player: SoundPlayer | undefined;
  let progressTimer: ReturnType<typeof setInterval> | undefined;

  /** Each operation waits for the one before, so leaving the screen also stops a recording that is only just starting. */
  const inTurn = createSerialExecutor();

  const start = async () => {
    if ((await permissions.request('microphone')) !== 'granted') return onMicrophoneRefused();
    const started = await audioRecorder.start(fileName, () => status.set(RecordingStatus.PAUSED));
    recording = started;
    keys = new WriteKeys();
    progressTimer = setInterval(() => time.set(started.seconds()), PROGRESS_INTERVAL_MS);
    rewindVideo();
    status.set(RecordingStatus.RECORDING);
  };

  const record = async () => {
    if (status.get() === RecordingStatus.NOT_STARTED_YET) return start();
    if (status.get() !== RecordingStatus.PAUSED) return;
    await recording?.resume();
    status.set(RecordingStatus.RECORDING);
  };

  const pause = async () => {
    if (status.get() !== RecordingStatus.RECORDING) return;
    await recording?.pause();
    status.set(RecordingStatus.PAUSED);
  };

  const dropPlayer = () => {
    player?.release();
    player = undefined;
  };

  const discard = () => {
    dropPlayer();
    time.set(0);
    status.set(RecordingStatus.NOT_STARTED_YET);
    rewindVideo();
  };

  const stop = async () => {
    const stopped = recording;
    if (!stopped) return;
    recording = undefined;
    clearInterval(progressTimer);
    try {
      await stopped.stop();
    } catch (error) {
      discard();
      throw error;
    }
    onSaved(audioRecorder.urlOf(fileName));
    status.set(RecordingStatus.FINISHED);
  };

  const play = () => {
    if (!player) {
      rewindVideo();
      player = getCachedSoundPlayer(fileName);
      player.onProgress = ({ currentTime }) => time.set(currentTime);
      player.onInterrupted = pausePlayback;
    }
    status.set(RecordingStatus.PLAYBACK_RECORDING);
    player.play(() => {
      player?.seek(0);
      status.set(RecordingStatus.FINISHED);
      rewindVideo();
    });
  };

  const pausePlayback = () => {
    status.set(RecordingStatus.PAUSE_PLAYBACK_RECORDING);
    player?.pause();
  };

  /** Ends recording and playback. Gives the complete file, or null when nothing is recorded. */
  const finish = async () => {
    await stop();
    dropPlayer();
    if (status.get() === RecordingStatus.NOT_STARTED_YET) return null;
    status.set(RecordingStatus.FINISHED);
    return audioRecorder.urlOf(fileName);
  };

  return {
    status,
    time,
    /** They tell a recording from the next, whose file has the same name. */
    get keys() {
      return keys;
    },
    record: () => inTurn(record),
    pause: () => inTurn(pause),
    stop: () => inTurn(stop),
    finish: () => inTurn(finish),
    play,
    pausePlayback,
    discard,
  };
};

export type VoiceRecorder = ReturnType<typeof createVoiceRecorder>;
