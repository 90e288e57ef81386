/*
 * Grades a rider's measured angles against fixed limits. The tables for the side and the back are
 * flattened into `angles`, one entry per view and metric, and `measuredIn` uses that list to turn
 * metrics into faults. `performanceOf` averages those faults into a score per view, while
 * `faultsOf` ranks them to find what to work on.
 */
import type { Metrics } from './records';

/**
 * Has to be sorted out before grading: as a headPitch it would give a fault of (999 - 9) / (20 -
 * 9) = 90 and outrank every real one.
 */
export const notMeasured = 999;

type Span = [least: number, most: number];
type Limits = { good: Span; ok: Span };

const around = (good: number, ok: number): Limits => ({ good: [-good, good], ok: [-ok, ok] });

const fromTheSide = {
  headPitch: around(9, 20),
  upperBodyPitch: around(2, 10),
  upperArmPose: { good: [0, 50], ok: [-4, 54] },
  foreArmPose: { good: [40, 90], ok: [30, 94] },
  lowerLeg: around(4, 10),
} satisfies Record<string, Limits>;

const fromBehind = {
  headTilt: around(2, 7),
  upperBodyTilt: around(4, 10),
  shoulderDrop: around(2, 7),
  hipDrop: around(2, 7),
  elbowDrop: around(2, 7),
  kneeDrop: around(2, 7),
  ankleDrop: around(2, 7),
};

export type Angle = keyof typeof fromTheSide | keyof typeof fromBehind;
type View = 'left' | 'back' | 'right';

/**
 * The ending keeps the two sides apart, as in headPitchL and headPitchR, while `angle` stays the
 * same for both, which lets `faultsOf` match them.
 */
const anglesIn = (view: View, table: Partial<Record<Angle, Limits>>, ending: string) =>
  Object.entries(table).map(([angle, limits]) => ({ view, angle: angle as Angle, metricName: angle + ending, limits }));

const angles = [
  ...anglesIn('left', fromTheSide, 'L'),
  ...anglesIn('back', fromBehind, ''),
  ...anglesIn('right', fromTheSide, 'R'),
];

export const unmeasuredRider: Metrics = Object.fromEntries(angles.map(({ metricName }) => [metricName, notMeasured]));

/** 0 within the good span, 1 at the end of what is still ok. */
function faultOf(value: number, { good, ok }: Limits): number {
  // A headPitch of 12 gives (12 - 9) / (20 - 9), about 0.27, and an upperArmPose of -2 gives (0 +
  // 2) / (0 + 4) = 0.5. Past the ok span the fault grows beyond 1.
  if (value < good[0]) return (good[0] - value) / (good[0] - ok[0]);
  return value > good[1] ? (value - good[1]) / (ok[1] - good[1]) : 0;
}

const measuredIn = (metrics: Metrics) =>
  angles.flatMap(({ limits, ...angle }) => {
    const value = metrics[angle.metricName];
    return typeof value === 'number' && value !== notMeasured ? [{ ...angle, fault: faultOf(value, limits) }] : [];
  });

/** From 0 to 1 for each view; null for one in which nothing was measured. */
export function performanceOf(metrics: Metrics): Record<View, number | null> {
  const measured = measuredIn(metrics);
  const scoreOf = (wanted: View) => {
    // A fault of 1 still scores 0.2; from 1.25 on the score stays at 0.
    const scores = measured.filter(({ view }) => view === wanted).map(({ fault }) => Math.max(0, 1 - fault * 0.8));
    const sum = scores.reduce((total, score) => total + score, 0);
    return scores.length === 0 ? null : Math.round((sum / scores.length) * 1000) / 1000;
  };
  return { left: scoreOf('left'), back: scoreOf('back'), right: scoreOf('right') };
}

/**
 * The cut comes after sorting and after dropping the milder side, so these are different angles.
 */
const mostFaults = 4;

/** The worst first, and of an angle seen from both sides the worse one only. */
export const faultsOf = (metrics: Metrics) =>
  measuredIn(metrics)
    .filter(({ fault }) => fault > 0)
    .sort((one, other) => other.fault - one.fault)
    .filter(({ angle }, place, all) => all.findIndex((other) => other.angle === angle) === place)
    .slice(0, mostFaults)
    .map(({ angle, metricName, fault }) => ({ angle, metricName, performance: fault > 1 ? 'bad' : 'ok' }));
