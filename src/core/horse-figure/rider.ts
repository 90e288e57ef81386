import { crestOf } from './body';
import {
  angleOf,
  between,
  corner,
  type Frame,
  frame,
  jointBetween,
  mix,
  type Outline,
  oval,
  type Point,
  ribbon,
  trace,
} from './geometry';
import { BIT, headFrame } from './head';
import { type Carriage, trunkFrame } from './skeleton';

const limbs = { thigh: 25, shin: 24, back: 27, upperArm: 16.5, forearm: 16.5 };

/** A bone with round ends, as thick as the three radii say at its start, near its start and at its end. */
export const limb = (from: Point, to: Point, start: number, belly: number, end: number): Outline => {
  const angle = angleOf(from, to);
  const [top, middle, bottom] = [frame(from, angle), frame(between(from, to, 0.38), angle), frame(to, angle)];
  return [
    top(0, start),
    top(start, 0),
    middle(belly, 0),
    bottom(end, 0),
    bottom(0, -end),
    bottom(-end, 0),
    middle(-belly, 0),
    top(-start, 0),
  ];
};

/** From the hip joint up. */
export const jacketOn = (back: Frame) =>
  trace(
    back,
    -7.6,
    0.5,
    -5.6,
    7,
    -4.6,
    12,
    -5.8,
    21,
    -5.2,
    28,
    -2.6,
    32,
    2.8,
    31,
    5.4,
    26,
    7.2,
    20.5,
    5.4,
    14,
    5.4,
    7,
    6.4,
    2.5,
  );

/** A head in a helmet, from the middle of the skull. */
export const riderHead = (at: Frame) => ({
  face: [
    ...trace(at, -5, 2, 0, 5, 5.2, 2.4, 5.4, -0.4, 6.5, -2.7, 5.5, -3.5, 5.4, -5, 4.7, -7, 2.2, -7),
    at(-2.6, -4.6),
  ],
  helmet: [
    corner(at(-6, -3.2)),
    ...trace(at, -7, 2, -4.4, 6.6, 0.6, 7.9, 4.9, 5.9),
    corner(at(6.5, 2.6)),
    corner(at(9.2, 1.1)),
    corner(at(5.4, 0.7)),
    at(-0.5, -0.2),
  ],
  chinStrap: ribbon(trace(at, -0.8, 0.4, 0, -3.6, 2.4, -7), () => 0.9),
  hair: [
    at(-2.4, -0.5),
    at(-6.4, -1.6),
    at(-9, -3.2),
    at(-10.4, -7.4),
    corner(at(-12.8, -11.6)),
    at(-8.6, -9.6),
    at(-6.6, -5.2),
    at(-3.6, -4.4),
  ],
});

export const saddlery = (carriage: Carriage) => {
  const trunk = trunkFrame(carriage);
  return {
    pad: [
      corner(trunk(-13, 96.8)),
      ...trace(trunk, 0, 95.4, 11, 97.6),
      corner(trunk(20, 101)),
      ...trace(trunk, 22.5, 90, 22, 77, 18, 73.5, -8, 74, -12, 77.5),
    ],
    saddle: [
      corner(trunk(-10.5, 104)),
      ...trace(trunk, -6, 101.5, 3, 98.6, 11, 100.6, 16, 103.4, 18.6, 100, 20.6, 89, 19, 79, 11, 76, 3.5, 79.5, 0, 91),
      corner(trunk(-10.5, 95.6)),
      trunk(-9.6, 99),
    ],
    girth: ribbon(trace(trunk, 15, 78, 17, 65, 18, 53), () => 3.6),
  };
};

/**
 * At `fold` 0 the rider sits upright with ear, shoulder, hip and heel above each other;
 * at 1 she is out of the saddle over a fence, in short stirrups and with her hands up the crest.
 */
export const riderOn = (carriage: Carriage, fold: number) => {
  const trunk = trunkFrame(carriage);
  const hip = trunk(mix(3, -3, fold), mix(104, 111, fold));
  const ankle = trunk(mix(6, 10, fold) - carriage.pitch * fold * 0.15, mix(61, 70, fold));
  const knee = jointBetween(hip, ankle, limbs.thigh, limbs.shin, 1);
  const lean = mix(0, -66, fold) + Math.abs(carriage.pitch) * fold ** 2 * 0.8;
  const back = frame(hip, lean);
  const shoulder = back(0, limbs.back);
  const hand = between(trunk(22.5, 113), crestOf(carriage)(0.38, -1), fold ** 1.5);
  const elbow = jointBetween(shoulder, hand, limbs.upperArm, limbs.forearm, -1);
  const head = frame(back(1.6 - fold * 2, limbs.back + 13), lean * 0.2);
  const foot = frame(ankle, 9 + carriage.pitch * 0.3);
  const bit = headFrame(carriage)(...BIT);
  const [slackX, slackY] = between(hand, bit, 0.5);
  return {
    joints: { ear: head(-1, 0), shoulder, elbow, hand, hip, knee, ankle },
    ...riderHead(head),
    neck: limb(back(0, limbs.back + 1), head(-1.2, -3), 3.2, 2.8, 2.8),
    jacket: jacketOn(back),
    sleeve: [limb(shoulder, elbow, 3.5, 3.2, 2.5), limb(elbow, hand, 2.5, 2.4, 1.6)],
    glove: oval(frame(hand, 0), 0.8, 0.3, 2.4, 2.2),
    breeches: [limb(hip, knee, 7, 5.8, 3.7)],
    boot: [
      limb(between(knee, ankle, 0.1), ankle, 3.6, 3.8, 2.3),
      [
        foot(-2.4, 2),
        foot(2.4, 1.6),
        foot(5.5, -1),
        foot(10, -2.2),
        corner(foot(10.6, -4.2)),
        corner(foot(-3.2, -4.4)),
      ],
    ],
    stirrup: ribbon(trace(foot, 3.6, 3.2, 5.4, -1, 6.2, -5.2), (part) => 1 + part * 1.6),
    rein: ribbon([hand, [slackX, slackY - 1], bit], () => 0.9),
  };
};
