import { MetricPerformance, VideoSource } from '@/core/api/records/analyses';
import { Orientation, type RiderAngleKey, type RiderMetrics } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { badAngle } from './vocabulary';

export type AngleRange = readonly [low: number, high: number];

type BodyPart = {
  /** Under "Marnfeld.RESULT.POSE". */
  label:
    | 'HEAD'
    | 'UPPER_BODY'
    | 'UPPER_ARM'
    | 'FOREARM'
    | 'LOWER_LEG'
    | 'HEAD_TILT'
    | 'UPPER_BODY_TILT'
    | 'SHOULDER_DROP'
    | 'HIP_DROP'
    | 'ELBOW_DROP'
    | 'KNEE_DROP'
    | 'ANKLE_DROP';
  /** A limb is on one side; the head and the trunk are only seen from it. */
  isLimb?: boolean;
  /** How the figure stands when the angle was not measured. */
  figureDefault: number;
  /** Absent where all of the range is equally ideal. */
  singleIdealAngle?: number;
  idealRange: AngleRange;
  isAcceptable: (angle: number) => boolean;
};

const aroundZero = (label: BodyPart['label'], ideal: number, acceptable: number): BodyPart => ({
  label,
  figureDefault: 0,
  singleIdealAngle: 0,
  idealRange: [-ideal, ideal],
  isAcceptable: (angle) => Math.abs(angle) <= acceptable,
});

const head = aroundZero('HEAD', 9, 20);
const upperBody = aroundZero('UPPER_BODY', 2, 10);
const upperArm: BodyPart = {
  label: 'UPPER_ARM',
  isLimb: true,
  figureDefault: 30,
  idealRange: [0, 50],
  isAcceptable: (angle) => angle > -5 && angle < 55,
};
const forearm: BodyPart = {
  label: 'FOREARM',
  isLimb: true,
  figureDefault: 45,
  idealRange: [40, 90],
  isAcceptable: (angle) => angle >= 30 && angle <= 94,
};
const lowerLeg = { ...aroundZero('LOWER_LEG', 4, 10), isLimb: true };

const { LEFT, BACK, RIGHT } = Orientation;
const fromBehind = (label: BodyPart['label'], ideal = 2, acceptable = 7) => ({
  ...aroundZero(label, ideal, acceptable),
  view: BACK,
});

export const riderAngles: Record<RiderAngleKey, BodyPart & { view: Orientation }> = {
  headPitchL: { ...head, view: LEFT },
  upperBodyPitchL: { ...upperBody, view: LEFT },
  upperArmPoseL: { ...upperArm, view: LEFT },
  foreArmPoseL: { ...forearm, view: LEFT },
  lowerLegL: { ...lowerLeg, view: LEFT },
  upperBodyTilt: fromBehind('UPPER_BODY_TILT', 4, 10),
  headTilt: fromBehind('HEAD_TILT'),
  shoulderDrop: fromBehind('SHOULDER_DROP'),
  hipDrop: fromBehind('HIP_DROP'),
  elbowDrop: fromBehind('ELBOW_DROP'),
  kneeDrop: fromBehind('KNEE_DROP'),
  ankleDrop: fromBehind('ANKLE_DROP'),
  headPitchR: { ...head, view: RIGHT },
  upperBodyPitchR: { ...upperBody, view: RIGHT },
  upperArmPoseR: { ...upperArm, view: RIGHT },
  foreArmPoseR: { ...forearm, view: RIGHT },
  lowerLegR: { ...lowerLeg, view: RIGHT },
};

export const riderAngleKeys = Object.keys(riderAngles) as RiderAngleKey[];

export const orientations = [LEFT, BACK, RIGHT] as const;

const keysOf = (view: Orientation) => riderAngleKeys.filter((key) => riderAngles[key].view === view);

export const OrientationMetricKeys = { left: keysOf(LEFT), back: keysOf(BACK), right: keysOf(RIGHT) };

export const getAngleLabel = (key: RiderAngleKey) => t(`Marnfeld.RESULT.POSE.${riderAngles[key].label}`);

const sideLabels = { left: 'LEFT', back: 'BACK', right: 'RIGHT' } as const;

export const getSideLabel = (view: Orientation) => t(`Marnfeld.RESULT.SIDE.${sideLabels[view]}`);

export const gradeAngle = (key: RiderAngleKey, angle: number) => {
  const { idealRange, isAcceptable } = riderAngles[key];
  if (angle === badAngle) return MetricPerformance.NO_RESULT;
  if (angle >= idealRange[0] && angle <= idealRange[1]) return MetricPerformance.GOOD;
  return isAcceptable(angle) ? MetricPerformance.OK : MetricPerformance.BAD;
};

export const hasMeasuredAngle = (metrics: RiderMetrics) => riderAngleKeys.some((key) => metrics[key] !== badAngle);

/** The share of these angles that was measured. */
const rateOrientation = (metrics: Partial<RiderMetrics>, keys: readonly RiderAngleKey[]) =>
  keys.filter((key) => metrics[key] !== badAngle).length / keys.length;

export const findMostCompleteOrientation = (metrics: Partial<RiderMetrics>): Orientation => {
  const rate = (view: Orientation) => rateOrientation(metrics, OrientationMetricKeys[view]);
  return orientations.reduce((best, view) => (rate(view) > rate(best) ? view : best));
};

export const getVideoSourceText = (videoSource?: string | null) => {
  if (videoSource === VideoSource.LIVE_TRACKING) return t('Marnfeld.LIVE_TRACKING');
  return videoSource === VideoSource.VIDEO_UPLOAD ? t('Marnfeld.VIDEO_UPLOAD') : 'N/A';
};
