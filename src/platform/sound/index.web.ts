import { assetAddress } from '../browser/assetAddress';
import type { OpenSound } from './contract';

const wasPausedMeanwhile = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const openSound: OpenSound = (source, { onEnd, onError }) => {
  const audio = new Audio(assetAddress(source));
  audio.onended = onEnd;
  return {
    play: () => {
      audio.play().catch((error: unknown) => wasPausedMeanwhile(error) || onError(error));
    },
    pause: () => audio.pause(),
    seek: (seconds) => {
      audio.currentTime = seconds;
    },
    seconds: () => audio.currentTime,
    release: () => {
      audio.onended = null;
      audio.pause();
    },
  };
};
