import { createElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetAddress } from '../browser/assetAddress';
import { isStoredFile, readLocalFile } from '../browser/localFile';
import type { VideoProps } from './contract';

export type { VideoHandle, VideoProps } from './contract';

/** Browsers hold sound back until the person has touched the page; the video then waits for its own button. */
const refusedByBrowser = () => undefined;

/** None while a stored file is being looked up. One that is gone keeps its address, so that the player reports it. */
const usePlayableAddress = (uri: string) => {
  const [opened, setOpened] = useState<{ uri: string; address: string }>();
  useEffect(() => {
    if (!isStoredFile(uri)) return;
    let isWanted = true;
    const opening = readLocalFile(uri).then(URL.createObjectURL, () => uri);
    opening.then((address) => isWanted && setOpened({ uri, address }));
    return () => {
      isWanted = false;
      setOpened(undefined);
      opening.then(URL.revokeObjectURL);
    };
  }, [uri]);
  if (!isStoredFile(uri)) return uri;
  return opened?.uri === uri ? opened.address : undefined;
};

/** An iPhone's browser knows only its own older way. */
const enterFullscreen = (video: HTMLVideoElement & { webkitEnterFullscreen?(): void }) =>
  document.fullscreenEnabled ? video.requestFullscreen() : video.webkitEnterFullscreen?.();

export const Video = (props: VideoProps) => {
  const { ref, source, muted = false, repeat = false, paused = false, controls = false } = props;
  const { resizeMode = 'contain', style, onLoad, onProgress, onEnd, onError, onFullscreenExit } = props;
  const element = useRef<HTMLVideoElement>(null);
  const src = usePlayableAddress(assetAddress(source));
  const [isFullscreen, setIsFullscreen] = useState(false);

  // Another source starts from a standstill.
  useEffect(() => {
    if (paused || !src) element.current?.pause();
    else element.current?.play().catch(refusedByBrowser);
  }, [paused, src]);

  useImperativeHandle(
    ref,
    () => ({
      seek: (seconds) => {
        if (!element.current) return;
        element.current.currentTime = seconds;
        if (!paused) element.current.play().catch(refusedByBrowser);
      },
      presentFullscreen: async () => {
        if (element.current) await enterFullscreen(element.current);
      },
    }),
    [paused],
  );

  useEffect(() => {
    const follow = () => {
      const hasEntered = document.fullscreenElement === element.current;
      setIsFullscreen(hasEntered);
      if (!hasEntered && paused) element.current?.pause();
      if (!hasEntered && isFullscreen) onFullscreenExit?.();
    };
    document.addEventListener('fullscreenchange', follow);
    return () => document.removeEventListener('fullscreenchange', follow);
  }, [paused, isFullscreen, onFullscreenExit]);

  // The frame that it came from may let every press pass through.
  const fit = isFullscreen ? { objectFit: 'contain', pointerEvents: 'auto' } : { objectFit: resizeMode };

  const video = createElement('video', {
    ref: element,
    src,
    muted,
    loop: repeat,
    controls: controls || isFullscreen,
    playsInline: true,
    style: { width: '100%', height: '100%', ...fit },
    onLoadedData: () => {
      const { duration = 0, videoWidth: width = 0, videoHeight: height = 0 } = element.current ?? {};
      onLoad?.({ durationSeconds: duration });
      if (width && height) props.onAspectRatio?.(width / height);
      props.onFirstPicture?.();
    },
    onTimeUpdate: () => onProgress?.({ currentSeconds: element.current?.currentTime ?? 0 }),
    onEnded: onEnd,
    onError: () => onError?.({ message: element.current?.error?.message ?? '' }),
  });
  return <View style={[styles.frame, style]}>{video}</View>;
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
