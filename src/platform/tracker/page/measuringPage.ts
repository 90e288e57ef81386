import type { FinishedClip, TrackerEvent, TrackingOptions } from '../contract';
import { trackingError } from '../events';
import { anglesOf, type FrameAngles, medianAngles } from '../measuring/angles';
import type { Landmarks } from '../measuring/landmarks';
import { openCamera } from './camera';
import { type ReadFile, startModel } from './model';
import { startRecorder, type WriteChunk } from './recorder';
import { drawSkeleton } from './skeleton';
import { createSurface, type Quarters, resize } from './surface';
import { track } from './tracking';

type Host = { readFile: ReadFile; emit(event: TrackerEvent): void };

/** Camera, models, preview and recording. A browser runs it as it is, a phone inside a web view. */
export const createMeasuringPage = ({ readFile, emit }: Host) => {
  const preview = createSurface({ width: 1, height: 1 });
  preview.canvas.style.cssText = 'position:absolute;left:50%;top:50%;object-fit:cover';
  const element = document.createElement('div');
  element.style.cssText = 'position:absolute;inset:0;overflow:hidden;background:#000;container-type:size';
  element.append(preview.canvas);

  let run: AbortController | undefined;
  let clip: { end(): Promise<number>; frames: FrameAngles[] } | undefined;

  /** Turned back, so that the screen shows what lies behind the phone. */
  const layOut = (turnedBy: Quarters) => {
    const [width, height] = turnedBy === 0 ? ['100cqw', '100cqh'] : ['100cqh', '100cqw'];
    const transform = `translate(-50%, -50%) rotate(${-90 * turnedBy}deg)`;
    Object.assign(preview.canvas.style, { width, height, transform });
  };

  const show = (frame: HTMLCanvasElement, turnedBy: Quarters, body?: Landmarks) => {
    layOut(turnedBy);
    // A clip keeps the size that it began with.
    if (!clip) resize(preview, frame);
    const { width, height } = preview.canvas;
    preview.setTransform(width / frame.width, 0, 0, height / frame.height, 0, 0);
    preview.drawImage(frame, 0, 0);
    if (!body) return;
    drawSkeleton(preview, body);
    clip?.frames.push(anglesOf(body));
  };

  const failureOf = (failed: AbortController) => (error: unknown) => {
    if (failed.signal.aborted) return;
    failed.abort();
    emit(trackingError(error));
  };

  const stop = async () => run?.abort();

  return {
    element,
    stop,

    start: async ({ trackingMode, isColoredPreview }: TrackingOptions) => {
      run?.abort();
      const thisRun = new AbortController();
      run = thisRun;
      const { signal } = thisRun;
      try {
        const [camera, detector, pose] = await Promise.all([
          openCamera(element, signal, failureOf(thisRun)),
          startModel('detector', readFile, signal),
          trackingMode === 'rider' ? startModel('pose', readFile, signal) : undefined,
        ]);
        signal.throwIfAborted();
        preview.canvas.style.filter = isColoredPreview ? '' : 'grayscale(1)';
        resize(preview, { width: camera.video.videoWidth, height: camera.video.videoHeight });
        const isFilming = () => clip !== undefined;
        track({ camera, detector, pose, emit, isFilming, onFrame: show }).catch(failureOf(thisRun));
      } catch (error) {
        thisRun.abort();
        throw error;
      }
    },

    startClip: async (write: WriteChunk) => {
      if (!run || run.signal.aborted) throw new Error('The camera is off.');
      if (clip) throw new Error('A clip is being recorded already.');
      clip = { end: startRecorder(preview.canvas, write, failureOf(run)), frames: [] };
    },

    stopClip: async (): Promise<FinishedClip> => {
      if (!clip) throw new Error('No clip is being recorded.');
      const { end, frames } = clip;
      clip = undefined;
      return { durationMillis: await end(), metrics: medianAngles(frames) };
    },
  };
};
