import { type Pace, strideLength } from '@/core/horse-figure/gaits';
import { fraction, frame, oval, type Point, ribbon } from '@/core/horse-figure/geometry';
import { outlinesOf, skeletonOf } from '@/core/horse-figure/horseFigure';
import { joinedPath } from './toolkit';

/** Path data of one moment of a stride, from the back to the front. */
type StrideFrame = Record<'ground' | 'far' | 'near' | 'marks', string>;

export const STRIDE_VIEW_BOX = '-100 -146 210 151';

const FRAMES_PER_STRIDE = 60;
const DASHES_PER_STRIDE = 5;
const GROUND = { from: -88, to: 98 };

/** Dashes that pass as fast as a hoof that stands on them. */
const groundAt = (gait: Pace, phase: number) => {
  const step = strideLength(gait) / DASHES_PER_STRIDE;
  let path = '';
  for (let x = GROUND.from - step * fraction(phase * DASHES_PER_STRIDE); x < GROUND.to; x += step) {
    const [start, end] = [Math.max(x, GROUND.from), Math.min(x + step * 0.7, GROUND.to)];
    if (start < end) path += `M${start.toFixed(1)} 0.6H${end.toFixed(1)}v1.2H${start.toFixed(1)}Z`;
  }
  return path;
};

const boneLine = (...joints: Point[]) =>
  joints.flatMap((joint, index) => {
    const next = joints[index + 1];
    const dot = oval(frame(joint, 0), 0, 0, 1.6);
    return next ? [dot, ribbon([joint, next], () => 0.8)] : [dot];
  });

const drawFrame = (gait: Pace, phase: number): StrideFrame => {
  const layers = outlinesOf({ gait, phase });
  const outlines = (...parts: string[]) =>
    layers.filter(({ part }) => parts.includes(part)).map(({ outline }) => outline);
  const { rightFore: fore, rightHind: hind } = skeletonOf({ gait, phase });
  return {
    ground: groundAt(gait, phase),
    far: joinedPath(outlines('far')),
    near: joinedPath(outlines('body', 'mane', 'hoof')),
    marks: joinedPath([
      ...outlines('eye').slice(0, 1),
      ...boneLine(fore.elbow, fore.knee, fore.fetlock),
      ...boneLine(hind.hip, hind.stifle, hind.hock, hind.fetlock),
    ]),
  };
};

const drawn: Partial<Record<Pace, StrideFrame[]>> = {};

/** Drawn when first asked for, and then shared by all horses of that gait. Whole `strides` don't count. */
export const strideFrame = (gait: Pace, strides: number) => {
  const index = Math.floor(fraction(strides) * FRAMES_PER_STRIDE);
  drawn[gait] ??= [];
  drawn[gait][index] ??= drawFrame(gait, index / FRAMES_PER_STRIDE);
  return drawn[gait][index];
};
