import { type Frame, type Outline, pathOf, trace } from '@/core/horse-figure/geometry';
import { farEar, features, forelock, nearEar, nostril, profile } from '@/core/horse-figure/head';
import { type Ring, ringSegment } from './gauge';
import { deleteSvgElement, getCirclesCoordinates, setElementNewPositionAndRotation } from './svgEditing';

const SCALE = 3.8;
const BODY = '#2F3836';
const DETAIL = '#56615E';

/** The app's horse with its face hanging straight down, and its eye in the middle of the picture. */
const hanging: Frame = (x, y) => [144 + (y + 4.6) * SCALE, -143.5 - (x - 12.2) * SCALE];

const path = (outline: Outline, fill: string) => `<path d="${pathOf(outline)}" fill="${fill}"/>`;

const { cheek, mouth, innerEar } = features(hanging);
const skull = [...profile(hanging), ...trace(hanging, 6, -17.6, 1.4, -14.6, -1, -9, -0.8, -2)];

const neck = trace(hanging, 4, 0, -1, -4, -2.8, -13, -1.6, -24, 1, -32, 10, -33, 18.6, -31, 14.6, -24, 12.6, -17);

const meter: Ring = { center: [144, 144], inner: 124.2, outer: 134.7 };
const band = (from: number, to: number) => ringSegment(meter, 180 - to, 180 - from);

const template = `<svg width="288" height="288" viewBox="0 0 288 288" fill="none" xmlns="http://www.w3.org/2000/svg">
<defs>
<linearGradient id="neck-fade" x1="92" y1="135" x2="47" y2="140" gradientUnits="userSpaceOnUse">
<stop offset="0" stop-color="${BODY}"/>
<stop offset="1" stop-color="${BODY}" stop-opacity="0"/>
</linearGradient>
</defs>
<g id="horse-head-figure">
<g id="meter">
<path id="background" d="${band(-31.2, 145)}" fill="#DBDBDB"/>
<path id="good" d="${band(-5, 25)}" fill="#01C78F"/>
</g>
<g id="head">
${path(farEar(hanging), DETAIL)}
<path id="head-shape" d="${pathOf(skull)}" fill="${BODY}" stroke="#636363" stroke-width="0.4"/>
${path(neck, 'url(#neck-fade)')}
${path(nearEar(hanging), BODY)}
${[forelock(hanging), cheek, mouth, innerEar, nostril(hanging)].map((outline) => path(outline, DETAIL)).join('\n')}
<path id="nose-arrow" d="M142.9 244H145.9V268H152.4L144.382 284L136.4 268H142.9Z" fill="${BODY}"/>
<circle id="eye" cx="144.079" cy="143.503" r="5.34192" fill="#15FFFF"/>
<circle id="nose" cx="144.171" cy="229.108" r="4.5556" fill="#15FFFF"/>
<path id="head-line" d="M144.171 143.494L144.171 229.027" stroke="#43FFFA" stroke-width="3"/>
<circle id="head-pivot" cx="114.377" cy="110.374" r="7.13043" fill="#424242" stroke="#FFFFFF" stroke-width="9"/>
</g>
<circle id="eye-pivot" cx="144" cy="144" r="4" fill="#FF0000"/>
</g>
</svg>`;

/** Turns about the eye; a positive angle swings the nose forward. The gauge alone tells whether that is good. */
export const createHorseHeadSvg = (headAngle: number) => {
  const eye = getCirclesCoordinates(template, ['eye-pivot'])['eye-pivot'];
  return deleteSvgElement(setElementNewPositionAndRotation(template, 'head', eye, eye, -headAngle, eye), 'eye-pivot');
};
