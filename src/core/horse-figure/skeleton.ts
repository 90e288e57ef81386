import { angleOf, boneEnd, distance, type Frame, frame, jointBetween, type Point } from './geometry';

export const bones = { forearm: 28, foreCannon: 19.5, thigh: 24.5, gaskin: 33, hindCannon: 24, pastern: 7.5 };

/** The angles of the pastern and of the hoof, which is flat at 0. */
export type Foot = { fetlock: Point; pastern: number; hoof: number };
export type Foreleg = Foot & { elbow: Point; knee: Point };
export type HindLeg = Foot & { hip: Point; stifle: Point; hock: Point };

export type Carriage = {
  /** How far the trunk is above where it stands. */
  rise: number;
  /** Above 0 the forehand is higher than the quarters. */
  pitch: number;
  /** How much the back is rounded. */
  bascule: number;
  /** From the line of the trunk up to the neck. */
  neck: number;
  /** How far the face is in front of the vertical. */
  face: number;
  /** Where the poll is held, when that is not where the neck's angle puts it. */
  poll?: Point;
  /** 0: the tail hangs, 1: it streams. */
  wind: number;
  /** Where mane and tail are in their swing, once round from 0 to 1. */
  sway: number;
};

/** The horse faces right, so its right legs are the ones before the viewer. */
export type Skeleton = Carriage & { rightFore: Foreleg; leftFore: Foreleg; rightHind: HindLeg; leftHind: HindLeg };

const MIDDLE = 76;

/** Takes points of the standing horse to where the trunk carries them. */
export const trunkFrame = ({ rise, pitch, bascule }: Carriage): Frame => {
  const at = frame([0, MIDDLE + rise], pitch);
  return (x, y) => at(x, y - MIDDLE + bascule * (0.5 - (x / 45) ** 2));
};

export const coffinJoint = ({ fetlock, pastern }: Foot) => boneEnd(fetlock, pastern, bones.pastern);

export const TOE: Point = [5.2, -4];
export const HEEL: Point = [-3.2, -4];

export const soleOf = (foot: Foot) => {
  const at = frame(coffinJoint(foot), foot.hoof);
  return { toe: at(...TOE), heel: at(...HEEL) };
};

/** How far the lowest point of the hoof is above the ground. */
export const clearanceOf = (foot: Foot) => {
  const { toe, heel } = soleOf(foot);
  return Math.min(toe[1], heel[1]);
};

export const footOnToe = (toe: Point, pastern: number, hoof: number): Foot => ({
  fetlock: boneEnd(frame(toe, hoof)(-TOE[0], -TOE[1]), pastern, -bones.pastern),
  pastern,
  hoof,
});

export const bentForeleg = (elbow: Point, forearm: number, cannon: number, pastern: number, hoof: number): Foreleg => {
  const knee = boneEnd(elbow, forearm, bones.forearm);
  return { elbow, knee, fetlock: boneEnd(knee, cannon, bones.foreCannon), pastern, hoof };
};

/** A loaded foreleg is one straight column. No joint ties it to the trunk: the shoulder slides and takes up the rest. */
export const loadedForeleg = (trunk: Frame, foot: Foot): Foreleg => {
  const lean = angleOf(trunk(32, 92), foot.fetlock);
  const knee = boneEnd(foot.fetlock, lean, -bones.foreCannon);
  return { ...foot, knee, elbow: boneEnd(knee, lean, -bones.forearm) };
};

export const hipOf = (trunk: Frame) => trunk(-35, 84);

/** Tendons make stifle and hock bend together, so thigh and cannon keep this angle and count as one bone. */
const THIGH_TO_CANNON = 27;
const thighAndCannon = boneEnd(boneEnd([0, 0], THIGH_TO_CANNON, bones.thigh), 0, bones.hindCannon);
const JOINED = distance([0, 0], thighAndCannon);
const LONGEST_REACH = JOINED + bones.gaskin - 0.6;

export const hindLeg = (trunk: Frame, foot: Foot): HindLeg => {
  const socket = hipOf(trunk);
  // The pelvis follows a leg that reaches further than its bones do.
  const hip = boneEnd(
    foot.fetlock,
    angleOf(socket, foot.fetlock),
    -Math.min(LONGEST_REACH, distance(socket, foot.fetlock)),
  );
  const cannon =
    angleOf(hip, jointBetween(hip, foot.fetlock, JOINED, bones.gaskin, 1)) - angleOf([0, 0], thighAndCannon);
  return {
    ...foot,
    hip,
    stifle: boneEnd(hip, cannon + THIGH_TO_CANNON, bones.thigh),
    hock: boneEnd(foot.fetlock, cannon, -bones.hindCannon),
  };
};
