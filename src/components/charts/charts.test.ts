import { getColorByItemIndex } from './getColorByItemIndex';
import { ringShapes } from './ringShapes';
import { linearScale, roundTicks } from './scales';

const shapesOf = (...values: number[]) =>
  ringShapes(
    values.map((value) => ({ value, color: 'red' })),
    { outer: 100, inner: 50, spacing: 5 },
  );

test('slices lie clockwise by their share, and one of size 0 is left out', () => {
  const labels = shapesOf(1, 0, 3).map(({ index, labelPoint: { x, y } }) => [index, Math.round(x), Math.round(y)]);
  expect(labels).toEqual([
    [0, 53, -53],
    [2, -53, 53],
  ]);
  expect(shapesOf(0, 0)).toEqual([]);
});

test('the labels of thin neighbours do not cover each other', () => {
  const points = shapesOf(100, 2, 1, 1).map(({ labelPoint }) => labelPoint);
  const distances = points.flatMap((one, index) =>
    points.slice(index + 1).map((other) => Math.hypot(one.x - other.x, one.y - other.y)),
  );
  expect(Math.min(...distances)).toBeGreaterThan(16);
});

test('the only slice is a closed ring of half circles', () => {
  expect(shapesOf(0, 7)[0]?.path.replaceAll('-0.00', '0.00')).toBe(
    'M0.00,-100.00 A100,100 0 0 1 0.00,100.00 A100,100 0 0 1 0.00,-100.00 ' +
      'L0.00,-50.00 A50,50 0 0 0 0.00,50.00 A50,50 0 0 0 0.00,-50.00Z',
  );
});

test.each([
  [1, 3, '#006658'],
  [6, 9, '#FC916B'],
  [7, 8, 'rgb(178,133,0)'],
  [8, 12, 'rgb(178,178,0)'],
  [10, 3, 'rgb(0,178,0)'],
])('colour %d of %d is %s', (index, count, color) => {
  expect(getColorByItemIndex(index, count)).toBe(color);
});

test.each([
  [0, 100, [0, 20, 40, 60, 80, 100]],
  [0, 0.6, [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6]],
  [-7, 18, [-5, 0, 5, 10, 15]],
  [0, 0, [0]],
])('the axis from %d to %d is marked %j', (low, high, ticks) => {
  expect(roundTicks([low, high], 5)).toEqual(ticks);
});

test('values that are all the same lie in the middle', () => {
  expect(linearScale([4, 4], [0, 200])(4)).toBe(100);
});
