import { angleOf, between, clamp, cos, ease, fraction, mix, type Point, sin } from './geometry';
import {
  bentForeleg,
  type Carriage,
  clearanceOf,
  type Foot,
  type Foreleg,
  footOnToe,
  hindLeg,
  loadedForeleg,
  type Skeleton,
  trunkFrame,
} from './skeleton';

export type Pace = 'walk' | 'trot' | 'canter' | 'tolt';

type Stride = {
  /** When in the stride each hoof lands. */
  footfalls: { leftHind: number; leftFore: number; rightHind: number; rightFore: number };
  /** The part of the stride that a hoof stays down. */
  stance: number;
  /** How far the ground passes under a hoof meanwhile. */
  sweep: number;
  /** How far the fetlock gives under the load, the knee folds, and the hind hoof lifts. */
  sink: number;
  fold: number;
  lift: number;
  /** Where the hind toe is halfway through its stance. */
  hindMiddle: number;
  carriage: (phase: number) => Carriage;
};

const wave = (phase: number, times: number, peak: number) => cos(360 * times * (phase - peak));

const strides: Record<Pace, Stride> = {
  walk: {
    footfalls: { leftHind: 0, leftFore: 0.25, rightHind: 0.5, rightFore: 0.75 },
    stance: 0.62,
    sweep: 58,
    sink: 12,
    fold: 58,
    lift: 5,
    hindMiddle: -33,
    carriage: (phase) => ({
      rise: -1.4 + 0.4 * wave(phase, 2, 0.3),
      pitch: 0.9 * wave(phase, 2, 0.05),
      bascule: 0,
      neck: 37 + 2.4 * wave(phase, 2, 0.3),
      face: 32 + 2 * wave(phase, 2, 0.32),
      wind: 0.1,
      sway: phase,
    }),
  },
  trot: {
    footfalls: { leftHind: 0, rightFore: 0, rightHind: 0.5, leftFore: 0.5 },
    stance: 0.41,
    sweep: 60,
    sink: 22,
    fold: 88,
    lift: 13,
    hindMiddle: -33,
    carriage: (phase) => ({
      rise: -1.8 + 1.8 * wave(phase, 2, 0.45),
      pitch: 1.5,
      bascule: 0.5,
      neck: 44 + wave(phase, 2, 0.4),
      face: 17,
      wind: 0.42,
      sway: 2 * phase,
    }),
  },
  // The Icelandic horse's: the footfalls of the walk at the speed of a trot.
  tolt: {
    footfalls: { leftHind: 0, leftFore: 0.25, rightHind: 0.5, rightFore: 0.75 },
    stance: 0.42,
    sweep: 58,
    sink: 20,
    fold: 122,
    lift: 11,
    hindMiddle: -28,
    carriage: (phase) => ({ rise: -2.5, pitch: 3.5, bascule: 0, neck: 55, face: 36, wind: 0.7, sway: 2 * phase }),
  },
  // On the right lead.
  canter: {
    footfalls: { leftHind: 0, rightHind: 0.24, leftFore: 0.24, rightFore: 0.48 },
    stance: 0.36,
    sweep: 62,
    sink: 26,
    fold: 98,
    lift: 16,
    hindMiddle: -28,
    carriage: (phase) => ({
      rise: -0.5 + 3.2 * wave(phase, 1, 0.93),
      pitch: 1 + 6.5 * wave(phase, 1, 0.12),
      bascule: 1 + wave(phase, 1, 0.9),
      neck: 39 + 3 * wave(phase, 1, 0.02),
      face: 25 + 5 * wave(phase, 1, 0.3),
      wind: 0.75,
      sway: phase,
    }),
  },
};

/** How far the horse gets in one stride: the ground must pass as fast, or the hooves slide. */
export const strideLength = (pace: Pace) => strides[pace].sweep / strides[pace].stance;

const FORE_MIDDLE = 39;
const PASTERN_SLOPE = 30;

/** A hill from 0 over 1 back to 0 with its top at `peak`. */
const bump = (part: number, peak: number) => (part < peak ? sin((90 * part) / peak) : ease((1 - part) / (1 - peak)));

/** The hoof lies flat, and rolls over its toe at the end. */
const plantedFoot = ({ sweep, sink }: Stride, middle: number, part: number) => {
  const roll = clamp((part - 0.72) / 0.28) ** 2;
  const pastern = PASTERN_SLOPE + 8 * (1 - part) + sink * sin(180 * part) - 55 * clamp((part - 0.5) / 0.5) ** 2;
  return footOnToe([middle + sweep * (0.5 - part), 0], pastern, -48 * roll);
};

const raised = ([x, y]: Point, height: number): Point => [x, y + height];

const forelegAt = (stride: Stride, phase: number, footfall: number): Foreleg => {
  const { stance, fold, carriage } = stride;
  const loaded = (part: number) =>
    loadedForeleg(trunkFrame(carriage(footfall + part * stance)), plantedFoot(stride, FORE_MIDDLE, part));
  const since = fraction(phase - footfall);
  if (since <= stance) return loaded(since / stance);

  const part = (since - stance) / (1 - stance);
  const [off, on] = [loaded(1), loaded(0)];
  const shoulderAt = (moment: number) => trunkFrame(carriage(moment))(32, 58)[1];
  const carried = shoulderAt(phase) - mix(shoulderAt(footfall + stance), shoulderAt(footfall), ease(part));
  const lean =
    mix(angleOf(off.elbow, off.knee), angleOf(on.elbow, on.knee), ease(part)) + fold * 0.15 * bump(part, 0.74);
  const forearm = lean + fold * 0.44 * bump(part, 0.52);
  const cannon = Math.min(forearm, forearm - fold * bump(part, 0.46));
  const curl = fold * 0.45 * bump(part, 0.35);
  const turn = (angle: (leg: Foreleg) => number) =>
    cannon + mix(angle(off) - angleOf(off.elbow, off.knee), angle(on) - angleOf(on.elbow, on.knee), ease(part));
  const hanging = (height: number) =>
    bentForeleg(
      raised(between(off.elbow, on.elbow, ease(part)), height),
      forearm,
      cannon,
      turn((leg) => leg.pastern) - curl,
      turn((leg) => leg.hoof) - curl,
    );
  return hanging(carried + Math.max(0, 2 * sin(180 * part) - clearanceOf(hanging(carried))));
};

const hindFootAt = (stride: Stride, phase: number, footfall: number): Foot => {
  const { stance, lift, hindMiddle, fold } = stride;
  const since = fraction(phase - footfall);
  if (since <= stance) return plantedFoot(stride, hindMiddle, since / stance);

  const part = (since - stance) / (1 - stance);
  const [off, on] = [plantedFoot(stride, hindMiddle, 1), plantedFoot(stride, hindMiddle, 0)];
  const [x, y] = between(off.fetlock, on.fetlock, ease(part));
  const followThrough = lift * 0.35 * sin(360 * part);
  const curl = fold * 0.55 * bump(part, 0.4);
  return {
    fetlock: [x - followThrough, y + lift * sin(180 * part ** 0.85)],
    pastern: mix(off.pastern, on.pastern, ease(part)) - curl,
    hoof: mix(off.hoof, on.hoof, ease(part)) - curl,
  };
};

export const moving = (pace: Pace, phase: number): Skeleton => {
  const stride = strides[pace];
  const { footfalls } = stride;
  const carriage = stride.carriage(phase);
  const trunk = trunkFrame(carriage);
  return {
    ...carriage,
    rightFore: forelegAt(stride, phase, footfalls.rightFore),
    leftFore: forelegAt(stride, phase, footfalls.leftFore),
    rightHind: hindLeg(trunk, hindFootAt(stride, phase, footfalls.rightHind)),
    leftHind: hindLeg(trunk, hindFootAt(stride, phase, footfalls.leftHind)),
  };
};

/** Stood up as for a judge, so that all four legs show. */
export const standing = (phase: number): Skeleton => {
  const carriage = { rise: 0, pitch: 0, bascule: 0, neck: 49, face: 40, wind: 0, sway: phase };
  const trunk = trunkFrame(carriage);
  const footAt = (toe: number) => footOnToe([toe, 0], PASTERN_SLOPE, 0);
  return {
    ...carriage,
    rightFore: loadedForeleg(trunk, footAt(43)),
    leftFore: loadedForeleg(trunk, footAt(31)),
    rightHind: hindLeg(trunk, footAt(-39)),
    leftHind: hindLeg(trunk, footAt(-22)),
  };
};
