import { frame, type Point } from '@/core/horse-figure/geometry';
import { eye } from '@/core/horse-figure/head';
import {
  averageVector,
  getLinesIntersection,
  rotatePointAroundOrigin,
  type Vector,
  vectorsDistance,
} from '../figures/geometry';
import { poseFigure } from '../figures/pivots';
import { deleteSvgElements, type Places } from '../figures/svgEditing';
import { forehandOf, headOf, VERTICAL_FACE } from './forehand';
import {
  angleArc,
  axisLine,
  bodyColorOf,
  drawOnTop,
  interpolateRangeClamping,
  pairOfHorses,
  pivotCircle,
  polygon,
  svgDocument,
  templatePen,
  type Variant,
} from './toolkit';

export type NeckFigureType = 'neck' | 'jowl';
export type NeckAngles = { neckAngle?: number | null; jowlAngle?: number | null };

const BOX = { width: 320, height: 345 };
const SCALE = 3;
const POLL: Vector = [202, 93.5];
const pivots = {
  'ear-pivot': [177.266, 103.783],
  'eye-pivot': [188.653, 130.4],
  'nose-pivot': [188.65, 203.623],
  'withers-pivot': [22.2971, 102.786],
} as const;

/** Where the withers pivot lies on the standing horse. */
const WITHERS: Point = [19, 97];
const pen = templatePen(pivots['withers-pivot'], SCALE, WITHERS);
const headPen = templatePen(POLL, SCALE);

const onHorse = (from: Vector, to: Vector): Point => [(to[0] - from[0]) / SCALE, (from[1] - to[1]) / SCALE];

const template = (neckAngle: number, face: number, color: string) => {
  const ear = frame(WITHERS, neckAngle)(...onHorse(pivots['withers-pivot'], pivots['ear-pivot']));
  return svgDocument(
    BOX.width,
    BOX.height,
    `<g id="horse-neck">
${forehandOf({ joint: ear, toPoll: onHorse(pivots['ear-pivot'], POLL), face }, pen, color)}
<g id="head">
${headOf(headPen, color)}
<path d="${headPen(eye(VERTICAL_FACE))}" fill="#FFFFFF" fill-opacity="0.5"/>
</g>
${Object.entries(pivots)
  .map(([id, place]) => pivotCircle(id, place))
  .join('\n')}
</g>`,
  );
};

const jowlMarks = (places: Places<keyof typeof pivots>, jowlAngle: number, variant: Variant) => {
  const { 'withers-pivot': withers, 'ear-pivot': ear, 'eye-pivot': eyePlace, 'nose-pivot': nose } = places;
  // The template's lines are a hair off square, so those of a straight jowl would still meet, far away.
  const crossing = jowlAngle % 180 === 0 ? null : getLinesIntersection([withers, ear], [eyePlace, nose]);
  const center = crossing ?? eyePlace;
  const radius = vectorsDistance(center, averageVector(eyePlace, nose));
  // Straight to the nose the clip's edge would cut through the ring of a high neck with an open jowl.
  const underJaw = rotatePointAroundOrigin(nose, center, jowlAngle / 3);
  const clip = polygon(center, withers, [withers[0], center[1] + 2 * radius], underJaw, nose);
  const color = jowlAngle >= 89.5 ? '#01FFB7' : '#FFC960';
  return [angleArc({ center, radius, clip }, color, variant), axisLine(eyePlace, nose)];
};

/** The fourth number follows the second, so that `getSvgViewboxSize` still gives the frame. */
const translateSvgViewboxVertically = (svg: string, dy: number) => {
  const found = svg.match(/viewBox="(\S+) (\S+) (\S+) ([^"]+)"/);
  if (!found) throw new Error('Failed to find viewbox');
  const [whole, left, top, right, bottom] = found;
  const shifted = (edge?: string) => Math.round(Number(edge) - dy);
  return svg.replace(whole, `viewBox="${left} ${shifted(top)} ${right} ${shifted(bottom)}"`);
};

const createSingleHorseSvg = (angles: NeckAngles, figureType: NeckFigureType, variant: Variant) => {
  const [neckAngle, jowlAngle] = [angles.neckAngle ?? 0, angles.jowlAngle ?? 90];
  const face = neckAngle + jowlAngle - 90;
  const { svg, places } = poseFigure(
    template(neckAngle, face, bodyColorOf(variant)),
    {
      'withers-pivot': { parent: null, rotation: 0 },
      'ear-pivot': { parent: 'withers-pivot', rotation: -neckAngle },
      'eye-pivot': { parent: 'ear-pivot', rotation: -face },
      'nose-pivot': { parent: 'ear-pivot', rotation: -face },
    },
    { turning: { head: 'eye-pivot' } },
  );
  const marked =
    figureType === 'jowl'
      ? drawOnTop(svg, ...jowlMarks(places, jowlAngle, variant))
      : deleteSvgElements(svg, ['eye-pivot', 'nose-pivot']);
  return translateSvgViewboxVertically(
    drawOnTop(marked, axisLine(places['withers-pivot'], places['ear-pivot'])),
    interpolateRangeClamping(neckAngle, [0, 60], [-12, 40]),
  );
};

export type NeckFigure = { figureType: NeckFigureType; current: NeckAngles; compare?: NeckAngles | null };

export const createHorseNeckSvg = ({ figureType, current, compare }: NeckFigure) => {
  const single = createSingleHorseSvg(current, figureType, 'current');
  if (!compare) return single;
  const compared = createSingleHorseSvg(compare, figureType, 'compare');
  return svgDocument(420, BOX.height, pairOfHorses(single, compared, { box: BOX, comparedAt: [160, -5], fades: true }));
};
