/*
 * Builds two SVG documents, a foreleg and a hindleg, whose elements the leg figures look up by id,
 * move and turn. Each outline is given in the horse's own measures around the joint it hangs from;
 * `templatePen` scales it and lands that joint on its pivot, and `part` wraps the path under an
 * id. The pivots follow as circles, so that joint positions can be read back out of the SVG.
 * Everything is computed once, when the module loads.
 */
import { trunkAndNeck } from '@/core/horse-figure/body';
import { standing } from '@/core/horse-figure/gaits';
import { frame, type Outline, oval, ribbon, sin, trace } from '@/core/horse-figure/geometry';
import { footOutline } from '@/core/horse-figure/legs';
import type { Vector } from '../../figures/geometry';
import { HorseFigureColor, pivotCircle, svgDocument, templatePen } from '../toolkit';

// Each part is drawn from the joint that it hangs from, and is round there, so that no turn opens a gap.
const here = frame([0, 0], 0);
/**
 * Splits at each space, with or without a comma before it, so '0 7, 5.4 5' gives 0, 7, 5.4, 5. A
 * doubled space would add a 0 and shift all later pairs.
 */
const shape = (points: string) => trace(here, ...points.split(/,? /).map(Number));

/**
 * The fill has to be this very constant, because `createSingleHorseSvg` finds the body colour by
 * its text and replaces it for the compared horse.
 */
const part = (id: string, d: string) => `<path id="${id}" d="${d}" fill="${HorseFigureColor.CURRENT_HORSE}"/>`;

const circles = (pivots: Record<string, Vector>) => Object.entries(pivots).map(([id, place]) => pivotCircle(id, place));

const foot: Outline[] = [footOutline({ fetlock: [0, 0], pastern: 30, hoof: 0 }, 0), oval(here, -0.2, 0, 2.9)];

/**
 * The knee lies (143.368 − 46.3917) / 3.46 ≈ 28 units below the leg pivot. The forearm reaches
 * down 31.4, so it overlaps the cannon there.
 */
const fore = {
  'hoof-pivot': [94.6792, 239.601],
  'fetlock-pivot': [94.6792, 209.601],
  'knee-pivot': [94.6792, 143.368],
  'elbow-pivot': [94.6753, 74.3917],
  'leg-pivot': [94.6753, 46.3917],
} as const;

const FORE_SCALE = 3.46;

const forearm = shape(
  '0 7, 5.4 5, 7.6 0, 6.7 -6, 4.8 -15, 3.2 -22.5, 3.6 -27.6, 2.4 -30.6, 0 -31.4, -2.6 -30.4, -3.7 -27, -3.2 -22, -4.7 -12, -6.4 -4, -7.2 1, -5 5.2',
);
const foreCannon = shape(
  '0 3.4, 2.6 2.3, 3.5 -0.6, 2.2 -5.5, 1.9 -14.6, 2.6 -19, 0 -21.8, -3.1 -19, -2.3 -14, -2.4 -6, -3.3 -0.4, -2.4 2.4',
);

/**
 * The trunk's point [32, 61.5] lands on the leg pivot, in the same scale as the forearm.
 */
export const chest = templatePen(fore['leg-pivot'], FORE_SCALE, [32, 61.5])(trunkAndNeck(standing(0)));

export const forelegTemplate = svgDocument(
  256,
  265,
  [
    '<g id="horse-foreleg">',
    part('torso', chest),
    part('upper-leg', templatePen(fore['leg-pivot'], FORE_SCALE)(forearm)),
    part('lower-leg', templatePen(fore['knee-pivot'], FORE_SCALE)(foreCannon)),
    part('hoof', templatePen(fore['fetlock-pivot'], 3.7)(...foot)),
    ...circles(fore),
    '</g>',
  ].join('\n'),
);

const hind = {
  'hoof-pivot': [103.38, 233.539],
  'fetlock-pivot': [103.38, 208.194],
  'hock-pivot': [103.38, 126.539],
  'stifle-pivot': [103.38, 45.539],
  'hip-pivot': [103.38, 29.539],
} as const;

const HIND_SCALE = 3.315;

/**
 * Drawn upward from the stifle: its top lands at 45.539 − 30 × 3.315 ≈ −54, beyond the upper edge
 * of the view box.
 */
const thigh = shape('-15 30, -15.5 19, -13.2 10, -11.2 3, -10 -4, -3 -7.6, 5 -6, 10.5 -1, 15.5 6, 18.5 14, 21 30');
const gaskin = shape(
  '0 8.4, 6.2 6, 8.4 0, 6.4 -7, 4 -14, 3.2 -19.5, 3.9 -24.4, 2.6 -27.4, 0 -28.2, -3 -27.2, -4.8 -24, -5.2 -18.5, -6.6 -11, -9.2 -3, -8 4.8',
);
/** With the point of the hock, which stands up behind the joint. */
const hindCannon = shape(
  '0 4, 3 2.6, 4 -0.6, 2.6 -6.5, 2.1 -19, 2.7 -24.4, 0 -27.2, -3.1 -24.4, -2.5 -18, -2.9 -8, -4.1 -1.5, -5.2 2.8, -3.6 4.6',
);

/**
 * The sine starts at 36°, so a lock begins at about 0.59 of `width`, is fullest near the middle
 * and ends in a point at 180°.
 */
const lockOfTail = (endX: number, endY: number, width: number): Outline =>
  ribbon(
    trace(here, -13, 30, -17.5, 19, -20.6, 8, (endX - 21) / 2 + 0.6, (endY + 6) / 2, endX, endY),
    (along) => width * sin(180 * (0.2 + 0.8 * along ** 1.5)),
  );

/**
 * Later elements cover earlier ones, so here the upper parts lie over the lower, the reverse of
 * the foreleg.
 */
export const hindlegTemplate = svgDocument(
  276,
  256,
  [
    '<g id="horse-hindleg">',
    part('hoof', templatePen(hind['fetlock-pivot'], HIND_SCALE)(...foot)),
    part('lower-leg', templatePen(hind['hock-pivot'], HIND_SCALE)(hindCannon)),
    part('upper-upper-leg', templatePen(hind['stifle-pivot'], HIND_SCALE)(thigh)),
    part('upper-leg', templatePen(hind['stifle-pivot'], HIND_SCALE)(gaskin)),
    part(
      'tail',
      templatePen(hind['stifle-pivot'], HIND_SCALE)(
        lockOfTail(-25, -20, 7),
        lockOfTail(-29, -13, 5),
        lockOfTail(-21, -16, 5),
      ),
    ),
    ...circles(hind),
    '</g>',
  ].join('\n'),
);
