import { mane, trunkAndNeck, underNeck } from '@/core/horse-figure/body';
import { standing } from '@/core/horse-figure/gaits';
import { angleOf, corner, type Frame, frame, type Point } from '@/core/horse-figure/geometry';
import { farEar, features, forelock, nearEar, nostril, skull } from '@/core/horse-figure/head';
import { forelegOutline } from '@/core/horse-figure/legs';
import { type Skeleton, trunkFrame } from '@/core/horse-figure/skeleton';
import type { templatePen } from './toolkit';

type Pen = ReturnType<typeof templatePen>;

/** The head turns about `joint`, from which the poll lies at `toPoll` while the face is vertical. */
type HeadPlace = { joint: Point; toPoll: Point; face: number };

const BASE_OF_NECK: Point = [34, 83];

/** The standing horse with its face `face` degrees in front of the vertical. */
const horseWithHeadAt = ({ joint, toPoll, face }: HeadPlace): Skeleton => {
  const poll = frame(joint, face)(...toPoll);
  return { ...standing(0), poll, face, neck: angleOf(BASE_OF_NECK, poll) - 90 };
};

const sheen = (d: string, opacity: number) => `<path d="${d}" fill="#FFFFFF" fill-opacity="${opacity}"/>`;

/** Trunk, neck and forelegs. The neck is drawn to where the head is, so that the two never part. */
export const forehandOf = (head: HeadPlace, pen: Pen, color: string) => {
  const horse = horseWithHeadAt(head);
  const trunk = trunkFrame(horse);
  // A head that is drawn in lies against the neck, and doesn't pinch it.
  const relaxed = horseWithHeadAt({ ...head, face: Math.max(head.face, Math.min(horse.neck, head.face + 50) - 10) });
  const throat = [corner(head.joint), ...underNeck(relaxed), corner(trunk(44, 63)), BASE_OF_NECK];
  return [
    `<path id="far-leg" d="${pen(forelegOutline(horse.leftFore, trunk))}" fill="${color}" fill-opacity="0.72"/>`,
    `<path id="torso" d="${pen(trunkAndNeck(horse), throat, forelegOutline(horse.rightFore, trunk), mane(horse))}" fill="${color}"/>`,
    sheen(pen(mane(horse)), 0.16),
  ].join('\n');
};

export const VERTICAL_FACE: Frame = frame([0, 0], -90);

/** The head with its face vertical and its poll at the pen's origin. */
export const headOf = (pen: Pen, color: string) => {
  const at = VERTICAL_FACE;
  const { cheek, mouth, innerEar } = features(at);
  return [
    `<path id="head-shape" d="${pen(skull(at), farEar(at), nearEar(at), forelock(at))}" fill="${color}"/>`,
    sheen(pen(forelock(at), cheek, innerEar), 0.16),
    sheen(pen(mouth, nostril(at)), 0.3),
  ].join('\n');
};
