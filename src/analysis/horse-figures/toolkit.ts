import { clamp, mix, type Outline, type Point, pathOf } from '@/core/horse-figure/geometry';
import type { Vector } from '../figures/geometry';
import { convertSvgTagToSymbol } from '../figures/svgEditing';

export const HorseFigureColor = { CURRENT_HORSE: '#2D3634', COMPARE_HORSE: '#D5D5D5' } as const;

export type Variant = 'current' | 'compare';

export const bodyColorOf = (variant: Variant) =>
  variant === 'current' ? HorseFigureColor.CURRENT_HORSE : HorseFigureColor.COMPARE_HORSE;

type Range = readonly [start: number, end: number];

export const interpolateRangeClamping = (value: number, [fromStart, fromEnd]: Range, [toStart, toEnd]: Range) =>
  mix(toStart, toEnd, clamp((value - fromStart) / (fromEnd - fromStart)));

const runsClockwise = (outline: Outline) =>
  outline.reduce((area, [x, y], index) => {
    const [nextX, nextY] = outline[(index + 1) % outline.length] ?? [x, y];
    return area + (nextX - x) * (nextY + y);
  }, 0) > 0;

/** One path for several outlines. They must all run the same way round, or their overlaps become holes. */
export const joinedPath = (outlines: Outline[]) =>
  outlines.map((outline) => pathOf(runsClockwise(outline) ? outline : [...outline].reverse())).join('');

/** Takes the horse's own measures, which count upward, into a template: `origin` lands on `place`. */
export const templatePen =
  ([placeX, placeY]: Vector, scale: number, [originX, originY]: Point = [0, 0]) =>
  (...outlines: Outline[]) =>
    joinedPath(
      outlines.map((outline) =>
        outline.map(([x, y, kind]) => {
          const point = [placeX + (x - originX) * scale, (y - originY) * scale - placeY] as const;
          return kind ? [...point, kind] : point;
        }),
      ),
    );

export const svgDocument = (width: number, height: number, content: string, viewWidth = width) =>
  `<svg width="${width}" height="${height}" viewBox="0 0 ${viewWidth} ${height}" fill="none" xmlns="http://www.w3.org/2000/svg">
${content}
</svg>`;

export const pivotCircle = (id: string, [x, y]: Vector) =>
  `<circle id="${id}" cx="${x}" cy="${y}" r="5" fill="#FFFFFF"/>`;

export const drawOnTop = (svg: string, ...elements: string[]) =>
  svg.replace('</svg>', `${elements.join('\n')}\n</svg>`);

export const axisLine = ([x1, y1]: Vector, [x2, y2]: Vector) =>
  `<line x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}" stroke="#FFFFFF" stroke-width="2"/>`;

export const jointDot = ([x, y]: Vector) => `<circle cx="${x}" cy="${y}" r="5" fill="white"/>`;

export const polygon = (...corners: Vector[]) => `M${corners.map((corner) => corner.join(' ')).join('L')}Z`;

export type Arc = { center: Vector; radius: number; clip: string; clipRule?: 'evenodd' };

/** A thick ring, of which only the part inside `clip` shows. */
export const angleArc = ({ center: [x, y], radius, clip, clipRule }: Arc, color: string, variant: Variant) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="transparent" stroke="${color}" stroke-width="20" clip-path="url(#${variant}_arcClip)"/>
<clipPath id="${variant}_arcClip"><path d="${clip}" clip-rule="${clipRule ?? 'nonzero'}"/></clipPath>`;

type Pairing = {
  /** Of each horse. */
  box: { width: number; height: number };
  comparedAt: Vector;
  /** Lets a body that runs out of its box on the left end softly. */
  fades: boolean;
};

/** A phone doesn't cut a symbol at its box, so neither shall a browser. */
const symbolOf = (svg: string, id: Variant) =>
  convertSvgTagToSymbol(svg, id).replace(' viewBox=', ' overflow="visible"$&');

/** How far the ears of a raised head may stand above a figure's frame. */
export const HEADROOM = 36;

/** The compared horse behind the current one. */
export const pairOfHorses = (current: string, compare: string, { box, comparedAt: [x, y], fades }: Pairing) => {
  const size = `width="${box.width}" height="${box.height}"`;
  const compared = `<use href="#compare" x="${x}" y="${y}" ${size}/>`;
  const fade = `<defs>
<linearGradient id="fadeGradient"><stop offset="0" stop-color="#FFFFFF" stop-opacity="0"/><stop offset="0.2" stop-color="#FFFFFF"/></linearGradient>
<mask id="fade"><rect x="${x}" y="${-HEADROOM}" width="${box.width}" height="${box.height + 2 * HEADROOM}" fill="url(#fadeGradient)"/></mask>
</defs>`;
  return [
    ...(fades ? [fade] : []),
    symbolOf(current, 'current'),
    symbolOf(compare, 'compare'),
    // On the use element itself the mask would be shifted by its x once more.
    fades ? `<g mask="url(#fade)">${compared}</g>` : compared,
    `<use href="#current" x="0" y="0" ${size}/>`,
  ].join('\n');
};
