import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { OpenSound } from './contract';

export const openSound: OpenSound = (url, { onEnd, onError }) => {
  setAudioModeAsync({ playsInSilentMode: true }).catch(onError);
  // Left to itself the player ends the iPhone's audio session when it pauses, which stops a video beside it.
  const player = createAudioPlayer(url, { keepAudioSessionActive: true });
  const listening = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (error) onError(new Error(error));
    else if (didJustFinish) onEnd();
  });
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    seek: (seconds) => {
      player.seekTo(seconds).catch(onError);
    },
    seconds: () => player.currentTime,
    release: () => {
      listening.remove();
      player.pause();
      player.remove();
      player.release();
    },
  };
};
