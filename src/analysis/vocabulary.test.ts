import { getPaceName, ifBad } from './vocabulary';

it.each([
  ['trot', 'Trot'],
  ['tolt', 'N/A'],
  ['', 'N/A'],
])('names the pace "%s"', (pace, name) => {
  expect(getPaceName(pace)).toBe(name);
});

it('replaces only the angle that was not measured', () => {
  expect([999, 0, 998, 1000].map((angle) => ifBad(angle, 45))).toEqual([45, 0, 998, 1000]);
});
