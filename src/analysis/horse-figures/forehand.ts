import { mane } from '@/core/horse-figure/body';
import { standing } from '@/core/horse-figure/gaits';
import { angleOf, type Frame, frame, type Point } from '@/core/horse-figure/geometry';
import { farEar, features, forelock, nearEar, nostril, skull } from '@/core/horse-figure/head';
import type { Skeleton } from '@/core/horse-figure/skeleton';
import type { templatePen } from './toolkit';

type Pen = ReturnType<typeof templatePen>;

const BASE_OF_NECK: Point = [34, 83];

/**
 * The standing horse with its head at `face` degrees in front of the vertical, turned about `joint`, from which the
 * poll lies at `toPoll` while the face is vertical. Its neck is drawn to the head, so that the two never part.
 */
export const horseWithHeadAt = (joint: Point, toPoll: Point, face: number): Skeleton => {
  const poll = frame(joint, face)(...toPoll);
  return { ...standing(0), poll, face, neck: angleOf(BASE_OF_NECK, poll) - 90 };
};

const sheen = (d: string, opacity: number) => `<path d="${d}" fill="#FFFFFF" fill-opacity="${opacity}"/>`;

export const maneOf = (horse: Skeleton, pen: Pen, color: string) =>
  `<path id="mane" d="${pen(mane(horse))}" fill="${color}"/>\n${sheen(pen(mane(horse)), 0.16)}`;

const VERTICAL_FACE: Frame = frame([0, 0], -90);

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
