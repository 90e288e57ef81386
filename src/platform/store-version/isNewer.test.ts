import { isNewer } from './isNewer';

test.each([
  ['4.57.0', '4.56.9', true],
  ['4.100.0', '4.56.0', true],
  ['5', '4.56.0', true],
  ['4.56', '4.56.0', false],
  ['4.9.0', '4.56.0', false],
])('%s is newer than %s: %s', (offered, running, expected) => {
  expect(isNewer(offered, running)).toBe(expected);
});
