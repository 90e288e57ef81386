/** In pixels, y downwards. */
export type Point = { x: number; y: number };

export type Square = Point & { side: number };

/** In the order in which the pose model gives them. Left and right are the body's own. */
const JOINTS = [
  'nose',
  'leftEye',
  'rightEye',
  'leftEar',
  'rightEar',
  'leftShoulder',
  'rightShoulder',
  'leftElbow',
  'rightElbow',
  'leftWrist',
  'rightWrist',
  'leftHip',
  'rightHip',
  'leftKnee',
  'rightKnee',
  'leftAnkle',
  'rightAnkle',
] as const;

export type Joint = (typeof JOINTS)[number];

/** Only the joints that were seen. */
export type Landmarks = Partial<Record<Joint, Point>>;

export const POSE_INPUT_SIDE = 192;
const LEAST_SCORE = 0.3;

/** The model gives y, x and a score for each joint, as parts of the crop that it saw. */
export const readLandmarks = (output: ArrayLike<number>, crop: Square): Landmarks => {
  const landmarks: Landmarks = {};
  JOINTS.forEach((joint, index) => {
    const [y = 0, x = 0, score = 0] = [0, 1, 2].map((place) => output[index * 3 + place]);
    if (score >= LEAST_SCORE) landmarks[joint] = { x: crop.x + x * crop.side, y: crop.y + y * crop.side };
  });
  return landmarks;
};

/** Of those that were seen; nothing when neither was. */
export const middleOf = (one?: Point, other?: Point): Point | undefined =>
  one && other ? { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 } : (one ?? other);
