import { Pace } from '@/core/api/records/analyses';
import type { RiderMetrics } from '@/core/api/records/metrics';
import { roundScaled } from '@/core/format';

/** From 0 (shaky) to 1 (steady); null when it was not measured. */
export type StabilityScore = number | null;

const maxStability = (left?: StabilityScore, right?: StabilityScore): StabilityScore => {
  const measured = [left, right].filter((score) => typeof score === 'number');
  return measured.length > 0 ? Math.max(...measured) : null;
};

export const getHandMovementMetric = (metrics: RiderMetrics, pace: Pace) => {
  if (pace === Pace.TROT) return maxStability(metrics.handMoveTrotL, metrics.handMoveTrotR);
  return pace === Pace.CANTER ? maxStability(metrics.handMoveCanterL, metrics.handMoveCanterR) : null;
};

export const getLegMovementMetric = (metrics: RiderMetrics, pace: Pace) => {
  if (pace === Pace.WALK) return maxStability(metrics.legMoveWalkL, metrics.legMoveWalkR);
  if (pace === Pace.TROT) return maxStability(metrics.legMoveTrotL, metrics.legMoveTrotR);
  return pace === Pace.CANTER ? maxStability(metrics.legMoveCanterL, metrics.legMoveCanterR) : null;
};

/** On a scale from 0 to 10. */
export const formatStability = (score: StabilityScore) => (score === null ? 'N/A' : `${roundScaled(score, 100) / 10}`);

export const gradeStability = (score: StabilityScore) => {
  if (score === null) return 'na';
  if (score < 0.3) return 'bad';
  return score < 0.7 ? 'ok' : 'good';
};
