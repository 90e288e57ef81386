import type { HorseMetrics, HorseReinMetrics } from '@/core/api/records/metrics';

/** The measurements of the rein that was analysed. */
export const reinMetricsOf = (metrics: HorseMetrics | null | undefined): HorseReinMetrics | undefined =>
  (metrics?.rein && metrics[metrics.rein]) || undefined;

/** How the counted frames divide between the head's positions; not numbers when none was counted. */
export const getPercentages = (measured: HorseReinMetrics | undefined) => {
  const behind = measured?.headBehindFrames ?? 0;
  const good = measured?.headGoodFrames ?? 0;
  const front = measured?.headPokingNoseFrames ?? 0;
  const total = behind + good + front;
  return { behindFraction: behind / total, goodFraction: good / total, frontFraction: front / total };
};
