import { findMostCompleteOrientation, getVideoSourceText, gradeAngle, OrientationMetricKeys } from './riderMetrics';
import { measuredOnly } from './riderMetrics.testing';

it.each([
  [0, 0, 0, 'left'],
  [2, 7, 5, 'back'],
  [5, 0, 5, 'left'],
  [3, 4, 0, 'left'],
  [2, 3, 0, 'back'],
  [4, 6, 5, 'right'],
])('with %i left, %i back and %i right angles measured, the most complete view is "%s"', (left, back, right, view) => {
  const keys = [
    ...OrientationMetricKeys.left.slice(0, left),
    ...OrientationMetricKeys.back.slice(0, back),
    ...OrientationMetricKeys.right.slice(0, right),
  ];
  expect(findMostCompleteOrientation(measuredOnly(Object.fromEntries(keys.map((key) => [key, 0]))))).toBe(view);
});

it.each([
  ['headPitchL', { good: [-9, 9], ok: [10, -20, 20], bad: [21, 998], noResult: [999] }],
  ['upperBodyPitchR', { good: [-2, 2], ok: [3, 10], bad: [11] }],
  ['upperArmPoseL', { good: [0, 50], ok: [-4.9, 54.9], bad: [-5, 55] }],
  ['foreArmPoseR', { good: [40, 90], ok: [30, 94], bad: [29, 94.5] }],
  ['lowerLegL', { good: [4], ok: [5, 10], bad: [-11] }],
  ['upperBodyTilt', { good: [4], ok: [5, 10], bad: [11] }],
  ['headTilt', { good: [2], ok: [3, 7], bad: [8, -8] }],
] as const)('grades %s at its limits', (key, angles) => {
  for (const [grade, values] of Object.entries(angles)) {
    for (const angle of values) expect([angle, gradeAngle(key, angle)]).toEqual([angle, grade]);
  }
});

it('names where a video came from', () => {
  expect(['live', 'upload', '', undefined].map(getVideoSourceText)).toEqual([
    'Live tracking',
    'Video upload',
    'N/A',
    'N/A',
  ]);
});
