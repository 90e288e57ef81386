import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { OpenSound } from './contract';

export const openSound: OpenSound = (source, { onEnd, onInterrupted, onError }, { isDuringCall } = {}) => {
  if (!isDuringCall) setAudioModeAsync({ playsInSilentMode: true }).catch(onError);
  // Left to itself the player ends the iPhone's audio session when it pauses, which stops a video beside it.
  const player = createAudioPlayer(source, { keepAudioSessionActive: true });
  let isPaused = false;
  let isHeard = false;
  const listening = player.addListener('playbackStatusUpdate', ({ didJustFinish, error, playing, isBuffering }) => {
    const wasHeard = isHeard;
    isHeard = playing && !isPaused;
    if (error) onError(new Error(error));
    else if (didJustFinish) onEnd();
    // After a call or back in front, the library resumes what played before, though it has been paused since.
    else if (playing && isPaused) player.pause();
    else if (wasHeard && !playing && !isPaused && !isBuffering) {
      isPaused = true;
      onInterrupted();
    }
  });
  return {
    play: () => {
      isPaused = false;
      isHeard = false;
      try {
        player.play();
      } catch (error) {
        // During a call an iPhone gives the sound to no app.
        isPaused = true;
        onError(error);
        onInterrupted();
      }
    },
    pause: () => {
      isPaused = true;
      player.pause();
    },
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
