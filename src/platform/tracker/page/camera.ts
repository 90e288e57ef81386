import { openMainCamera } from './mainCamera';

export type Camera = {
  video: HTMLVideoElement;
  /** Resolves when there is a frame that wasn't taken yet, with how many have come since the last. */
  nextFrame(): Promise<number>;
};

/** The camera runs until `stopped` says so. A phone takes it from an app in the background; it comes back with the app. */
export const openCamera = async (
  parent: HTMLElement,
  stopped: AbortSignal,
  onLost: (error: unknown) => void,
): Promise<Camera> => {
  const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true });
  // Safari gives no frames of a video that isn't in the page.
  video.style.cssText = 'position:absolute;width:1px;height:1px';
  parent.prepend(video);

  let track: MediaStreamTrack | undefined;
  let wake = () => {};
  stopped.addEventListener('abort', () => {
    track?.stop();
    video.remove();
    wake();
  });

  const connect = async () => {
    const stream = await openMainCamera();
    [track] = stream.getVideoTracks();
    if (stopped.aborted) track?.stop();
    stopped.throwIfAborted();
    track?.addEventListener('ended', resume);
    video.srcObject = stream;
    await video.play();
  };

  let isResuming = false;
  const resume = () => {
    if (document.hidden || isResuming) return;
    isResuming = true;
    (track?.readyState === 'live' ? video.play() : connect())
      .catch((error) => document.hidden || onLost(error))
      .finally(() => {
        isResuming = false;
      });
  };

  await connect();
  document.addEventListener('visibilitychange', resume, { signal: stopped });

  let presented = 0;
  let waiting = 0;
  const onFrame: VideoFrameRequestCallback = (_, { presentedFrames }) => {
    if (stopped.aborted) return;
    // A busy page isn't called for every frame, and a camera that came back counts anew.
    waiting += Math.max(1, presentedFrames - presented);
    presented = presentedFrames;
    video.requestVideoFrameCallback(onFrame);
    wake();
  };
  video.requestVideoFrameCallback(onFrame);

  return {
    video,
    nextFrame: async () => {
      if (waiting === 0 && !stopped.aborted) await new Promise<void>((resolve) => (wake = resolve));
      stopped.throwIfAborted();
      const frames = waiting;
      waiting = 0;
      return frames;
    },
  };
};
