import { type Landmarks, middleOf, type Point } from './landmarks';

const SIDE_ANGLES = ['headPitch', 'upperBodyPitch', 'upperArmPose', 'foreArmPose', 'upperLeg', 'lowerLeg'] as const;
/** `hipDrop` is never measured: the model follows only half of a turn of the hips, and crooked ones would pass. */
const BACK_ANGLES = [
  'headTilt',
  'upperBodyTilt',
  'shoulderDrop',
  'hipDrop',
  'elbowDrop',
  'kneeDrop',
  'ankleDrop',
] as const;

type AngleKey = `${(typeof SIDE_ANGLES)[number]}${'L' | 'R'}` | (typeof BACK_ANGLES)[number];

const KEYS: AngleKey[] = [...SIDE_ANGLES.flatMap((name) => [`${name}L`, `${name}R`] as const), ...BACK_ANGLES];

/** Whole degrees, 999 for an angle that was not measured. */
export type RiderAngles = Record<AngleKey, number>;
export type FrameAngles = Partial<RiderAngles>;

const NOT_MEASURED = 999;
/** One stray frame must not make a whole view. */
const LEAST_SAMPLES = 15;

/** As parts of the trunk's length. */
const WIDEST_SHOULDERS_FROM_THE_SIDE = 0.3;
const NARROWEST_SHOULDERS_FROM_BEHIND = 0.5;
const LEAST_KNEE_LEAD = 0.25;

const degrees = (opposite: number, adjacent: number) => (Math.atan2(opposite, adjacent) * 180) / Math.PI;

/** Both are positive toward the picture's right. */
const fromUp = (from?: Point, to?: Point) => from && to && degrees(to.x - from.x, from.y - to.y);
const fromDown = (from?: Point, to?: Point) => from && to && degrees(to.x - from.x, to.y - from.y);

/** Positive when `lower` is the lower one. A pair that the model has crossed counts for nothing. */
const slope = (lower: 'left' | 'right', left?: Point, right?: Point) => {
  if (!left || !right || right.x <= left.x) return undefined;
  return degrees(lower === 'right' ? right.y - left.y : left.y - right.y, right.x - left.x);
};

const mirrored = (landmarks: Landmarks): Landmarks =>
  Object.fromEntries(Object.entries(landmarks).map(([joint, { x, y }]) => [joint, { x: -x, y }]));

/** `body` faces the picture's right, with its side `near` toward the camera. */
const sideAngles = (body: Landmarks, near: 'left' | 'right', trunk: number): FrameAngles | undefined => {
  const hips = middleOf(body.leftHip, body.rightHip);
  const ears = middleOf(body.leftEar, body.rightEar);
  const [shoulder, elbow, hip, knee] = [
    body[`${near}Shoulder`],
    body[`${near}Elbow`],
    body[`${near}Hip`],
    body[`${near}Knee`],
  ];
  if (!hips || !ears || !knee || !body.nose) return undefined;
  if (knee.x - hips.x <= LEAST_KNEE_LEAD * trunk || body.nose.x <= ears.x) return undefined;
  const side = near === 'left' ? 'L' : 'R';
  return {
    [`headPitch${side}`]: fromUp(shoulder, body[`${near}Ear`]),
    [`upperBodyPitch${side}`]: fromUp(hip, shoulder),
    [`upperArmPose${side}`]: fromDown(shoulder, elbow),
    [`foreArmPose${side}`]: fromDown(elbow, body[`${near}Wrist`]),
    [`upperLeg${side}`]: fromDown(hip, knee),
    [`lowerLeg${side}`]: fromDown(hip, body[`${near}Ankle`]),
  };
};

const backAngles = (body: Landmarks): FrameAngles => {
  const { leftShoulder, rightShoulder, leftHip, rightHip, leftKnee, rightKnee } = body;
  if (!leftHip || !rightHip || !leftKnee || !rightKnee) return {};
  if (leftKnee.x >= leftHip.x || rightKnee.x <= rightHip.x) return {};
  return {
    upperBodyTilt: fromUp(middleOf(leftHip, rightHip), middleOf(leftShoulder, rightShoulder)),
    headTilt: slope('right', body.leftEar, body.rightEar),
    shoulderDrop: slope('right', leftShoulder, rightShoulder),
    elbowDrop: slope('left', body.leftElbow, body.rightElbow),
    kneeDrop: slope('left', leftKnee, rightKnee),
    ankleDrop: slope('left', body.leftAnkle, body.rightAnkle),
  };
};

/** What one frame shows of the seat. One taken at a slant shows nothing. */
export const anglesOf = (body: Landmarks): FrameAngles => {
  const { leftShoulder, rightShoulder } = body;
  const shoulders = middleOf(leftShoulder, rightShoulder);
  const hips = middleOf(body.leftHip, body.rightHip);
  if (!leftShoulder || !rightShoulder || !shoulders || !hips) return {};
  const trunk = Math.hypot(shoulders.x - hips.x, shoulders.y - hips.y);
  const width = (rightShoulder.x - leftShoulder.x) / trunk;

  if (Math.abs(width) < WIDEST_SHOULDERS_FROM_THE_SIDE) {
    return sideAngles(body, 'right', trunk) ?? sideAngles(mirrored(body), 'left', trunk) ?? {};
  }
  if (Math.abs(width) > NARROWEST_SHOULDERS_FROM_BEHIND) return backAngles(width > 0 ? body : mirrored(body));
  return {};
};

const medianOf = (samples: number[]) => {
  const sorted = [...samples].sort((one, other) => one - other);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? 0) + (sorted[Math.ceil(middle)] ?? 0)) / 2;
};

/** Null when no angle was seen often enough. */
export const medianAngles = (frames: FrameAngles[]): RiderAngles | null => {
  const medians = KEYS.map((key) => {
    const samples = frames.flatMap((frame) => frame[key] ?? []);
    return [key, samples.length < LEAST_SAMPLES ? NOT_MEASURED : Math.round(medianOf(samples))] as const;
  });
  return medians.some(([, angle]) => angle !== NOT_MEASURED) ? (Object.fromEntries(medians) as RiderAngles) : null;
};
