import { axisTicks, minuteTicks } from './axisTicks';

it.each([
  ['no videos', axisTicks([0, 0]), [0, 1, 2, 3, 4, 5]],
  ['a column between two marks', axisTicks([13]), [0, 2, 4, 6, 8, 10, 12, 14]],
  ['a short day', minuteTicks([45]), [0, 10, 20, 30, 40, 50, 60]],
  ['two hours', minuteTicks([125]), [0, 30, 60, 90, 120, 150]],
  ['a long day', minuteTicks([270, 30]), [0, 60, 120, 180, 240, 300]],
])('gives %s an axis of whole values that holds every column', (_, ticks, expected) => {
  expect(ticks).toEqual(expected);
});
