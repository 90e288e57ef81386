import type { TrackerEvent } from '../contract';
import { DETECTOR_INPUT_SIDE, findHorse, findRider, scaled } from '../measuring/detection';
import { createFollower } from '../measuring/following';
import { createFrameRateMeter } from '../measuring/frameRate';
import { type Landmarks, readLandmarks } from '../measuring/landmarks';
import type { Camera } from './camera';
import type { Model } from './model';
import { createSurface, resize } from './surface';

const DETECTION_MILLIS = 1000;
/** Short, since a moving rider soon leaves the place that the detector names. */
const SEARCH_MILLIS = 250;

type Tracking = {
  camera: Camera;
  detector: Model<'detector'>;
  /** Without it the target is a horse, of which nothing is measured. */
  pose?: Model<'pose'>;
  emit(event: TrackerEvent): void;
  /** The landmarks are of this very frame: over a newer one they would float beside the rider. */
  onFrame(frame: HTMLCanvasElement, body?: Landmarks): void;
};

/** Runs until the camera or a model fails or is stopped, and rejects then. */
export const track = ({ camera, detector, pose, emit, onFrame }: Tracking) => {
  const { video } = camera;
  const follower = createFollower();
  const meter = createFrameRateMeter((fps) => emit({ name: 'liveFpsChange', payload: { fps } }));
  const sizeOfVideo = () => ({ width: video.videoWidth, height: video.videoHeight });

  const keepDetecting = async () => {
    for (;;) {
      const began = performance.now();
      const side = Math.max(video.videoWidth, video.videoHeight, 1);
      const box = (pose ? findRider : findHorse)(await detector(video, { x: 0, y: 0, side }));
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
    const frame = createSurface(sizeOfVideo());
    for (;;) {
      const cameraFrames = await camera.nextFrame();
      resize(frame, sizeOfVideo());
      frame.drawImage(video, 0, 0);
      const crop = follower.crop();
      if (crop && pose) {
        const body = readLandmarks(await pose(frame.canvas, crop), crop);
        onFrame(frame.canvas, follower.posed(body, crop) ? body : undefined);
      } else onFrame(frame.canvas);
      if (crop) meter.count(pose ? 1 : cameraFrames, performance.now());
      else meter.interrupt();
    }
  };

  return Promise.all([keepDetecting(), keepMeasuring()]);
};
