/** The camera view of a rider analysis. */
export const Orientation = { LEFT: 'left', BACK: 'back', RIGHT: 'right' } as const;
export type Orientation = (typeof Orientation)[keyof typeof Orientation];

export const Rein = { LEFT: 'left', RIGHT: 'right' } as const;
export type Rein = (typeof Rein)[keyof typeof Rein];

type Sided<Name extends string> = `${Name}L` | `${Name}R`;

export type RiderAngleKey =
  | Sided<'headPitch' | 'upperBodyPitch' | 'upperArmPose' | 'foreArmPose' | 'lowerLeg'>
  | 'headTilt'
  | 'upperBodyTilt'
  | 'shoulderDrop'
  | 'hipDrop'
  | 'elbowDrop'
  | 'kneeDrop'
  | 'ankleDrop';

type RiderStabilityKey = Sided<'handMoveTrot' | 'handMoveCanter' | 'legMoveWalk' | 'legMoveTrot' | 'legMoveCanter'>;

/** Angles in degrees, 999 for one not measured; stability from 0 (shaky) to 1 (steady). */
export type RiderMetrics = Record<RiderAngleKey, number> &
  Partial<Record<Sided<'upperLeg'>, number>> &
  Partial<Record<RiderStabilityKey, number | null>>;

export type HorseReinMetricKey =
  | 'headAvg'
  | 'headMin'
  | 'headMax'
  | 'headBehindFrames'
  | 'headGoodFrames'
  | 'headPokingNoseFrames'
  | 'neckAvg'
  | 'neckMin'
  | 'neckMax'
  | 'jowlAvg'
  | 'jowlMin'
  | 'jowlMax'
  | 'strideSeconds'
  | 'elbowKneeExtension'
  | 'elbowKneeFlexion'
  | 'kneeFetlockExtension'
  | 'kneeFetlockFlexion'
  | 'kneeBend'
  | 'stifleHockExtension'
  | 'stifleHockFlexion'
  | 'hockBend';

/** A value not measured is left out or null. */
export type HorseReinMetrics = Partial<Record<HorseReinMetricKey, number | null>>;

export type HorseMetrics = {
  /** Names the side whose measurements count. */
  rein?: Rein | null;
  left?: HorseReinMetrics | null;
  right?: HorseReinMetrics | null;
  totalTimeSeconds?: number | null;
  totalFrames?: number | null;
  trackedFrames?: number | null;
};
