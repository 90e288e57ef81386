import { mix } from '@/core/horse-figure/geometry';
import { addVectors, subVectors, type Vector, vectorsDistance } from '../../figures/geometry';
import { bodyColorOf, interpolateRangeClamping, pairOfHorses, polygon, svgDocument, type Variant } from '../toolkit';
import { createSingleHorseSvg, type Leg, type Overlay, type Poses } from './legFigure';
import { chest, forelegTemplate } from './legTemplates';

type PivotId = `${'leg' | 'elbow' | 'knee' | 'fetlock' | 'hoof'}-pivot`;
type ForelegPose = { color: string; elbowKneeAngle: number; kneeFetlockAngle: number; fetlockHoofAngle: number };

type Swing = Record<`${'elbowKnee' | 'kneeFetlock'}${'Flexion' | 'Extension'}`, number>;
type Bend = { kneeBend: number };

type ForelegFigure =
  | { figureType: 'elbow-knee'; current: Swing; compare?: Swing | null }
  | { figureType: 'knee-bend'; current: Bend; compare?: Bend | null };

const foreleg: Leg<PivotId, ForelegPose> = {
  template: forelegTemplate,
  cover: chest,
  pivotTable: (pose) => ({
    'leg-pivot': { parent: null, rotation: 0 },
    'elbow-pivot': { parent: 'leg-pivot', rotation: -pose.elbowKneeAngle },
    'knee-pivot': { parent: 'leg-pivot', rotation: -pose.elbowKneeAngle },
    'fetlock-pivot': { parent: 'knee-pivot', rotation: -pose.kneeFetlockAngle },
    'hoof-pivot': { parent: 'fetlock-pivot', rotation: -pose.fetlockHoofAngle },
  }),
  movingParts: { 'upper-leg': 'knee-pivot', 'lower-leg': 'fetlock-pivot', hoof: 'hoof-pivot' },
};

const swingPoses = (swing: Swing, mode: Variant): Poses<ForelegPose> => {
  const at = (part: number, fetlockHoofAngle: number, color: string = bodyColorOf(mode)) => ({
    color,
    elbowKneeAngle: mix(swing.elbowKneeFlexion, swing.elbowKneeExtension, part),
    kneeFetlockAngle: mix(swing.kneeFetlockFlexion, swing.kneeFetlockExtension, part),
    fetlockHoofAngle,
  });
  if (mode === 'compare') return [at(0, -100), at(1, -10)];
  return [at(0, -100, '#3FF59D'), at(1 / 3, 0, '#39B57A'), at(2 / 3, -70, '#337657'), at(1, -10)];
};

const swingOverlay: Overlay<PivotId> = (first, last) => {
  const { 'leg-pivot': center, 'elbow-pivot': elbow, 'knee-pivot': knee } = first;
  // Straight from knee to knee the clip's edge would cut through the ring of a long stride.
  const beyondKnees = addVectors(knee, subVectors(last['knee-pivot'], center));
  return {
    center,
    radius: vectorsDistance(center, elbow) + vectorsDistance(elbow, knee) / 2,
    clip: polygon(center, knee, beyondKnees, last['knee-pivot']),
    bones: [first, last].map((pose) => [pose['elbow-pivot'], pose['knee-pivot']]),
  };
};

/** The flexed leg, and the one that bears the weight meanwhile. */
const bendPoses = ({ kneeBend }: Bend, mode: Variant): Poses<ForelegPose> => {
  const color = bodyColorOf(mode);
  const fold = (180 - kneeBend) / 2;
  const slant = interpolateRangeClamping(kneeBend, [30, 90], [-30, -15]);
  return [
    { color, elbowKneeAngle: fold, kneeFetlockAngle: -fold, fetlockHoofAngle: -100 },
    { color, elbowKneeAngle: slant, kneeFetlockAngle: slant, fetlockHoofAngle: 0 },
  ];
};

const bendOverlay: Overlay<PivotId> = ({ 'elbow-pivot': elbow, 'knee-pivot': knee, 'fetlock-pivot': fetlock }) => {
  const reach = vectorsDistance(knee, elbow);
  const corner = (x: number, y: number): Vector => addVectors(knee, [x * reach, y * reach]);
  return {
    center: knee,
    radius: reach / 2,
    clip: polygon(knee, elbow, corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1), fetlock),
    bones: [[elbow, knee, fetlock]],
  };
};

const single = (angles: Swing | Bend, figureType: ForelegFigure['figureType'], mode: Variant) =>
  figureType === 'elbow-knee'
    ? createSingleHorseSvg(foreleg, swingPoses(angles as Swing, mode), swingOverlay, mode)
    : createSingleHorseSvg(foreleg, bendPoses(angles as Bend, mode), bendOverlay, mode);

export const createHorseForelegSvg = ({ figureType, current, compare }: ForelegFigure) => {
  const own = single(current, figureType, 'current');
  if (!compare) return own;
  const pairing = { box: { width: 256, height: 265 }, comparedAt: [160, 0], fades: true } as const;
  return svgDocument(256, 265, pairOfHorses(own, single(compare, figureType, 'compare'), pairing), 416);
};
