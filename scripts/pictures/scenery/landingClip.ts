import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { strideLength } from '../../../src/core/horse-figure/gaits';
import { FRAME_RATE, film, show } from '../film';
import { drawnHorse, placed } from '../markup';
import { landscape } from './landscape';
import { lights } from './lights';

const [WIDTH, HEIGHT] = [576, 1024];
const PIXELS = { width: 720, height: 1280 };
const FRAMES = 12 * FRAME_RATE;
const STRIDES = 10;
const HORIZON = 490;
const GROUND = 570;
const SCALE = 1.22;
const TRAVEL = strideLength('walk') * SCALE * STRIDES;

const light = lights.dawn;
const land = landscape(light, WIDTH, HEIGHT);

/** At `time` 1 everything is back in its place, so that the clip can repeat. */
const riderAtDawn = (time: number) =>
  [
    land.sky(HORIZON + 30, { x: 392, y: HORIZON - 18, radius: 31 }, [0, 0.52, 0.75, 0.91, 1]),
    land.hills(0, { base: HORIZON + 8, height: 24, period: 900, seed: 1.2 }),
    land.mist(HORIZON + 28, 3),
    land.hills(1, { base: HORIZON + 38, height: 16, period: 700, seed: 4, trees: 40, treeSize: 22 }),
    land.hills(2, {
      base: HORIZON + 62,
      height: 6,
      period: TRAVEL / 3,
      shift: (time * TRAVEL) / 3,
      seed: 2.2,
      trees: 9,
      treeSize: 40,
    }),
    land.mist(GROUND - 8, 70),
    land.ground(GROUND),
    land.grass(GROUND, 12, TRAVEL / 2, time * TRAVEL),
    placed(
      262,
      GROUND,
      SCALE,
      drawnHorse({ gait: 'walk', phase: 0.16 + time * STRIDES, seat: 'upright' }, light.figure),
    ),
  ].join('');

/** Films the clip behind the sign-in, and its first picture. */
export const filmLanding = async (page: Page, folder: string) => {
  const picture = { field: [WIDTH, HEIGHT], pixels: PIXELS } as const;
  await film(page, join(folder, 'landing.mp4'), { ...picture, frames: FRAMES, coarseness: 25, drawAt: riderAtDawn });
  await show(page, { ...picture, content: riderAtDawn(0) });
  await page.screenshot({ path: join(folder, 'landing.jpg'), quality: 82 });
};

/** The same ride as a phone held sideways would film it, for the videos of the stand-in's seed. */
export const cutRideClip = (landingClip: string, clip: string) => {
  const options = '-vf crop=720:406:0:370 -c:v libx264 -crf 26 -g 30 -movflags +faststart';
  execFileSync('ffmpeg', ['-loglevel', 'error', '-y', '-i', landingClip, ...options.split(' '), clip]);
};
