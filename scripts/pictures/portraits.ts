import { mane, trunkAndNeck, underNeck } from '../../src/core/horse-figure/body';
import { type Coat, coats } from '../../src/core/horse-figure/coats';
import { type Outline, pathOf, ribbon } from '../../src/core/horse-figure/geometry';
import { eye, farEar, features, forelock, headFrame, nearEar, nostril, skull } from '../../src/core/horse-figure/head';
import { skeletonOf } from '../../src/core/horse-figure/horseFigure';
import { painted, placed, short } from './markup';
import { landscape } from './scenery/landscape';
import { type Light, lights } from './scenery/lights';

export const PORTRAIT = 256;

type Sitter = { coat: Coat; muzzle: string; blaze?: string; neck: number; face: number; wind?: number };

const faint = (opacity: number, fill: string, ...outlines: Outline[]) =>
  `<g fill-opacity="${opacity}">${painted(fill, ...outlines)}</g>`;

/** Head and neck on a square field, so that a circle cut from it keeps ears and muzzle. */
export const headAndNeck = ({ coat, muzzle, blaze, ...pose }: Sitter, field: number) => {
  const skeleton = skeletonOf({ gait: 'stand', pose });
  const head = headFrame(skeleton);
  const face = features(head);
  const neck = trunkAndNeck(skeleton);
  const throatShade = ribbon([head(5, -9), ...underNeck(skeleton).slice(1)], (part) => 20 * part ** 0.7);
  const [x, y] = head(11.5, -12);
  const scale = field / 70;
  return placed(
    short(field / 2 - x * scale),
    short(field * 0.52 + y * scale),
    short(scale * 10) / 10,
    [
      painted(coat.far, farEar(head)),
      painted(coat.body, neck),
      `<clipPath id="neck"><path d="${pathOf(neck)}"/></clipPath>`,
      `<g clip-path="url(#neck)">${faint(0.4, coat.far, throatShade)}</g>`,
      painted(coat.body, skull(head)),
      faint(0.7, coat.far, face.cheek),
      faint(0.75, muzzle, face.muzzle),
      blaze ? painted(blaze, face.blaze) : '',
      painted(coat.mane, mane(skeleton), forelock(head)),
      painted(coat.body, nearEar(head)),
      painted(coat.far, face.innerEar),
      painted(coat.eye, eye(head), nostril(head), face.mouth),
      painted('#fff', face.glint),
    ].join(''),
  );
};

const portrait = (light: Light, sitter: Sitter) => {
  const land = landscape(light, PORTRAIT, PORTRAIT);
  return [
    land.sky(200, { x: 150, y: 226, radius: 16 }),
    land.hills(0, { base: 204, height: 12, period: 330, seed: sitter.face }),
    land.hills(1, { base: 228, height: 9, period: 300, seed: sitter.neck, trees: 14, treeSize: 24 }),
    headAndNeck(sitter, PORTRAIT),
  ].join('');
};

/** The horses of the seed. */
export const portraits = {
  saga: portrait(lights.day, { coat: coats.bay, muzzle: '#4a2a1c', blaze: '#fbf4ea', neck: 56, face: 36 }),
  bella: portrait(lights.dawn, { coat: coats.grey, muzzle: '#9aa3a3', neck: 54, face: 40 }),
  max: portrait(lights.winter, {
    coat: coats.chestnut,
    muzzle: '#8f4c29',
    blaze: '#fbf4ea',
    neck: 55,
    face: 30,
    wind: 0.4,
  }),
};
