/** Asked for plain MP4, Chromium records VP9, which an iPhone can't play. It is the second choice. */
const FORMATS = ['video/mp4;codecs=avc1', 'video/mp4'];
const CHUNK_MILLIS = 1000;
const BITS_PER_SECOND = 2_000_000;

/** The chunks come in order, and make a whole video wherever they end. */
export type WriteChunk = (chunk: Blob, durationMillis: number) => void | Promise<void>;

/** Records what is drawn on the canvas. Gives the operation that ends the clip and tells its length. */
export const startRecorder = (canvas: HTMLCanvasElement, write: WriteChunk, onFailure: (error: unknown) => void) => {
  const mimeType = FORMATS.find((format) => MediaRecorder.isTypeSupported(format));
  if (!mimeType) throw new Error('This device cannot record MP4.');
  const stream = canvas.captureStream();
  // Chromium ends a chunk only at a key frame.
  const options = { mimeType, videoBitsPerSecond: BITS_PER_SECOND, videoKeyFrameIntervalDuration: CHUNK_MILLIS };
  const recorder = new MediaRecorder(stream, options);

  let beforePause = 0;
  let since: number | undefined = performance.now();
  const length = () => Math.round(beforePause + (since === undefined ? 0 : performance.now() - since));
  const stopClock = () => {
    beforePause = length();
    since = undefined;
  };

  // No frames come in the background: the clip would hold one still picture for all that time.
  const followVisibility = () => {
    if (document.hidden && recorder.state === 'recording') {
      recorder.requestData();
      recorder.pause();
      stopClock();
    } else if (!document.hidden && recorder.state === 'paused') {
      recorder.resume();
      since = performance.now();
    }
  };

  let writtenMillis = 0;
  let written = Promise.resolve();
  recorder.ondataavailable = ({ data }) => {
    if (data.size === 0) return;
    const durationMillis = length();
    // Nothing is written after a chunk that failed: the clip ends there.
    written = written.then(async () => {
      await write(data, durationMillis);
      writtenMillis = durationMillis;
    });
    written.catch(onFailure);
  };
  recorder.onerror = ({ error }) => onFailure(error);
  // Listened for from the start: a recorder that fails ends by itself.
  const ended = new Promise((resolve) => recorder.addEventListener('stop', resolve)).then(stopClock);
  recorder.start(CHUNK_MILLIS);
  document.addEventListener('visibilitychange', followVisibility);

  return async () => {
    document.removeEventListener('visibilitychange', followVisibility);
    stopClock();
    if (recorder.state !== 'inactive') recorder.stop();
    await ended;
    for (const track of stream.getTracks()) track.stop();
    await Promise.allSettled([written]);
    if (writtenMillis === 0) throw new Error('Nothing was recorded.');
    return writtenMillis;
  };
};
