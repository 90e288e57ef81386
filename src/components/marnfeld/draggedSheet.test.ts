/*
 * Pins down the limits of the dismissal rule: the distance must exceed 150, a speed of exactly 0.5
 * suffices, and moving upwards at the end keeps the sheet.
 */
import { isDismissed } from './useDraggedSheet';

it.each([
  ['a slow drag far enough', 151, 0, true],
  ['a slow drag just too short', 150, 0, false],
  ['a flick', 5, 0.5, true],
  ['a drag that turns back', 200, -0.1, false],
  ['a drag upwards', -300, 0, false],
])('%s', (_, distance, speed, dismissed) => {
  expect(isDismissed(distance, speed)).toBe(dismissed);
});
