import { coats } from '../../../src/core/horse-figure/coats';
import { strideLength } from '../../../src/core/horse-figure/gaits';
import { drawnHorse, placed } from '../markup';
import { landscape } from '../scenery/landscape';
import { lights } from '../scenery/lights';

export const PACE_CLIP = { width: 640, height: 360, seconds: 10 };
const GROUND = 318;
const SCALE = 1.5;

/** Strides in a clip; it is filmed for a fifth of them and then repeats. */
const strides = { walk: 10, trot: 15, canter: 15 };
export const REPEATS = 5;

const rideIn = (gait: keyof typeof strides) => (time: number) => {
  const land = landscape(lights.day, PACE_CLIP.width, PACE_CLIP.height);
  const count = strides[gait] / REPEATS;
  const travel = strideLength(gait) * SCALE * count;
  return [
    land.sky(250, { x: 520, y: 96, radius: 24 }),
    land.hills(0, { base: 226, height: 26, period: 900, seed: 1.2 }),
    land.hills(1, { base: 262, height: 14, period: 700, seed: 4, trees: 36, treeSize: 30 }),
    land.hills(2, { base: 296, height: 5, period: 1200, seed: 2.2 }),
    land.ground(GROUND),
    land.grass(GROUND, 11, travel, time * travel),
    placed(310, GROUND, SCALE, drawnHorse({ gait, phase: 0.3 + time * count, seat: 'upright' }, coats.bay)),
  ].join('');
};

/** The videos of the stand-in's analyses, at a time from 0 to 1. */
export const paceClips = { walk: rideIn('walk'), trot: rideIn('trot'), canter: rideIn('canter') };

export const posters = Object.fromEntries(Object.entries(paceClips).map(([pace, drawAt]) => [pace, drawAt(0)]));
