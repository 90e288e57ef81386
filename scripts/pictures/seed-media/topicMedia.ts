import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { coats } from '../../../src/core/horse-figure/coats';
import { strideLength } from '../../../src/core/horse-figure/gaits';
import type { Figure } from '../../../src/core/horse-figure/horseFigure';
import { show } from '../film';
import { drawnHorse, placed, stroked } from '../markup';
import { landscape } from '../scenery/landscape';
import { type Light, lights } from '../scenery/lights';
import { GRAZING, inHand, jumpFence, railFence } from '../scenery/scenes';

const WIDTH = 800;
const HEIGHT = 400;
const GROUND = 352;
const SCALE = 1.6;

type Subject = (coat: Light['figure'], light: Light) => string;

const centred = (content: string, x = WIDTH / 2) => placed(x, GROUND, SCALE, content);

const ridden =
  (gait: Figure['gait'], phase: number, more?: Partial<Figure>): Subject =>
  (coat) =>
    centred(drawnHorse({ gait, phase, seat: 'upright', ...more }, coat));

const alongFence =
  (subject: Subject): Subject =>
  (coat, light) =>
    railFence(-10, 15, light.sun) + subject(coat, light);

const collected = alongFence(ridden('trot', 0.37, { pose: { neck: 48, face: 12 } }));
const galloping = ridden('canter', 0.2, { seat: 'light' });
const led: Subject = (coat) => centred(inHand(coat, 1), 360);
const grazing: Subject = (coat) => centred(drawnHorse({ gait: 'stand', pose: GRAZING }, coat), 380);
const young: Subject = (coat) => centred(drawnHorse({ gait: 'canter', phase: 0.7 }, coat));

const jumping: Subject = (coat, light) =>
  placed(WIDTH / 2 + 26, GROUND, 1.4, jumpFence(light)) +
  placed(WIDTH / 2, GROUND, 1.42, drawnHorse({ gait: 'jump', phase: 0.36, seat: 'jumping' }, coat));

const overPoles: Subject = (coat, light) =>
  stroked([215, 335, 455, 575].map((x) => `M${x} ${GROUND + 8}l26-14`).join(''), '#e8825d', 9) +
  ridden('trot', 0.87, { seat: 'light' })(coat, light);

const { dawn, day, arena, winter } = lights;
const { bay, chestnut, grey } = coats;

const thumbnails: Record<string, [Subject, Light, Light['figure']]> = {
  'sitting-trot': [collected, day, bay],
  'hacking-alone': [ridden('walk', 0.16), dawn, dawn.figure],
  poles: [overPoles, arena, bay],
  'soft-hands': [alongFence(ridden('walk', 0.4)), arena, arena.figure],
  'canter-aids': [alongFence(ridden('canter', 0.2)), day, chestnut],
  'winter-riding': [ridden('walk', 0.66), winter, bay],
  'first-course': [jumping, day, bay],
  'hill-work': [galloping, dawn, grey],
  leading: [alongFence(led), day, chestnut],
  'clean-tolt': [ridden('tolt', 0.56), winter, chestnut],
  'see-a-stride': [jumping, arena, arena.figure],
  transitions: [collected, dawn, grey],
  spooking: [ridden('stand', 0, { pose: { neck: 58, face: 40 } }), day, chestnut],
  'cross-country': [jumping, dawn, dawn.figure],
  loading: [led, arena, bay],
  'jump-off': [alongFence(galloping), day, grey],
  'film-your-ride': [ridden('trot', 0.12), winter, winter.figure],
  'webinar-nerves': [jumping, dawn, grey],
  'webinar-feeding': [alongFence(grazing), day, bay],
  'webinar-judge': [collected, arena, arena.figure],
  'webinar-young-horse': [young, day, chestnut],
  'webinar-fitness': [galloping, arena, bay],
  'webinar-five-gaits': [ridden('tolt', 0.06), dawn, dawn.figure],
  'webinar-rider-body': [ridden('walk', 0.9), day, grey],
};

/** `seed` gives each its own hills and sun. */
const outdoors = (subject: string, light: Light, seed: number, grass = { period: WIDTH, shift: 0 }) => {
  const land = landscape(light, WIDTH, HEIGHT);
  return [
    land.sky(290, { x: seed % 2 ? 150 : 660, y: 120 + (seed % 5) * 22, radius: 28 }),
    land.hills(0, { base: 262, height: 34, period: 900, seed }),
    land.mist(286, seed),
    land.hills(1, { base: 298, height: 18, period: 760, seed: seed + 3, trees: 20 + (seed % 3) * 20, treeSize: 36 }),
    land.hills(2, { base: 330, height: 10, period: 1500, seed: seed + 1 }),
    land.mist(342, seed + 70),
    land.ground(GROUND),
    light === winter ? land.snowfall() : land.grass(GROUND, 13, grass.period, grass.shift),
    subject,
  ].join('');
};

export const TOPIC_FORMAT = { field: [WIDTH, HEIGHT], pixels: { width: WIDTH, height: HEIGHT } } as const;

export const drawThumbnails = async (page: Page, assets: string) => {
  mkdirSync(join(assets, 'topics'), { recursive: true });
  for (const [seed, [name, [subject, light, coat]]] of Object.entries(thumbnails).entries()) {
    await show(page, { ...TOPIC_FORMAT, content: outdoors(subject(coat, light), light, seed) });
    await page.screenshot({ path: join(assets, `topics/${name}.jpg`), quality: 85 });
  }
};

const striding = (gait: 'walk' | 'tolt', strides: number, draw: (phase: number) => string) => (time: number) => {
  const period = strideLength(gait) * SCALE * strides;
  return outdoors(draw(time * strides), day, 4, { period, shift: time * period });
};

/** What the analyses' clips don't show; they end as they begin. */
export const topicClips = {
  tolt: striding('tolt', 4, (phase) => ridden('tolt', phase)(chestnut, day)),
  'free-walk': striding('walk', 2, (phase) => centred(drawnHorse({ gait: 'walk', phase }, chestnut))),
};
