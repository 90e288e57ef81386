import { i18n } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { audioRecorder } from '@/platform/audio-recorder';
import { openSound } from '@/platform/sound';
import type { SoundOptions, SoundSource } from '@/platform/sound/contract';

const PROGRESS_INTERVAL_MS = 500;

export type SoundPlayer = {
  /** A file that can't be played never ends. */
  play(onEnd?: (isSuccess: boolean) => void): void;
  pause(): void;
  stop(): void;
  seek(milliseconds: number): void;
  /** Stops for good. */
  release(): void;
  /** Heard from the next `play` on. */
  onProgress?: (progress: { currentTime: number }) => void;
  /** A call or another app has silenced it. */
  onInterrupted?: () => void;
};

const createSoundPlayer = (source: SoundSource, options?: SoundOptions): SoundPlayer => {
  let timer: ReturnType<typeof setInterval> | undefined;
  let whenEnded: Parameters<SoundPlayer['play']>[0];

  const stopReporting = () => {
    clearInterval(timer);
    timer = undefined;
  };
  const report = () => (player.onProgress ? player.onProgress({ currentTime: sound.seconds() }) : stopReporting());
  const pause = () => {
    sound.pause();
    if (timer) report();
    stopReporting();
  };

  const sound = openSound(
    source,
    {
      onEnd: () => {
        // Android's player would go on playing from wherever it is moved to next.
        pause();
        whenEnded?.(true);
      },
      onInterrupted: () => player.onInterrupted?.(),
      onError: logUnhandled('SoundPlayer'),
    },
    options,
  );

  const player: SoundPlayer = {
    play: (onEnd) => {
      whenEnded = onEnd;
      if (player.onProgress && !timer) {
        report();
        timer = setInterval(report, PROGRESS_INTERVAL_MS);
      }
      sound.play();
    },
    pause,
    stop: () => {
      stopReporting();
      sound.pause();
      sound.seek(0);
    },
    seek: (milliseconds) => sound.seek(milliseconds / 1000),
    release: () => {
      stopReporting();
      sound.release();
    },
  };
  return player;
};

/** Plays what the audio recorder has recorded under that name. */
export const getCachedSoundPlayer = (fileName: string) => createSoundPlayer(audioRecorder.urlOf(fileName));

const CUES = {
  'muted.m4a': { en: require('./cues/en_muted.m4a'), sv: require('./cues/sv_muted.m4a') },
  'unmuted.m4a': { en: require('./cues/en_unmuted.m4a'), sv: require('./cues/sv_unmuted.m4a') },
};

/** Plays a cue of a live lesson, from its start each time. */
export const getLocalizedSoundPlayer = (fileName: keyof typeof CUES, locale: string = i18n.locale): SoundPlayer => {
  const player = createSoundPlayer(CUES[fileName][locale === 'sv' ? 'sv' : 'en'], { isDuringCall: true });
  const { play } = player;
  player.play = (onEnd) => {
    player.seek(0);
    play(onEnd);
  };
  return player;
};
