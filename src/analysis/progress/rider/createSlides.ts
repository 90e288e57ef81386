import type { RiderProgressEntry } from '@/core/api/records/analyses';
import { getBodyPartsSlides } from '../../rider-result/body-parts/bodyPartsSlides';
import type { AngleRange } from '../../riderMetrics';
import { dottedDate } from '../dottedDate';

export type BodyPartProgressSlide = {
  name: string;
  singleIdealAngle?: number;
  idealRange: AngleRange;
  /** Newest first. */
  info: { id: string; date: string; myAngle: number }[];
};

const MOST_ANGLES = 5;

export const createSlides = (analysesOldestFirst: readonly RiderProgressEntry[]) => {
  const slides = new Map<string, BodyPartProgressSlide>();
  for (const { id, date, metrics } of [...analysesOldestFirst].reverse()) {
    for (const { name, myAngle, singleIdealAngle, idealRange } of getBodyPartsSlides(metrics)) {
      const slide = slides.get(name) ?? { name, singleIdealAngle, idealRange, info: [] };
      slides.set(name, slide);
      if (slide.info.length < MOST_ANGLES) slide.info.push({ id, date: dottedDate(date).slice(2), myAngle });
    }
  }
  return [...slides.values()].filter(({ info }) => info.length >= 2);
};
