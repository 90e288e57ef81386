import { mix } from '@/core/horse-figure/geometry';
import { addVectors, averageVector, vectorsDistance } from '../../figures/geometry';
import type { Places } from '../../figures/svgEditing';
import { bodyColorOf, interpolateRangeClamping, pairOfHorses, polygon, svgDocument, type Variant } from '../toolkit';
import { createSingleHorseSvg, type Leg, type Overlay, type Poses } from './legFigure';
import { hindlegTemplate } from './legTemplates';

type PivotId = `${'hip' | 'stifle' | 'hock' | 'fetlock' | 'hoof'}-pivot`;
type HindlegPose = {
  color: string;
  horizontalOffset: number;
  hipAngle: number;
  stifleHockAngle: number;
  hockFetlockAngle: number;
  fetlockHoofAngle: number;
};

type Swing = { stifleHockFlexion: number; stifleHockExtension: number };
type Bend = { hockBend: number };

type HindlegFigure =
  | { figureType: 'stifle-hock'; current: Swing; compare?: Swing | null }
  | { figureType: 'hock-bend'; current: Bend; compare?: Bend | null };

const hindleg: Leg<PivotId, HindlegPose> = {
  template: hindlegTemplate,
  pivotTable: (pose) => ({
    'hip-pivot': { parent: null, rotation: 0 },
    'stifle-pivot': { parent: 'hip-pivot', rotation: -pose.hipAngle },
    'hock-pivot': { parent: 'stifle-pivot', rotation: -pose.stifleHockAngle },
    'fetlock-pivot': { parent: 'hock-pivot', rotation: -pose.hockFetlockAngle },
    'hoof-pivot': { parent: 'fetlock-pivot', rotation: -pose.fetlockHoofAngle },
  }),
  movingParts: {
    'upper-upper-leg': 'stifle-pivot',
    'upper-leg': 'hock-pivot',
    'lower-leg': 'fetlock-pivot',
    hoof: 'hoof-pivot',
  },
};

const hipAngleOf = (gaskin: number) => interpolateRangeClamping(gaskin, [-40, 40], [-10, 10]);

const createStifleHockHorseLegs = (swing: Swing, mode: Variant): Poses<HindlegPose> => {
  const { stifleHockFlexion: flexion, stifleHockExtension: extension } = swing;
  const at = (part: number, hockFetlockAngle: number, fetlockHoofAngle: number, color: string = bodyColorOf(mode)) => ({
    color,
    horizontalOffset: 40 * part,
    hipAngle: mix(hipAngleOf(flexion), hipAngleOf(extension), part),
    stifleHockAngle: mix(flexion, extension, part),
    hockFetlockAngle,
    fetlockHoofAngle,
  });
  if (mode === 'compare') return [at(0, -20, 0), at(1, 70, -15)];
  return [at(0, -20, 0, '#3FF59D'), at(1 / 3, 50, -20, '#39B57A'), at(2 / 3, 60, -10, '#305646'), at(1, 70, -15)];
};

const gaskinOf = (pose: Places<PivotId>) => [pose['stifle-pivot'], pose['hock-pivot']] as const;

const swingOverlay: Overlay<PivotId> = (first, last) => {
  const center = averageVector(first['hip-pivot'], last['hip-pivot']);
  const toGaskin = (pose: Places<PivotId>) => vectorsDistance(center, averageVector(...gaskinOf(pose)));
  const radius = (toGaskin(first) + toGaskin(last)) / 2;
  return {
    center,
    radius,
    clip: polygon(...gaskinOf(first), addVectors(center, [0, 2 * radius]), last['hock-pivot'], last['stifle-pivot']),
    bones: [[...gaskinOf(first)], [...gaskinOf(last)]],
  };
};

/** The flexed leg, and the one that bears the weight meanwhile. */
const bendPoses = ({ hockBend }: Bend, mode: Variant): Poses<HindlegPose> => {
  const color = bodyColorOf(mode);
  const gaskin = -(180 - hockBend) / 11;
  return [
    {
      color,
      horizontalOffset: 40,
      hipAngle: -3,
      stifleHockAngle: gaskin,
      hockFetlockAngle: -10 * gaskin,
      fetlockHoofAngle: -23,
    },
    { color, horizontalOffset: 0, hipAngle: 3, stifleHockAngle: -44, hockFetlockAngle: -17, fetlockHoofAngle: 0 },
  ];
};

/** Runs against the wedge that is cut out of it, so that the hole is there on a phone too, which ignores this rule. */
const FRAME = 'M0 0V256H276V0Z';

const bendOverlay: Overlay<PivotId> = ({ 'stifle-pivot': stifle, 'hock-pivot': hock, 'fetlock-pivot': fetlock }) => {
  const radius = vectorsDistance(hock, stifle) / 2;
  return {
    center: hock,
    radius,
    clip: FRAME + polygon(hock, stifle, addVectors(hock, [2 * radius, 0]), fetlock),
    clipRule: 'evenodd',
    bones: [[stifle, hock, fetlock]],
  };
};

const single = (angles: Swing | Bend, figureType: HindlegFigure['figureType'], mode: Variant) =>
  figureType === 'stifle-hock'
    ? createSingleHorseSvg(hindleg, createStifleHockHorseLegs(angles as Swing, mode), swingOverlay, mode)
    : createSingleHorseSvg(hindleg, bendPoses(angles as Bend, mode), bendOverlay, mode);

export const createHorseHindlegSvg = ({ figureType, current, compare }: HindlegFigure) => {
  const own = single(current, figureType, 'current');
  if (!compare) return own;
  const pairing = { box: { width: 256, height: 265 }, comparedAt: [200, 0], fades: false } as const;
  return svgDocument(436, 256, pairOfHorses(own, single(compare, figureType, 'compare'), pairing));
};
