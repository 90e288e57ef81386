import type { TrackerEvent } from '../contract';
import { DETECTOR_INPUT_SIDE, findHorse, findRider, scaled } from '../measuring/detection';
import { createFollower } from '../measuring/following';
import { createFrameRateMeter } from '../measuring/frameRate';
import { type Landmarks, readLandmarks } from '../measuring/landmarks';
import type { Camera } from './camera';
import type { Model } from './model';
import { createSurface, drawTurned, type Quarters } from './surface';

const DETECTION_MILLIS = 1000;
/** Short, since a moving rider soon leaves the place that the detector names. */
const SEARCH_MILLIS = 250;
/** The screen keeps upright, and the camera's picture with it: for who holds the phone on its side, the horse lies. */
const WAYS_TO_HOLD: Quarters[] = [0, 1, 3];

type Tracking = {
  camera: Camera;
  detector: Model<'detector'>;
  /** Without it the target is a horse, of which nothing is measured. */
  pose?: Model<'pose'>;
  emit(event: TrackerEvent): void;
  /** A clip can't change its shape. */
  isFilming(): boolean;
  /** The landmarks are of this very frame: over a newer one they would float beside the rider. */
  onFrame(frame: HTMLCanvasElement, turnedBy: Quarters, body?: Landmarks): void;
};

/** Runs until the camera or a model fails or is stopped, and rejects then. */
export const track = ({ camera, detector, pose, emit, isFilming, onFrame }: Tracking) => {
  const { video } = camera;
  const follower = createFollower();
  const meter = createFrameRateMeter((fps) => emit({ name: 'liveFpsChange', payload: { fps } }));
  let turn: Quarters = 0;
  const drawVideo = (surface: CanvasRenderingContext2D, turnedBy: Quarters) =>
    drawTurned(surface, { picture: video, width: video.videoWidth || 1, height: video.videoHeight || 1 }, turnedBy);

  /** Every third look is for a phone that is held another way by now. */
  const turnOfLook = (look: number) => {
    if (look % 3 < 2 || follower.isDetected() || isFilming()) return turn;
    const others = WAYS_TO_HOLD.filter((way) => way !== turn);
    return others[Math.floor(look / 3) % others.length] ?? turn;
  };

  const keepDetecting = async () => {
    const view = createSurface({ width: 1, height: 1 });
    for (let look = 0; ; look++) {
      const began = performance.now();
      const turnedBy = turnOfLook(look);
      drawVideo(view, turnedBy);
      const side = Math.max(view.canvas.width, view.canvas.height);
      const box = (pose ? findRider : findHorse)(await detector(view.canvas, { x: 0, y: 0, side }));
      if (box) turn = turnedBy;
      const scale = side / DETECTOR_INPUT_SIDE;
      const wasDetected = follower.isDetected();
      follower.detected(box && scaled(box, scale), performance.now());
      const isDetected = follower.isDetected();
      if (isDetected !== wasDetected) emit({ name: 'detectionStatusChange', payload: { isDetected } });
      const period = follower.crop() ? DETECTION_MILLIS : SEARCH_MILLIS;
      await new Promise((resolve) => setTimeout(resolve, began + period - performance.now()));
    }
  };

  const keepMeasuring = async () => {
    const frame = createSurface({ width: 1, height: 1 });
    for (;;) {
      const cameraFrames = await camera.nextFrame();
      const turnedBy = turn;
      drawVideo(frame, turnedBy);
      const crop = follower.crop();
      if (crop && pose) {
        const body = readLandmarks(await pose(frame.canvas, crop), crop);
        onFrame(frame.canvas, turnedBy, follower.posed(body, crop) ? body : undefined);
      } else onFrame(frame.canvas, turnedBy);
      if (crop) meter.count(pose ? 1 : cameraFrames, performance.now());
      else meter.interrupt();
    }
  };

  return Promise.all([keepDetecting(), keepMeasuring()]);
};
