import { addVectors, rotateVector, type Vector } from './geometry';

export type Ring = { center: Vector; inner: number; outer: number };

/** Path data of a piece of a ring. Directions count clockwise from straight up, and `from` is the smaller. */
export const ringSegment = ({ center, inner, outer }: Ring, from: number, to: number) => {
  const at = (radius: number, direction: number) =>
    addVectors(center, rotateVector([0, -radius], direction))
      .map((value) => value.toFixed(2))
      .join(' ');
  const arc = (radius: number, isClockwise: 0 | 1) =>
    `A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} ${isClockwise}`;
  return `M${at(outer, from)}${arc(outer, 1)} ${at(outer, to)}L${at(inner, to)}${arc(inner, 0)} ${at(inner, from)}Z`;
};
