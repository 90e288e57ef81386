import { coats } from '../../src/core/horse-figure/coats';
import { disc, drawnHorse, filled, placed, stroked } from './markup';
import { headAndNeck } from './portraits';
import { landscape } from './scenery/landscape';
import { lights } from './scenery/lights';
import { inHand } from './scenery/scenes';

export const STABLE_POSTER = 256;
export const CLUB_POSTER = { width: 800, height: 336 };

/** A horse looks over the door of its box, beside its bucket of feed. */
const insideStable = () => {
  const boards = Array.from({ length: 8 }, (_, board) => `M${16 + board * 32} 0v256`).join('');
  const horse = { coat: coats.bay, muzzle: '#4a2a1c', blaze: '#fbf4ea', neck: 52, face: 36 };
  return [
    filled('M0 0h256v256H0z', '#f6dcae'),
    stroked(boards, '#ebc993', 2),
    disc(150, 96, 92, '#fff3d666'),
    placed(-4, 4, 1, headAndNeck(horse, 232)),
    filled('M0 204h256v52H0z', '#21605a'),
    filled('M0 198h256v12H0z', '#17484a'),
    stroked('M150 190l-8-16M160 190l-1-20M172 190l7-18M182 190l12-12', '#d9a53f', 3),
    filled('M140 190q27-20 54 0z', '#e8bb55'),
    filled('M136 190h62l-8 46h-46z', '#fc916b'),
    stroked('M135 191h64', '#e8764d', 6),
  ].join('');
};

/** The words stand in the dark upper sky, the curve covers the lowest strip. */
const ridersWithHorses = () => {
  const light = lights.dawn;
  const land = landscape(light, CLUB_POSTER.width, CLUB_POSTER.height);
  const ground = 292;
  const rider = (x: number, phase: number) =>
    placed(x, ground, 0.86, drawnHorse({ gait: 'walk', phase, seat: 'upright' }, light.figure));
  return [
    land.sky(270, { x: 450, y: 226, radius: 22 }),
    land.hills(0, { base: 252, height: 20, period: 900, seed: 2.2 }),
    land.hills(1, { base: 274, height: 12, period: 760, seed: 5.2, trees: 40, treeSize: 22 }),
    land.mist(286, 30),
    land.ground(ground),
    land.foreground(ground),
    rider(170, 0.16),
    rider(345, 0.62),
    placed(535, ground, 0.86, inHand(light.figure, 1)),
  ].join('');
};

export const feedPosters = { insideStable: insideStable(), ridersWithHorses: ridersWithHorses() };
