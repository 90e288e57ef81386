/*
 * Makes up believable metrics, posters and whole analyses without measuring anything.
 * `sampleRider` and `sampleHorse` draw their numbers from `valuesAt`, which moves from a poor to a
 * fine value with the skill and adds a little scatter. There is no real randomness in the metrics:
 * the same pace, skill and seed give the same numbers. `finishedAnalysis` wraps metrics in a
 * complete record with a clip that fits the pace.
 */
import { randomUUID } from 'node:crypto';
import { photo } from '../pictures';
import { unmeasuredRider } from './grades';
import type { Analysis, AnalysisVideo, Metrics, Pace, TrackingMode } from './records';

/** The same number from -1 to 1 for the same seed. */
const scatter = (seed: number) => Math.sin(seed * 12.9898 + 4.1);

/** Gives values between a beginner's and a schooled pair's, as `skill` goes from 0 to 1, never quite in line. */
const valuesAt = (skill: number, seed: number) => {
  // Counts the calls, so that each value gets its own scatter. The numbers therefore depend on the
  // order of the calls, and a new one in the middle changes all that follow.
  let draws = 0;
  return (poor: number, fine: number, decimals = 0) => {
    draws += 1;
    // Capped at 1, so no value goes beyond `fine`; with a low skill it can fall a little below 0
    // and so beyond `poor`.
    const part = Math.min(1, skill + 0.12 * scatter(seed * 31 + draws));
    // From 24 to 7 with a part of 0.6 gives 24 - 10.2 = 13.8, rounded to 14.
    return Number((poor + (fine - poor) * part).toFixed(decimals));
  };
};

const stabilityNames: Record<Pace, string[]> = {
  walk: ['legMoveWalk'],
  trot: ['handMoveTrot', 'legMoveTrot'],
  canter: ['handMoveCanter', 'legMoveCanter'],
  mixed: ['legMoveWalk', 'handMoveTrot', 'legMoveTrot', 'handMoveCanter', 'legMoveCanter'],
};

export function sampleRider(pace: Pace, skill: number, seed: number): Metrics {
  const value = valuesAt(skill, seed);
  // Runs once for each side with the same `value`, so left and right differ slightly. Both runs
  // come after the draws for `back`.
  const side = (ending: string) =>
    Object.entries({
      headPitch: value(24, 7),
      upperBodyPitch: value(12, 2),
      upperArmPose: value(54, 22),
      foreArmPose: value(96, 78),
      upperLeg: value(52, 42),
      lowerLeg: value(12, 3),
      ...Object.fromEntries(stabilityNames[pace].map((name) => [name, value(0.3, 0.88, 2)])),
    }).map(([name, measured]) => [name + ending, measured]);
  const back = {
    headTilt: value(6, 1),
    upperBodyTilt: value(-9, -2),
    shoulderDrop: value(-8, -2),
    hipDrop: value(6, 1),
    elbowDrop: value(7, 2),
    kneeDrop: value(-4, -1),
    ankleDrop: value(-5, -1),
  };
  return { ...Object.fromEntries(side('L')), ...back, ...Object.fromEntries(side('R')) };
}

const strides = {
  walk: { seconds: 1.2, reach: 0.75, knee: 130, hock: 132 },
  trot: { seconds: 0.78, reach: 1, knee: 102, hock: 116 },
  canter: { seconds: 0.62, reach: 1.12, knee: 92, hock: 108 },
};

/**
 * A mixed pace has no stride, poster or clip of its own and borrows those of the trot.
 */
const gaitOf = (pace: Pace) => (pace === 'mixed' ? 'trot' : pace);

const clipSeconds = 10;
const framesASecond = 30;

export function sampleHorse(pace: Pace, skill: number, seed: number, rein: 'left' | 'right' = 'left'): Metrics {
  const value = valuesAt(skill, seed);
  const { seconds, reach, knee, hock } = strides[gaitOf(pace)];
  const totalFrames = clipSeconds * framesASecond;
  // The three head counts add up to the tracked frames because the last is what remains. At the
  // fine end, 300 frames give 282 tracked, 243 good, 8 behind and 31 poking.
  const trackedFrames = Math.round(totalFrames * value(0.55, 0.94, 2));
  const headGoodFrames = Math.round(trackedFrames * value(0.24, 0.86, 2));
  const headBehindFrames = Math.round((trackedFrames - headGoodFrames) * 0.2);
  const measured = {
    headAvg: value(29, 9),
    headMin: value(-13, -6),
    headMax: value(48, 27),
    headBehindFrames,
    headGoodFrames,
    headPokingNoseFrames: trackedFrames - headGoodFrames - headBehindFrames,
    neckAvg: value(19, 32),
    neckMin: value(6, 24),
    neckMax: value(36, 41),
    jowlAvg: value(116, 99),
    jowlMin: value(86, 92),
    jowlMax: value(134, 110),
    strideSeconds: value(seconds * 0.92, seconds * 1.04, 2),
    elbowKneeExtension: value(38 * reach, 52 * reach),
    elbowKneeFlexion: value(-20 * reach, -29 * reach),
    kneeFetlockExtension: value(22 * reach, 34 * reach),
    kneeFetlockFlexion: value(-28 * reach, -36 * reach),
    kneeBend: value(knee + 10, knee - 8),
    stifleHockExtension: value(0, 9 * reach),
    stifleHockFlexion: value(-42 * reach, -52 * reach),
    hockBend: value(hock + 10, hock - 7),
  };
  // The computed key has to follow the two empty sides, as it replaces the one that was filmed.
  return { rein, left: {}, right: {}, [rein]: measured, totalTimeSeconds: clipSeconds, totalFrames, trackedFrames };
}

export const unmeasured: Record<TrackingMode, Metrics> = {
  rider: unmeasuredRider,
  horse: { rein: null, left: {}, right: {} },
};

/**
 * No rein is passed on, so a horse made here is always seen on the left one.
 */
export const sampleMetrics = (trackingMode: TrackingMode, pace: Pace, skill: number, seed: number): Metrics =>
  (trackingMode === 'rider' ? sampleRider : sampleHorse)(pace, skill, seed);

export const samplePoster = (pace: Pace) => photo(`posters/${gaitOf(pace)}.svg`);

const sampleVideo = (pace: Pace): AnalysisVideo => ({
  path: `/pictures/clips/${gaitOf(pace)}.mp4`,
  durationMillis: clipSeconds * 1000,
  poster: samplePoster(pace),
});

type Essentials = Pick<Analysis, 'ownerId' | 'name' | 'date' | 'trackingMode' | 'pace' | 'metrics'>;

/**
 * The given fields are spread last and win over each default, including the random id and the
 * creation time at midnight UTC.
 */
export const finishedAnalysis = (fields: Essentials & Partial<Analysis>): Analysis => ({
  id: randomUUID(),
  sharedWithId: null,
  horseId: null,
  eventId: null,
  status: 'paid',
  createdAt: `${fields.date}T00:00:00.000Z`,
  videoSource: 'upload',
  video: sampleVideo(fields.pace),
  awaitedFile: null,
  ...fields,
});
