/*
 * Turns a rider's analyses into slides, one per body part name, each with its latest angles. The
 * list is first cut down to the analyses that can show, and then their angles are gathered by
 * name. It arrives oldest first and is turned round once, so all later steps meet the newest
 * first.
 */
import type { RiderProgressEntry } from '@/core/api/records/analyses';
import { dottedDate } from '../../dottedDate';
import { getBodyPartsSlides } from '../../rider-result/body-parts/bodyPartsSlides';
import { type AngleRange, riderAngleKeys } from '../../riderMetrics';
import { badAngle } from '../../vocabulary';

export type BodyPartProgressSlide = {
  name: string;
  singleIdealAngle?: number;
  idealRange: AngleRange;
  /** Newest first. */
  info: { id: string; date: string; myAngle: number }[];
};

const MOST_ANGLES = 5;

/** Newest first. Of hundreds, only those among the last to measure some angle can show. */
const lastMeasuring = (analysesOldestFirst: readonly RiderProgressEntry[]) => {
  // Reversing works in place, so a copy keeps the caller's list in order.
  const newestFirst = [...analysesOldestFirst].reverse();
  const shown = new Set(
    riderAngleKeys.flatMap((key) =>
      newestFirst.filter(({ metrics }) => metrics[key] !== badAngle).slice(0, MOST_ANGLES),
    ),
  );
  // The set is ordered by angle, so filtering the list brings back the order by age.
  return newestFirst.filter((analysis) => shown.has(analysis));
};

export const createSlides = (analysesOldestFirst: readonly RiderProgressEntry[]) => {
  const slides = new Map<string, BodyPartProgressSlide>();
  for (const { id, date, metrics } of lastMeasuring(analysesOldestFirst)) {
    for (const { name, myAngle, singleIdealAngle, idealRange } of getBodyPartsSlides(metrics)) {
      // The ideal values of a slide come from the newest analysis that has it, as that one creates
      // it.
      const slide = slides.get(name) ?? { name, singleIdealAngle, idealRange, info: [] };
      slides.set(name, slide);
      // An analysis kept for one angle can also carry others that already have their five, so the
      // limit is checked again here.
      if (slide.info.length < MOST_ANGLES) slide.info.push({ id, date: dottedDate(date).slice(2), myAngle });
    }
  }
  // A single angle shows no progress, so a slide needs at least two.
  return [...slides.values()].filter(({ info }) => info.length >= 2);
};
