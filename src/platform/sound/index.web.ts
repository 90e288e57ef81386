import { assetAddress } from '../browser/assetAddress';
import type { OpenSound } from './contract';

const wasPausedMeanwhile = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const openSound: OpenSound = (source, { onEnd, onInterrupted, onError }) => {
  const audio = new Audio(assetAddress(source));
  let isPaused = false;
  audio.onended = onEnd;
  audio.onpause = () => {
    if (audio.paused && !audio.ended && !isPaused) onInterrupted();
  };
  return {
    play: () => {
      isPaused = false;
      audio.play().catch((error: unknown) => wasPausedMeanwhile(error) || onError(error));
    },
    pause: () => {
      isPaused = true;
      audio.pause();
    },
    seek: (seconds) => {
      audio.currentTime = seconds;
    },
    seconds: () => audio.currentTime,
    release: () => {
      audio.onended = null;
      audio.onpause = null;
      audio.pause();
    },
  };
};
