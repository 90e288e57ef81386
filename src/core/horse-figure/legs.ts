import {
  angleOf,
  between,
  corner,
  distance,
  type Frame,
  frame,
  type Outline,
  oval,
  type Point,
  trace,
} from './geometry';
import { coffinJoint, type Foot, type Foreleg, HEEL, type HindLeg, TOE } from './skeleton';

const boneFrame = (from: Point, to: Point) => frame(from, angleOf(from, to));

/** Halfway between the directions of the two bones that meet. */
const jointFrame = (at: Point, above: number, below: number) =>
  frame(at, above + (((below - above + 540) % 360) - 180) / 2);

/** Down the front from the fetlock, round the hoof and up again. */
export const footOutline = (foot: Foot, cannon: number): Outline => {
  const fetlock = jointFrame(foot.fetlock, cannon, foot.pastern);
  const pastern = frame(foot.fetlock, foot.pastern);
  const hoof = frame(coffinJoint(foot), foot.hoof);
  return [
    fetlock(2.7, 0.4),
    pastern(2.3, -4),
    hoof(2.4, 1.2),
    corner(hoof(...TOE)),
    corner(hoof(...HEEL)),
    hoof(-3.7, -1),
    pastern(-2.2, -4.4),
    ...trace(fetlock, -3.4, -1.2, -3.2, 1.6),
  ];
};

export const hoofOutline = (foot: Foot): Outline =>
  trace(frame(coffinJoint(foot), foot.hoof), 2.7, 1, ...TOE, ...HEEL, -3.8, -1.3).map(corner);

/** Fills the hollow that the outline leaves inside a knee that is folded tight. */
export const kneeOutline = ({ knee }: Foreleg) => oval(frame(knee, 0), 0, 0, 3.2);

export const forelegOutline = (leg: Foreleg, trunk: Frame): Outline => {
  const [upper, lower] = [angleOf(leg.elbow, leg.knee), angleOf(leg.knee, leg.fetlock)];
  const forearm = frame(leg.elbow, upper);
  const knee = jointFrame(leg.knee, upper, lower);
  const cannon = frame(leg.knee, lower);
  return [
    trunk(34, 90),
    trunk(46.5, 72),
    ...trace(forearm, 7.6, 2, 6.4, -6, 4.7, -15, 3.2, -22.5),
    knee(3.5, 0),
    ...trace(cannon, 2.2, -5.5, 1.9, -15),
    ...footOutline(leg, lower),
    ...trace(cannon, -2.3, -14, -2.4, -6),
    knee(-3.5, 0.6),
    ...trace(forearm, -3.2, -22, -4.7, -12, -6, -4, -7.2, 2.5),
    trunk(22, 78),
  ];
};

/** The whole quarter, for the buttock and the flank change with every step. */
export const hindLegOutline = (leg: HindLeg, trunk: Frame): Outline => {
  const [upper, middle, lower] = [
    angleOf(leg.hip, leg.stifle),
    angleOf(leg.stifle, leg.hock),
    angleOf(leg.hock, leg.fetlock),
  ];
  const gaskin = boneFrame(leg.stifle, leg.hock);
  const cannon = frame(leg.hock, lower);
  const stifle = jointFrame(leg.stifle, upper, middle);
  const buttock = trunk(-51.5, 80);
  const secondThigh = gaskin(-9.6, -17);
  const ham = distance(buttock, secondThigh);
  return [
    trunk(-22, 92),
    between(trunk(-15, 80), stifle(8, 14), 0.5),
    stifle(7, 0),
    ...trace(gaskin, 7.2, -4.5, 4, -11, 3.2, -18, 2.3, -26),
    jointFrame(leg.hock, middle, lower)(4.2, 0),
    ...trace(cannon, 2.6, -6.5, 2.1, -19),
    ...footOutline(leg, lower),
    ...trace(cannon, -2.5, -18, -2.9, -8, -4, -1.5, -5.3, 4),
    ...trace(gaskin, -5.6, -26),
    secondThigh,
    boneFrame(buttock, secondThigh)(-ham * 0.05, -ham * 0.55),
    buttock,
    trunk(-47, 91),
    trunk(-36, 96),
  ];
};
