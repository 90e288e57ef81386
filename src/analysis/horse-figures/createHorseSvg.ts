import { mix, type Point } from '@/core/horse-figure/geometry';
import { ringSegment } from '../figures/gauge';
import type { Vector } from '../figures/geometry';
import { poseFigure } from '../figures/pivots';
import { deleteSvgElement } from '../figures/svgEditing';
import { forehandOf, headOf } from './forehand';
import { HorseHeadThresholds } from './horseMetricTable';
import { pivotCircle, svgDocument, templatePen } from './toolkit';

export const WIDTH = 334;
export const HEIGHT = 288;

const BODY = '#2F3836';
const SCALE = 3.85;
const HEAD_PIVOT: Vector = [150.376, 86.374];
const EYE_PIVOT: Vector = [180.079, 119.766];
const POLL: Vector = [196.5, 72];

/** Where the head pivot lies on the standing horse. */
const JOINT: Point = [75, 109];
const TO_POLL: Point = [(POLL[0] - HEAD_PIVOT[0]) / SCALE, (HEAD_PIVOT[1] - POLL[1]) / SCALE];
const pen = templatePen(HEAD_PIVOT, SCALE, JOINT);
const head = headOf(templatePen(POLL, SCALE), BODY);

const { HEAD_BEHIND_THRESHOLD, HEAD_POKING_NOSE_THRESHOLD } = HorseHeadThresholds;

const band = (from: number, to: number) =>
  ringSegment({ center: EYE_PIVOT, inner: 124.2, outer: 134.7 }, 180 - to, 180 - from);

/** The neck's vertebrae dip from the poll to the shoulder. */
const spine = Array.from({ length: 8 }, (_, index) => {
  const part = index / 7;
  const [x, y] = [mix(124, -4, part), 92 + 60 * part + 62 * part ** 2 * (1.5 - part)];
  return `<circle id="${index}" cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="9" fill="#7F7F7F"/>`;
}).join('\n');

const template = (headAngle: number, grade: string) =>
  svgDocument(
    WIDTH,
    HEIGHT,
    `<clipPath id="frame"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath>
<g id="horse-figure" clip-path="url(#frame)">
<g id="meter">
<path id="background" d="${band(-31.2, 145)}" fill="#DBDBDB"/>
<path id="good" d="${band(HEAD_BEHIND_THRESHOLD, HEAD_POKING_NOSE_THRESHOLD)}" fill="#01C78F"/>
</g>
${forehandOf({ joint: JOINT, toPoll: TO_POLL, face: headAngle }, pen, BODY)}
<g id="spine">
${spine}
</g>
<g id="head">
${head}
<circle id="eye" cx="180.079" cy="119.503" r="5.3" fill="${grade}"/>
<circle id="nose" cx="180.171" cy="205.108" r="4.6" fill="${grade}"/>
<path id="head-line" d="M180.171 119.5V205" stroke="${grade}" stroke-width="3"/>
<path id="nose-arrow" d="M178.7 228h3v18h5.5l-7 14l-7-14h5.5Z" fill="${BODY}"/>
</g>
${pivotCircle('eye-pivot', EYE_PIVOT)}
<circle id="head-pivot" cx="${HEAD_PIVOT[0]}" cy="${HEAD_PIVOT[1]}" r="8" fill="#424242" stroke="#FFFFFF" stroke-width="7"/>
</g>`,
  );

export const createHorseSvg = (headAngle: number) => {
  const isGood = HEAD_BEHIND_THRESHOLD < headAngle && headAngle < HEAD_POKING_NOSE_THRESHOLD;
  const { svg } = poseFigure(
    template(headAngle, isGood ? '#01FFB7' : '#FFCA61'),
    { 'head-pivot': { parent: null, rotation: 0 }, 'eye-pivot': { parent: 'head-pivot', rotation: -headAngle } },
    { turning: { head: 'eye-pivot' }, following: { meter: 'eye-pivot' } },
  );
  return deleteSvgElement(svg, 'eye-pivot');
};
