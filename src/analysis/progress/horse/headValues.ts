/*
 * Turns analyses into the points of the head graph, with a height, a label and a colour each. The
 * height and label come from the share of good frames, the colour from the mean head angle. The
 * list is copied before it is reversed, as reverse would reorder the caller's array.
 */
import type { HorseProgressEntry } from '@/core/api/records/analyses';
import { NOT_MEASURED } from '../../horse-figures/angleTexts';
import { HorseHeadThresholds } from '../../horse-figures/horseMetricTable';
import { getPercentages, reinMetricsOf } from '../../horse-figures/reinMetrics';
import { scoreColors } from '../progressLook';

const { HEAD_BEHIND_THRESHOLD, HEAD_POKING_NOSE_THRESHOLD } = HorseHeadThresholds;

/** The share of the time in the vertical zone, oldest first. Without counted frames the point lies at 0. */
export const getHeadValues = (analysesDateDesc: readonly HorseProgressEntry[]) =>
  [...analysesDateDesc].reverse().map(({ date, name, metrics }) => {
    const measured = reinMetricsOf(metrics);
    const headAvg = measured?.headAvg ?? 0;
    const { goodFraction } = getPercentages(measured);
    // Both thresholds count as vertical.
    const isVertical = headAvg >= HEAD_BEHIND_THRESHOLD && headAvg <= HEAD_POKING_NOSE_THRESHOLD;
    return {
      date,
      name,
      headAvg,
      value: goodFraction || 0,
      share: Number.isNaN(goodFraction) ? NOT_MEASURED : `${Math.round(goodFraction * 100)}%`,
      color: isVertical ? scoreColors.good : scoreColors.ok,
    };
  });

/**
 * Derived from the function, so the type follows when a field is added.
 */
export type HeadValue = ReturnType<typeof getHeadValues>[number];
