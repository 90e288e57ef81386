/*
 * Builds rider and horse progress entries for tests, with defaults for whatever a test does not
 * care about.
 */
import type { HorseProgressEntry, OrientationScores, Pace, RiderProgressEntry } from '@/core/api/records/analyses';
import type { HorseReinMetrics, Rein, RiderMetrics } from '@/core/api/records/metrics';
import { riderAngleKeys } from '../riderMetrics';
import { badAngle } from '../vocabulary';

/**
 * Each rider angle starts as badAngle, so an entry measures just what its test passes in.
 */
const unmeasured = Object.fromEntries(riderAngleKeys.map((key) => [key, badAngle])) as RiderMetrics;

/**
 * The day follows a fixed 0 in the date, so it must be a single digit from 1 to 9. It also makes
 * the id, so entries of one list need different days.
 */
export const riderEntry = (
  performance: OrientationScores,
  metrics: Partial<RiderMetrics> = {},
  day = 1,
): RiderProgressEntry => ({
  id: `ride ${day}`,
  name: `Ride ${day}`,
  date: `2024-03-0${day}`,
  metrics: { ...unmeasured, ...metrics },
  performance: { left: null, back: null, right: null, ...performance },
  averagePerformance: { left: 0.5, back: 0.5, right: 0.5 },
});

/**
 * The measurements go under the entry's own rein. For a null rein they are dropped, as spreading
 * null adds nothing.
 */
export const horseEntry = (pace: Pace, rein: Rein | null, measured: HorseReinMetrics = {}): HorseProgressEntry => ({
  id: 'analysis',
  name: 'Ride',
  date: '2024-03-05',
  pace,
  metrics: { rein, ...(rein && { [rein]: measured }) },
});
