import { anglesOf, type FrameAngles, medianAngles } from './angles';
import { type Box, CLASS_COUNT, findHorse, findRider, readSighting } from './detection';
import { createFollower } from './following';
import { createFrameRateMeter } from './frameRate';
import { type Joint, type Landmarks, readLandmarks } from './landmarks';

type Table = Partial<Record<Joint, [number, number] | null>>;

const bodyOf = (table: Table): Landmarks =>
  Object.fromEntries(Object.entries(table).flatMap(([joint, at]) => (at ? [[joint, { x: at[0], y: at[1] }]] : [])));

const flipped = (table: Table, rename = (joint: string) => joint): Table =>
  Object.fromEntries(Object.entries(table).map(([joint, at]) => [rename(joint), at && [640 - at[0], at[1]]]));

const otherSide = (joint: string) => joint.replace(/left|right/, (side) => (side === 'left' ? 'right' : 'left'));

const measured = (table: Table) =>
  Object.fromEntries(
    Object.entries(anglesOf(bodyOf(table))).flatMap(([key, angle]) =>
      angle === undefined ? [] : [[key, Math.round(angle)]],
    ),
  );

/** The far limbs stand elsewhere, so that taking them would show. */
const facingRight: Table = {
  nose: [345, 72],
  rightEar: [330, 70],
  rightShoulder: [318, 100],
  leftShoulder: [322, 100],
  rightElbow: [338, 155],
  leftElbow: [300, 150],
  rightWrist: [388, 173],
  rightHip: [300, 200],
  leftHip: [304, 200],
  rightKnee: [350, 260],
  leftKnee: [380, 240],
  rightAnkle: [288, 340],
};

const fromBehind: Table = {
  leftEar: [295, 60],
  rightEar: [325, 63],
  leftShoulder: [270, 97],
  rightShoulder: [340, 103],
  leftElbow: [260, 157],
  rightElbow: [345, 151],
  leftHip: [275, 197],
  rightHip: [325, 203],
  leftKnee: [245, 258],
  rightKnee: [355, 262],
  leftAnkle: [240, 346],
  rightAnkle: [360, 329],
};

const side = (key: 'L' | 'R') => ({
  [`headPitch${key}`]: 22,
  [`upperBodyPitch${key}`]: 10,
  [`upperArmPose${key}`]: 20,
  [`foreArmPose${key}`]: 70,
  [`upperLeg${key}`]: 40,
  [`lowerLeg${key}`]: -5,
});
const back = { upperBodyTilt: 3, headTilt: 6, shoulderDrop: 5, elbowDrop: 4, kneeDrop: -2, ankleDrop: 8 };

it.each<[string, Table, object]>([
  ['facing right', facingRight, side('R')],
  ['facing left', flipped(facingRight, otherSide), side('L')],
  ['with a hidden ankle', { ...facingRight, rightAnkle: null }, { ...side('R'), lowerLegR: undefined }],
  ['from behind', fromBehind, back],
  ['from the front', flipped(fromBehind), back],
  ['with crossed ankles', { ...fromBehind, leftAnkle: [370, 346] }, { ...back, ankleDrop: undefined }],
  ['at a slant', { ...facingRight, leftShoulder: [278, 100] }, {}],
  ['looking back', { ...facingRight, nose: [315, 72] }, {}],
  ['standing, seen from the side', { ...facingRight, rightKnee: [320, 280] }, {}],
  ['standing, seen from behind', { ...fromBehind, leftKnee: [280, 258] }, {}],
  ['without hips', { ...fromBehind, leftHip: null, rightHip: null }, {}],
])('measures a rider %s', (_, table, angles) => {
  expect(measured(table)).toEqual(angles);
});

it('gives whole medians of what was seen often enough, and nothing for a clip without any', () => {
  const frames = (count: number, angles: FrameAngles) => Array.from({ length: count }, () => angles);
  const stray = frames(14, { headTilt: 3 });
  expect(medianAngles(stray)).toBeNull();

  const angles = medianAngles([...frames(7, { upperLegR: 100 }), ...stray, ...frames(8, { upperLegR: 9.6 })]);
  expect(Object.entries(angles ?? {}).filter(([, angle]) => angle !== 999)).toEqual([['upperLegR', 10]]);
  expect(Object.keys(angles ?? {})).toHaveLength(19);
});

it('places the sure landmarks of a crop in the picture', () => {
  const output = [0.25, 0.5, 0.3, 0.1, 0.1, 0.29];
  expect(readLandmarks(output, { x: -20, y: 40, side: 200 })).toEqual({ nose: { x: 80, y: 90 } });
});

const box = (left: number, top: number, right: number, bottom: number, score = 0.5): Box => ({
  left,
  top,
  right,
  bottom,
  score,
});

describe('the detector', () => {
  it("reads a box from its cell and each side's bins", () => {
    const cell = 2 * 13 + 5;
    const scores = new Float32Array(13 * 13 * CLASS_COUNT);
    scores[cell * CLASS_COUNT + 17] = 0.5;
    scores[cell * CLASS_COUNT] = 0.19;
    const sides = new Float32Array(13 * 13 * 44);
    for (const [place, bin] of [1, 2, 3, 4].entries()) sides[cell * 44 + place * 11 + bin] = 60;
    expect(readSighting([{ stride: 32, scores, sides }])).toEqual({ people: [], horses: [box(144, 16, 272, 208)] });
  });

  const horse = box(100, 100, 300, 300, 0.3);

  it.each([
    ['on the horse', box(170, 40, 230, 220), true],
    ['beside it', box(290, 40, 350, 220), false],
    ['on foot in front of it', box(170, 60, 230, 320), false],
    ['lower than it', box(170, 120, 230, 280), false],
  ])('a person %s', (_, person, isRider) => {
    expect(findRider({ people: [person], horses: [horse] })).toBe(isRider ? person : undefined);
  });

  it('asks more of a horse alone', () => {
    expect(findHorse({ people: [], horses: [horse] })).toBeUndefined();
    expect(findHorse({ people: [], horses: [{ ...horse, score: 0.36 }] })).toBeDefined();
  });
});

describe('following', () => {
  const found = () => {
    const follower = createFollower();
    follower.detected(box(280, 100, 340, 300), 0);
    const pose = (table: Table) => follower.posed(bodyOf(table), follower.crop() ?? { x: 0, y: 0, side: 0 });
    return { follower, pose };
  };

  it('begins at the box, goes on from the hips, and jumps only to a rider outside the crop', () => {
    const { follower, pose } = found();
    expect(follower.crop()).toEqual({ x: 160, y: 50, side: 300 });
    expect(pose(facingRight)).toBe(true);
    follower.detected(box(290, 100, 350, 300), 1000);
    expect(follower.crop()).toEqual({ x: 112, y: 10, side: 380 });
    follower.detected(box(500, 100, 560, 300), 2000);
    expect(follower.posed(bodyOf(facingRight), { x: 112, y: 10, side: 380 })).toBe(false);
    expect(follower.crop()).toEqual({ x: 380, y: 50, side: 300 });
  });

  it('widens after a miss and gives up at the fifth', () => {
    const { follower, pose } = found();
    const sides = [1, 2, 3, 4, 5].map(() => !pose({ nose: [1, 1] }) && Math.round(follower.crop()?.side ?? 0));
    expect(sides).toEqual([360, 432, 518, 622, 0]);
  });

  it('loses a rider whom the detector has missed for 3 s, whatever the pose model sees', () => {
    const { follower, pose } = found();
    follower.detected(undefined, 2999);
    expect(follower.isDetected() && pose(facingRight)).toBe(true);
    follower.detected(undefined, 3000);
    expect([follower.isDetected(), follower.crop()]).toEqual([false, undefined]);
  });
});

it('leaves the time of a search out of the frame rate', () => {
  const report = jest.fn();
  const meter = createFrameRateMeter(report);
  for (let now = 0; now <= 1500; now += 50) meter.count(1, now);
  meter.interrupt();
  for (let now = 9000; now <= 10_000; now += 100) meter.count(3, now);
  expect(report.mock.calls).toEqual([[20], [30]]);
});
