import { frame, type Outline, type Point } from '../../src/core/horse-figure/geometry';
import { jacketOn, limb, riderHead } from '../../src/core/horse-figure/rider';

/** The rider beside her horse, walking to the right at `x`, with one hand at the given point. */
export const onFoot = (x: number, hand: Point): Outline[] => {
  const at = frame([x, 0], 0);
  const back = frame(at(0, 54), -2);
  const { face, helmet, hair } = riderHead(frame(back(1.6, 40), 0));
  const leg = (knee: Point, ankle: Point, tilt: number) => [
    limb(at(0, 54), knee, 6.6, 5.4, 3.5),
    limb(knee, ankle, 3.5, 3.7, 2.3),
    limb(frame(ankle, tilt)(-1, -2), frame(ankle, tilt)(8, -2.8), 2.2, 2.2, 1.4),
  ];
  const elbow = back(Math.sign(hand[0] - x) * 5, 11.5);
  return [
    ...leg(at(8, 29.5), at(12, 4.6), 8),
    ...leg(at(-4, 29.5), at(-15, 7.5), -26),
    jacketOn(back),
    limb(back(0, 28), back(0.4, 37), 3.2, 2.8, 2.8),
    limb(back(0, 27), elbow, 3.5, 3.2, 2.5),
    limb(elbow, hand, 2.5, 2.4, 1.9),
    face,
    helmet,
    hair,
  ];
};
