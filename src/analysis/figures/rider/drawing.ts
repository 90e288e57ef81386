import { type Knot, type Outline, pathOf } from '@/core/horse-figure/geometry';
import { type Ring, ringSegment } from '../gauge';
import type { Vector } from '../geometry';

export const RIDER_SIZE = { width: 302, height: 380 } as const;

export const tones = {
  jacket: '#2E3735',
  limb: '#5E6865',
  thigh: '#36413E',
  foot: '#4B5552',
  skin: '#8C9693',
  saddle: '#A3AEAB',
  flap: '#B7C1BE',
  pad: '#FFFFFF',
  horse: '#9CADAB',
} as const;

/** Every line and joint gets its own colour when the figure is posed. */
const UNPOSED = '#07D2FF';

/** Knots of a template, as "x y" between commas; "!" after one makes it a corner. */
export const knots = (text: string): Outline =>
  text.split(',').map((knot): Knot => {
    const [x = 0, y = 0] = knot.trim().split(' ').map(Number.parseFloat);
    return knot.endsWith('!') ? [x, -y, 'corner'] : [x, -y];
  });

export const mirrored = (outline: Outline, axis: number) =>
  outline.map(([x, y, kind]): Knot => (kind ? [2 * axis - x, y, kind] : [2 * axis - x, y]));

export const shape = (outline: Outline, fill: string, id?: string) =>
  `<path${id ? ` id="${id}"` : ''} d="${pathOf(outline)}" fill="${fill}"/>`;

/** With a faint rim for a shadow: a blur would cost a phone a bitmap for every limb in a list. */
export const raisedShape = (outline: Outline, fill: string, id?: string) =>
  shape(outline, fill, id).replace('/>', ' stroke="#000000" stroke-opacity="0.1" stroke-width="2.4"/>');

export const seam = (d: string, color: string, width = 1) =>
  `<path d="${d}" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

export const group = (id: string, ...elements: string[]) => [`<g id="${id}">`, ...elements, '</g>'].join('\n');

export const line = (id: string, from: Vector, to: Vector) =>
  `<path id="${id}" d="M${from.join(' ')}L${to.join(' ')}" stroke="${UNPOSED}" stroke-width="2.20956"/>`;

export const joint = (name: string, [x, y]: Vector, fill = UNPOSED) =>
  `<circle id="${name}-pivot" cx="${x}" cy="${y}" r="6" fill="${fill}"/>`;

type Zone = [id: string, fill: string, from: number, to: number];

/** The narrower zones come last, so that they lie on top. */
export const gauge = (id: string, ring: Ring, ...zones: Zone[]) =>
  group(
    id,
    ...zones.map(([zone, fill, from, to]) => `<path id="${zone}" d="${ringSegment(ring, from, to)}" fill="${fill}"/>`),
  );

/** The horse is only hinted at: it fades away from the saddle, and what lies around the figure shows through. */
export const horseFade = ([x, y]: Vector, radius: number) =>
  `<radialGradient id="horse-fade" cx="${x}" cy="${y}" r="${radius}" fx="${x}" fy="${y}" gradientUnits="userSpaceOnUse">
<stop offset="0.55" stop-color="${tones.horse}" stop-opacity="0.34"/>
<stop offset="1" stop-color="${tones.horse}" stop-opacity="0"/>
</radialGradient>`;

export const HORSE_FILL = 'url(#horse-fade)';
export const THIGH_FILL = 'url(#thigh-shading)';

export const riderTemplate = (definitions: string, drawing: string) =>
  `<svg width="${RIDER_SIZE.width}" height="${RIDER_SIZE.height}" viewBox="0 0 ${RIDER_SIZE.width} ${RIDER_SIZE.height}" fill="none" xmlns="http://www.w3.org/2000/svg">
<defs>
<radialGradient id="thigh-shading" cx="50%" cy="60%" r="60%" fx="50%" fy="60%">
<stop offset="0" stop-color="#46524F"/>
<stop offset="1" stop-color="${tones.thigh}"/>
</radialGradient>
${definitions}
</defs>
${drawing}
</svg>`;
