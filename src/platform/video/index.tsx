import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { appState } from '../app-state';
import { screenCovers } from '../modal-host/screenCovers';
import { orientation } from '../orientation';
import type { VideoProps } from './contract';

export type { VideoHandle, VideoProps } from './contract';

const PROGRESS_INTERVAL_SECONDS = 0.25;

const warn = (error: unknown) => console.warn('Video', error);

export const Video = (props: VideoProps) => {
  const { ref, source, muted = false, repeat = false, paused = false, controls = false } = props;
  const { playsInBackground = false, resizeMode = 'contain', style, onLoad, onProgress, onEnd, onError } = props;
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(source);
  const [isFullscreen, setIsFullscreen] = useState(false);

  useEffect(() => {
    player.muted = muted;
  }, [player, muted]);

  useEffect(() => {
    // The documented default, but an iPhone's is to stop other apps' music, even for a muted video.
    player.audioMixingMode = 'auto';
    player.loop = repeat;
    player.staysActiveInBackground = playsInBackground;
    player.timeUpdateEventInterval = onProgress ? PROGRESS_INTERVAL_SECONDS : 0;
  }, [player, repeat, playsInBackground, onProgress]);

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  // The system stops a video when the app is left, and a silent loop has no button that would start it again.
  const isSilentLoop = muted && repeat && !controls && !isFullscreen;
  useEffect(() => {
    // Android stays awake for a video that has never played, too.
    player.keepScreenOnWhilePlaying = isFullscreen || !(paused || isSilentLoop);
    if (paused || !isSilentLoop) return;
    return appState.listen((state) => {
      if (state === 'active') player.play();
    });
  }, [player, paused, isSilentLoop, isFullscreen]);

  // Back from the whole screen, an iPhone's player starts again in its small frame, with the sound that may have been
  // turned on there, and nothing in the frame could stop either.
  useEffect(() => {
    if (isFullscreen) return;
    if (muted) player.muted = true;
    if (paused) player.pause();
  }, [player, muted, paused, isFullscreen]);

  // Android's whole screen turns with the phone by itself, an iPhone's only as far as the app does.
  useEffect(() => {
    if (!isFullscreen || Platform.OS !== 'ios') return;
    orientation.unlockAll().catch(warn);
    const uncover = screenCovers.add(() => view.current?.exitFullscreen().catch(warn));
    return () => {
      uncover();
      orientation.restore().catch(warn);
    };
  }, [isFullscreen]);

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) => {
    // Android may draw no picture of a paused video before it has been moved.
    if (paused && Platform.OS === 'android') player.currentTime = 0;
    onLoad?.({ durationSeconds: duration });
    if (!props.onAspectRatio) return;
    const tell = (size?: { width: number; height: number }) => {
      if (size?.width && size.height) props.onAspectRatio?.(size.width / size.height);
    };
    // The track of a clip that was filmed upright lies on its side; only a picture of it is turned.
    player.generateThumbnailsAsync([0], { maxWidth: 320, maxHeight: 320 }).then(
      ([picture]) => tell(picture ?? track?.size),
      () => tell(track?.size),
    );
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentSeconds: currentTime }));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(error);
  });

  useImperativeHandle(
    ref,
    () => ({
      seek: (seconds) => {
        player.currentTime = seconds;
        if (!paused) player.play();
      },
      presentFullscreen: async () => view.current?.enterFullscreen(),
    }),
    [player, paused],
  );

  // Android's usual surface can't be cut: a picture that covers its frame would reach beyond it.
  const surfaceType = resizeMode === 'cover' ? 'textureView' : 'surfaceView';
  return (
    <VideoView
      surfaceType={surfaceType}
      ref={view}
      player={player}
      nativeControls={controls || isFullscreen}
      contentFit={isFullscreen ? 'contain' : resizeMode}
      onFirstFrameRender={props.onFirstPicture}
      onFullscreenEnter={() => setIsFullscreen(true)}
      onFullscreenExit={() => {
        setIsFullscreen(false);
        props.onFullscreenExit?.();
      }}
      style={style}
    />
  );
};
