import type { RiderMetrics } from '@/core/api/records/metrics';
import { riderAngleKeys } from './riderMetrics';
import { badAngle } from './vocabulary';

/** Every other angle is not measured. */
export const measuredOnly = (metrics: Partial<RiderMetrics> = {}) =>
  ({ ...Object.fromEntries(riderAngleKeys.map((key) => [key, badAngle])), ...metrics }) as RiderMetrics;
