import type { Box } from './detection';
import { type Landmarks, middleOf, type Point, type Square } from './landmarks';

const LOST_AFTER_MILLIS = 3000;
const MOST_MISSES = 5;
const WIDENING = 1.2;

const around = ({ x, y }: Point, side: number): Square => ({ x: x - side / 2, y: y - side / 2, side });

const centreOf = ({ x, y, side }: Square): Point => ({ x: x + side / 2, y: y + side / 2 });

const reachOf = (points: (Point | undefined)[], from: Point) =>
  Math.max(...points.map((point) => (point ? Math.max(Math.abs(point.x - from.x), Math.abs(point.y - from.y)) : 0)));

/**
 * Knows whether the target is in view, and where the pose model is to look next. That model finds a body in any
 * picture, so it only ever looks where the detector has lately seen a rider.
 */
export const createFollower = () => {
  let foundAt: number | undefined;
  let crop: Square | undefined;
  let misses = 0;

  return {
    isDetected: () => foundAt !== undefined,
    crop: () => crop,

    detected: (box: Box | undefined, now: number) => {
      if (box) {
        foundAt = now;
        const centre = { x: (box.left + box.right) / 2, y: (box.top + box.bottom) / 2 };
        const isOnTheRider = crop && reachOf([centre], centreOf(crop)) < crop.side / 2;
        if (isOnTheRider) return;
        crop = around(centre, 1.5 * Math.max(box.right - box.left, box.bottom - box.top));
        misses = 0;
      } else if (foundAt !== undefined && now - foundAt >= LOST_AFTER_MILLIS) {
        foundAt = undefined;
        crop = undefined;
      }
    },

    /** Gives whether the landmarks are the rider's. `seenIn` is the crop that they were found in. */
    posed: (body: Landmarks, seenIn: Square) => {
      // The detector has spoken meanwhile.
      if (seenIn !== crop) return false;
      const hips = middleOf(body.leftHip, body.rightHip);
      if (!hips || !(body.leftShoulder || body.rightShoulder)) {
        misses += 1;
        crop = misses < MOST_MISSES ? around(centreOf(seenIn), seenIn.side * WIDENING) : undefined;
        return false;
      }
      const shoulders = reachOf([body.leftShoulder, body.rightShoulder], hips);
      crop = around(hips, 2 * Math.max(1.9 * shoulders, 1.2 * reachOf(Object.values(body), hips)));
      misses = 0;
      return true;
    },
  };
};
