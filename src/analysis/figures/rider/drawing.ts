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
  saddle: '#97A3A0',
  pad: '#FFFFFF',
  horse: '#DCE2E0',
  mane: '#BFC9C6',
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

/** The horse is only hinted at: it fades out before it meets the picture's edges. */
const fade = (id: string, from: Vector, to: Vector, color: string) =>
  `<linearGradient id="${id}" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="${color}"/>
<stop offset="1" stop-color="${color}" stop-opacity="0"/>
</linearGradient>`;

export const fading = {
  neck: 'url(#neck-fade)',
  mane: 'url(#mane-fade)',
  legs: 'url(#legs-fade)',
  tail: 'url(#tail-fade)',
} as const;

/** The side view's horse fills the picture's width; without it only the saddle is left. */
export const removeHorse = (svg: string) => svg.replace(/<g id="horse">[\s\S]*?<\/g>/, '');

export const THIGH_FILL = 'url(#thigh-shading)';

export const riderTemplate = (drawing: string) =>
  `<svg width="${RIDER_SIZE.width}" height="${RIDER_SIZE.height}" viewBox="0 0 ${RIDER_SIZE.width} ${RIDER_SIZE.height}" fill="none" xmlns="http://www.w3.org/2000/svg">
<defs>
<radialGradient id="thigh-shading" cx="50%" cy="60%" r="60%" fx="50%" fy="60%">
<stop offset="0" stop-color="#46524F"/>
<stop offset="1" stop-color="${tones.thigh}"/>
</radialGradient>
${fade('neck-fade', [52, 0], [2, 0], tones.horse)}
${fade('mane-fade', [52, 0], [2, 0], tones.mane)}
${fade('legs-fade', [0, 338], [0, 379], tones.horse)}
${fade('tail-fade', [0, 325], [0, 379], tones.mane)}
<clipPath id="frame">
<rect width="${RIDER_SIZE.width}" height="${RIDER_SIZE.height}"/>
</clipPath>
</defs>
${drawing}
</svg>`;
