import type { RiderProgress } from '@/core/api/records/analyses';
import { riderEntry } from '../progress.testing';
import { createSlides } from './createSlides';
import { getGain, getScoreColor } from './performance/scores';
import { findRichestPaceAndRichestOrientations } from './richestPace';

const views = (left: number, back: number, right: number) =>
  Object.entries({ left, back, right }).flatMap(([view, count]) =>
    Array.from({ length: count }, () => riderEntry({ [view]: 0 })),
  );

it.each<[RiderProgress['performances'], string | undefined, object]>([
  [{}, undefined, {}],
  [{ walk: views(3, 0, 0), trot: views(3, 2, 0) }, 'walk', { walk: 'left', trot: 'left' }],
  [{ trot: views(1, 0, 0), canter: views(1, 1, 1) }, 'trot', {}],
  [{ walk: views(2, 2, 0), mixed: views(2, 3, 3) }, 'mixed', { walk: 'left', mixed: 'back' }],
])('opens on the pace and view with most to compare (%#)', (performances, richestPace, richestOrientations) => {
  expect(findRichestPaceAndRichestOrientations(performances)).toEqual({ richestPace, richestOrientations });
});

it.each([
  [[0.123, 0.9, 0.456], 33],
  [[0.8, 0.6], -20],
  [[0.5, 0.375], -13],
  [[0.501, 0.5], 0],
])('gains from %j %i points', (scores, gain) => {
  expect(getGain(scores)).toBe(gain);
});

it('colours a score by its third', () => {
  expect([0, 1 / 3, 2 / 3, 1].map(getScoreColor)).toEqual(['#FF4C3E', '#FFCA61', '#02C78F', '#02C78F']);
});

it('lines up the five newest angles of each body part that was measured twice', () => {
  const analyses = [
    riderEntry({}, { headPitchL: 1, foreArmPoseR: 61 }, 1),
    riderEntry({}, { headPitchL: 2, foreArmPoseR: 62 }, 2),
    ...[3, 4, 5].map((day) => riderEntry({}, { headPitchL: day }, day)),
    riderEntry({}, { foreArmPoseL: 66 }, 6),
    riderEntry({}, { headPitchL: 7 }, 7),
  ];
  const slides = createSlides(analyses);
  expect(slides.map(({ info }) => info.map(({ myAngle }) => myAngle))).toEqual([
    [7, 5, 4, 3, 2],
    [62, 61],
  ]);
  expect(slides[0]?.info[0]?.date).toBe('24.03.07');
});
