import { coats } from '../../../src/core/horse-figure/coats';
import { headFrame } from '../../../src/core/horse-figure/head';
import { type Figure, skeletonOf } from '../../../src/core/horse-figure/horseFigure';
import { colors } from '../../../src/core/theme/colors';
import type { Still } from '../film';
import { disc, drawnHorse, filled, painted, placed, stroked } from '../markup';
import { onFoot } from '../onFoot';
import { PORTRAIT, portraits } from '../portraits';
import { landscape } from '../scenery/landscape';
import { lights } from '../scenery/lights';
import { riderAtDawn, trackedRide } from './toolClips';

const SIDE = 600;

/** Somebody films from the middle of a circle, on whose far side the horse passes. */
const filmingFromTheCentre = () => {
  const light = lights.day;
  const land = landscape(light, SIDE, SIDE);
  const ring = (look: string) => `<ellipse cx="300" cy="415" rx="255" ry="135" ${look}/>`;
  const arrow = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${filled('M14 0-12 14-6 0-12-14z', colors.deepGreen)}</g>`;
  const shade = (x: number, y: number, across: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="6" fill="${light.figure.body}" opacity=".16"/>`;
  const phone = `<rect x="19" y="-97" width="5" height="15" rx="1.5" fill="${colors.richBlack}" transform="rotate(-18 21 -90)"/>`;
  return [
    land.sky(210, { x: 96, y: 104, radius: 26 }),
    land.hills(0, { base: 178, height: 24, period: 900, seed: 1.2 }),
    land.hills(1, { base: 208, height: 14, period: 700, seed: 4, trees: 44, treeSize: 28 }),
    filled('M0 236H600V600H0z', '#f3e6c8'),
    stroked('M0 222h600M0 233h600', light.sun, 4),
    ring('fill="none" stroke="#e7d4ac" stroke-width="44"'),
    ring(`fill="none" stroke="${colors.deepGreen}" stroke-width="4" stroke-linecap="round" stroke-dasharray="10 14"`),
    arrow(45, 415, -90),
    arrow(555, 415, 90),
    arrow(300, 550, 180),
    `<radialGradient id="view" gradientUnits="userSpaceOnUse" cx="314" cy="342" r="270"><stop stop-color="${colors.velor.green}" stop-opacity=".7"/><stop offset="1" stop-color="${colors.velor.green}" stop-opacity="0"/></radialGradient>`,
    filled('M314 342 330 0H600V316z', 'url(#view)'),
    shade(428, 300, 76),
    placed(424, 300, 1.05, drawnHorse({ gait: 'trot', phase: 0.37, seat: 'upright' }, coats.bay)),
    shade(286, 464, 36),
    placed(286, 464, 1.35, painted(light.figure.body, ...onFoot(0, [21, 84])) + phone),
  ].join('');
};

const blurredHorse = () => {
  const [portrait] = Object.values(portraits);
  // Drawn a little too large, since a blur thins out at the edges.
  return `<filter id="blur"><feGaussianBlur stdDeviation="7"/></filter><g filter="url(#blur)">${placed(-26, -26, 1.2, portrait ?? '')}</g>`;
};

const SLIDE = { field: [550, 600], pixels: { width: 825, height: 900 } } as const;

/** The line of the face against the vertical, which is what the head's angle measures. */
const headCarriage = () => {
  const land = landscape(lights.day, ...SLIDE.field);
  const figure: Figure = { gait: 'trot', phase: 0.37, pose: { neck: 50, face: 12 } };
  const head = headFrame(skeletonOf(figure));
  const [[x, y], [endX, endY]] = [head(2, 5.5), head(50, 5.5)];
  const [scale, plumb] = [6, `M${x} ${-y}v48`];
  const measure = [
    `<g opacity=".45">${filled(`${plumb}A48 48 0 0 0 ${endX} ${-endY}z`, colors.velor.green)}</g>`,
    `<g stroke-dasharray="1.2 1.8">${stroked(plumb, colors.white, 0.6)}</g>`,
    stroked(`M${x} ${-y}L${endX} ${-endY}`, colors.deepGreen, 0.7),
    disc(x, -y, 1.5, colors.deepGreen),
    disc(endX, -endY, 1.5, colors.deepGreen),
  ];
  return [
    land.sky(560, { x: 90, y: 110, radius: 30 }),
    land.hills(0, { base: 520, height: 24, period: 900, seed: 1.2 }),
    land.hills(1, { base: 570, height: 16, period: 700, seed: 4, trees: 36, treeSize: 36 }),
    placed(420 - x * scale, 140 + y * scale, scale, drawnHorse(figure, coats.bay) + measure.join('')),
  ].join('');
};

export const featurePictures: Record<string, Still> = {
  'velor/features/rider-tracking.jpg': {
    ...SLIDE,
    content: trackedRide(riderAtDawn, { field: SLIDE.field, ground: 540, scale: 2.65, density: 1 }).drawAt(0),
  },
  'velor/features/horse-head.jpg': { ...SLIDE, content: headCarriage() },
};

export const toolPictures: Record<string, Still> = {
  'velor/horse-track-tip.jpg': {
    field: [SIDE, SIDE],
    pixels: { width: 900, height: 900 },
    content: filmingFromTheCentre(),
  },
  'diary/blurry-horse.png': {
    field: [PORTRAIT, PORTRAIT],
    pixels: { width: 160, height: 160 },
    content: blurredHorse(),
  },
};
