import { BIT, headFrame } from '../../../src/core/horse-figure/head';
import { type Figure, skeletonOf } from '../../../src/core/horse-figure/horseFigure';
import { drawnHorse, filled, painted, placed, short, stroked } from '../markup';
import { onFoot } from '../onFoot';
import { landscape, spruce } from './landscape';
import { type Light, lights } from './lights';

export const SCENE = { width: 800, height: 500 };

// A profile shows only the middle band, with the person's photo over its centre: so the horse is high and to the right.
const GROUND = 352;
const HORSE_X = 616;

const onGround = (content: string, x = HORSE_X, scale = 1.14) => placed(x, GROUND, scale, content);
const horseIn = (light: Light, figure: Figure, x?: number, scale?: number) =>
  onGround(drawnHorse(figure, light.figure), x, scale);

/** Sky and three ridges in mist, which most scenes share. */
const countryside = (light: Light, seed: number, sun: { x: number; y: number }, trees = 34) => {
  const land = landscape(light, SCENE.width, SCENE.height);
  const backdrop = [
    land.sky(290, { ...sun, radius: 30 }),
    land.hills(0, { base: 272, height: 30, period: 900, seed }),
    land.mist(292, seed),
    land.hills(1, { base: 300, height: 18, period: 760, seed: seed + 3, trees, treeSize: 26 }),
    land.hills(2, { base: 330, height: 10, period: 1500, seed: seed + 1 }),
    land.mist(342, seed + 70),
  ].join('');
  return { land, backdrop, turf: land.ground(GROUND) + land.grass(GROUND, 13, SCENE.width) + land.foreground(GROUND) };
};

export const railFence = (from: number, posts: number, color: string) => {
  const uprights = Array.from({ length: posts }, (_, post) => `M${from + post * 62} ${GROUND}v-58`).join('');
  const rails = [48, 26].map((height) => `M${from} ${GROUND - height}h${(posts - 1) * 62}`).join('');
  return stroked(uprights, color, 5) + stroked(rails, color, 3.5);
};

const arena = () => {
  const light = lights.arena;
  const { land, backdrop } = countryside(light, 2.4, { x: 420, y: 218 }, 60);
  const letters = { K: 'M-4-6v12M4-6-4 1M-1-1 4 6', E: 'M4-6h-8v12h8M-4 0h6', H: 'M-4-6v12M4-6v12M-4 0h8' };
  const markers = Object.values(letters).map((letter, index) =>
    placed(
      70 + index * 330,
      GROUND - 27,
      1,
      filled('M-10-14h20l4 41h-28z', light.sun) + stroked(letter, light.figure.body, 2),
    ),
  );
  return [
    backdrop,
    stroked(`M0 ${GROUND - 17}h800M0 ${GROUND - 7}h800`, light.sun, 3.5),
    ...markers,
    land.ground(GROUND),
    land.foreground(GROUND),
    horseIn(light, { gait: 'trot', phase: 0.37, seat: 'upright', pose: { neck: 48, face: 12 } }),
  ].join('');
};

export const jumpFence = (light: Light) => {
  const dark = light.figure.body;
  // The poles lie across the horse's way, so from the side they are short and run into the picture.
  const poles = [66, 45, 24].map((height) => `M-10 ${-height}L24 ${short(-14 - height * 0.88)}`).join('');
  return [
    stroked('M24-13v-68M33-17v-54M24-70l9 4M24-52l9 1M24-34l9-1', light.figure.far, 3.5),
    stroked(poles, light.sun, 5.5),
    `<path d="${poles}" fill="none" stroke="#e8825d" stroke-width="5.5" stroke-dasharray="0 7 7 0"/>`,
    stroked('M-10 0v-78M-24 0v-60M-10-64l-14 10M-10-43l-14 8M-10-22l-14 7', dark, 4.5),
  ].join('');
};

const jump = () => {
  const light = lights.day;
  const { backdrop, turf } = countryside(light, 5.1, { x: 250, y: 176 });
  return (
    backdrop +
    onGround(jumpFence(light), HORSE_X + 20, 1.08) +
    turf +
    placed(HORSE_X, GROUND, 1.1, drawnHorse({ gait: 'jump', phase: 0.36, seat: 'jumping' }, light.figure))
  );
};

const forest = () => {
  const light = lights.dawn;
  const { backdrop, turf } = countryside(light, 7.3, { x: 440, y: 222 }, 70);
  const stand = (color: string, ...trees: [x: number, size: number][]) =>
    filled(trees.map(([x, size]) => spruce(x, GROUND + 4, size)).join(''), color);
  return [
    backdrop,
    stand(light.land[2], [110, 190], [205, 170], [262, 120], [305, 84]),
    stand(light.land[3], [28, 330], [150, 250], [800, 290]),
    turf,
    horseIn(light, { gait: 'canter', phase: 0.2, seat: 'light' }),
  ].join('');
};

const meadow = () => {
  const light = lights.day;
  const { backdrop, turf } = countryside(light, 1.2, { x: 420, y: 190 });
  return [
    backdrop,
    railFence(-10, 6, light.land[2]),
    placed(170, GROUND, 0.74, drawnHorse({ gait: 'stand', pose: GRAZING }, light.figure)),
    turf,
    horseIn(light, { gait: 'walk', phase: 0.16, seat: 'upright' }),
  ].join('');
};

export const GRAZING = { neck: -39, face: 12 };

const mountain = () => {
  const light = lights.winter;
  const land = landscape(light, SCENE.width, SCENE.height);
  return [
    land.sky(290, { x: 470, y: 226, radius: 26 }),
    filled('M0 232 62 186l34 18 92-82 48 46 30-14 78 74 70 30 120 8 96-30 84-62 40 30 46-18V400H0z', light.land[0]),
    filled(
      'M188 122l48 46-22-6-4 24-20-26-18 20-4-16-30 2zM714 174l40 30-26-4-10 14-12-16-26 2zM62 186l34 18-26 2-12 10-6-10-14-2z',
      light.land[3],
    ),
    `<g fill-opacity=".45">${filled('M188 122l48 46 30-14 78 74 70 30-170 30-34-70 4-36zM714 174l40 30 46-18v100h-70l-22-60zM62 186l34 18 20 70-44-30z', light.land[1])}</g>`,
    land.mist(272, 4),
    land.hills(1, { base: 292, height: 24, period: 820, seed: 3.3 }),
    land.hills(2, { base: 328, height: 12, period: 1100, seed: 6.1, trees: 26, treeSize: 34 }),
    land.mist(342, 40),
    land.snowfall(),
    land.ground(GROUND - 4),
    land.foreground(GROUND),
    `<ellipse cx="${HORSE_X + 6}" cy="${GROUND}" rx="92" ry="4" fill="${light.land[0]}" fill-opacity=".6"/>`,
    horseIn(light, { gait: 'tolt', phase: 0.56, seat: 'upright' }, HORSE_X, 1.08),
  ].join('');
};

/** The rider walks at her horse's head with a slack rope. */
export const inHand = (coat: Light['figure'], ropeWidth: number) => {
  const figure: Figure = { gait: 'walk', phase: 0.16, pose: { neck: 32, face: 36 } };
  const [x, y] = headFrame(skeletonOf(figure))(...BIT).map(short);
  const rope = stroked(`M${x} -${y}Q${x} -52 112-62`, coat.leather, ropeWidth);
  return drawnHorse(figure, coat) + rope + painted(coat.jacket, ...onFoot(130, [112, 62]));
};

const stable = () => {
  const light = lights.arena;
  const { backdrop, turf } = countryside(light, 8.6, { x: 392, y: 214 });
  const dark = light.figure.far;
  const barn = [
    filled('M30 0v-96H16l46-52h82l-2-16h-5l17-14 17 14h-5l-2 16h70l46 52h-14V0z', dark),
    filled(
      'M126 0v-58q28-20 56 0V0zM54-66h26v22H54zM88-66h26v22H88zM194-66h26v22h-26zM228-66h26v22h-26z',
      light.sky[3],
    ),
    stroked('M154 0v-68M67-66v22M101-66v22M207-66v22M241-66v22', dark, 2),
  ].join('');
  return (
    backdrop + onGround(barn, 10, 1) + railFence(290, 4, dark) + turf + onGround(inHand(light.figure, 1), 590, 1.08)
  );
};

export const scenes = {
  arena: arena(),
  jump: jump(),
  forest: forest(),
  meadow: meadow(),
  mountain: mountain(),
  stable: stable(),
};
