import { strideLength } from '../../../src/core/horse-figure/gaits';
import type { Figure } from '../../../src/core/horse-figure/horseFigure';
import type { Clip } from '../film';
import { drawnHorse, placed } from '../markup';
import { landscape } from '../scenery/landscape';
import { type Light, lights } from '../scenery/lights';
import { trackingLines } from './trackingLines';

const STRIDES = 4;
const FRAMES_OF_A_STRIDE = 26;

type Ride = { light: Light; gait: 'trot' | 'canter'; tracked: keyof typeof trackingLines };

/** The app writes over the ground, so that begins above the texts. */
type Frame = { field: Clip['field']; ground: number; scale: number; density: number };

export const trackedRide = ({ light, gait, tracked }: Ride, { field, ground, scale, density }: Frame): Clip => {
  const [width, height] = field;
  const land = landscape(light, width, height);
  const travel = strideLength(gait) * scale * STRIDES;
  const drawAt = (time: number) => {
    const figure: Figure = { gait, phase: 0.37 + time * STRIDES, seat: 'upright' };
    return [
      land.sky(ground - 70, { x: width * 0.84, y: ground - 128, radius: 30 }),
      land.hills(0, { base: ground - 92, height: 26, period: 900, seed: 1.2 }),
      land.mist(ground - 70, 3),
      land.hills(1, { base: ground - 56, height: 16, period: 700, seed: 4, trees: 40, treeSize: 28 }),
      land.hills(2, {
        base: ground - 24,
        height: 6,
        period: travel / 3,
        shift: (time * travel) / 3,
        seed: 2.2,
        trees: 8,
        treeSize: 48,
      }),
      land.mist(ground - 8, 70),
      land.ground(ground),
      land.grass(ground, 14, travel / 2, time * travel),
      placed(width / 2 - 10 * scale, ground, scale, drawnHorse(figure, light.figure) + trackingLines[tracked](figure)),
    ].join('');
  };
  const pixels = { width: width * density, height: height * density };
  return { field, pixels, frames: STRIDES * FRAMES_OF_A_STRIDE, coarseness: 31, drawAt };
};

export const riderAtDawn: Ride = { light: lights.dawn, gait: 'trot', tracked: 'rider' };
const horseByDay: Ride = { light: lights.day, gait: 'trot', tracked: 'horse' };
const riderAtDusk: Ride = { light: lights.arena, gait: 'canter', tracked: 'rider' };

const card: Frame = { field: [600, 800], ground: 460, scale: 2.25, density: 1.2 };
const column: Frame = { field: [375, 800], ground: 530, scale: 1.8, density: 1.2 };
const page: Frame = { field: [600, 1280], ground: 680, scale: 2.4, density: 1.2 };

export const toolClips = {
  'velor/velor-tool.mp4': trackedRide(riderAtDawn, card),
  'velor/velor-half.mp4': trackedRide(riderAtDawn, column),
  'velor/tormi-tool.mp4': trackedRide(horseByDay, card),
  'velor/tormi-half.mp4': trackedRide(horseByDay, column),
};

export const onboardingClips = {
  'velor/onboarding-first.mp4': trackedRide(riderAtDawn, page),
  'velor/onboarding-last.mp4': trackedRide(riderAtDusk, page),
};
