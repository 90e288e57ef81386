import { type Pace, strideLength } from './gaits';
import { angleOf, distance } from './geometry';
import { type Gait, outlinesOf, skeletonOf } from './horseFigure';
import { bones, clearanceOf, soleOf } from './skeleton';

const legs = ['leftHind', 'leftFore', 'rightHind', 'rightFore'] as const;
const paces: Pace[] = ['walk', 'trot', 'canter', 'tolt'];
const STEP = 1 / 200;
// Between the footfalls, never on one.
const phases = Array.from({ length: 200 }, (_, index) => (index + 0.5) * STEP);

const isDown = (gait: Gait, phase: number, leg: (typeof legs)[number]) =>
  clearanceOf(skeletonOf({ gait, phase })[leg]) < 1e-6;

it.each<[Pace, string[], boolean]>([
  ['walk', ['leftHind', 'leftFore', 'rightHind', 'rightFore'], false],
  ['tolt', ['leftHind', 'leftFore', 'rightHind', 'rightFore'], false],
  ['trot', ['leftHind rightFore', 'leftFore rightHind'], true],
  ['canter', ['leftHind', 'leftFore rightHind', 'rightFore'], true],
])('at %s the hooves land as %j', (gait, beats, hasSuspension) => {
  const landings = phases.map((phase) =>
    legs.filter((leg) => isDown(gait, phase, leg) && !isDown(gait, phase - STEP, leg)).join(' '),
  );
  expect(landings.filter(Boolean)).toEqual(beats);
  expect(phases.some((phase) => !legs.some((leg) => isDown(gait, phase, leg)))).toBe(hasSuspension);
});

it.each(paces)('at %s a loaded foreleg is straight, no hoof slides or sinks, and no joint leaps', (gait) => {
  for (const phase of phases) {
    const [before, now] = [skeletonOf({ gait, phase: phase - STEP }), skeletonOf({ gait, phase })];
    for (const leg of legs) {
      expect(clearanceOf(now[leg])).toBeGreaterThan(-1e-6);
      expect(distance(before[leg].fetlock, now[leg].fetlock)).toBeLessThan(3);
      if (isDown(gait, phase, leg) && isDown(gait, phase - STEP, leg))
        expect(soleOf(before[leg]).toe[0] - soleOf(now[leg]).toe[0]).toBeCloseTo(strideLength(gait) * STEP);
    }
    const { elbow, knee, fetlock } = now.rightFore;
    if (isDown(gait, phase, 'rightFore')) expect(angleOf(knee, fetlock)).toBeCloseTo(angleOf(elbow, knee));
  }
});

it.each<Gait>([...paces, 'stand', 'jump'])(
  '%s keeps the stifle forward, the hock back and every outline whole',
  (gait) => {
    for (const phase of phases) {
      const { hip, stifle, hock, fetlock } = skeletonOf({ gait, phase }).rightHind;
      expect(distance(stifle, hock)).toBeCloseTo(bones.gaskin);
      expect(angleOf(hip, stifle)).toBeGreaterThan(angleOf(stifle, hock));
      expect(angleOf(hock, fetlock)).toBeGreaterThan(angleOf(stifle, hock));
      const knots = outlinesOf({ gait, phase, seat: 'light' }).flatMap(({ outline }) => outline);
      expect(knots.every(([x, y]) => Number.isFinite(x + y))).toBe(true);
    }
  },
);

it('leaves the ground from the hind legs and lands on a foreleg', () => {
  const down = (phase: number) => legs.filter((leg) => isDown('jump', phase, leg)).join();
  expect([down(0), down(0.5), down(1)]).toEqual([
    expect.stringMatching(/^\w+Hind$/),
    '',
    expect.stringMatching(/^\w+Fore$/),
  ]);
});
