/*
 * Tests colouring, appending and cutting on paths that run straight north from the equator, so
 * that a point is named by its metres. `inMetres` turns the drawn segments back into such numbers.
 */
import { colors } from '@/core/theme';
import {
  appendPoints,
  calculateSegmentsLengthKm,
  getSpeedColor,
  type PathSegment,
  reduceGradientPath,
  stepOf,
} from './path';
import { createPathCutter } from './stretches';

const { tovanikGreen: green, brightPurple: purple, softOrange: orange } = colors;
/**
 * A degree of latitude on the sphere that `haversineKm` uses: 6371 km * π / 180 is about 111.195
 * km.
 */
const METRES_IN_A_DEGREE = 111_195;

/**
 * The distance of 99 km would show up in the length if that were summed from the points and not
 * from the line.
 */
const at = (metres: number, speedKph: number) => ({
  latitude: metres / METRES_IN_A_DEGREE,
  longitude: 0,
  speedKph,
  headingDeg: null,
  accuracyM: 0,
  deltaDistanceKm: 99,
});

const inMetres = (segments: PathSegment[]) =>
  segments.map(({ color, segmentPoints }) => [
    color,
    ...segmentPoints.map(({ latitude }) => Math.round(latitude * METRES_IN_A_DEGREE)),
  ]);

test('speed bands', () => {
  // The limits 8 and 18 belong to the slower band, and an unknown speed gets the colour of the
  // fastest.
  expect([0, 8, 8.01, 18, 18.01, undefined].map(getSpeedColor)).toEqual([green, green, purple, purple, orange, orange]);
});

test('the line has no gaps, skips short steps and measures what is drawn', () => {
  // The point at 0 takes the green of the step to 20, as a lone point has no line yet. The one at
  // 29 is 9 m from 20 and is skipped. 60 and 80 change the colour, so each opens a segment at the
  // point before.
  const points = [at(0, 30), at(20, 5), at(29, 30), at(40, 5), at(60, 10), at(80, 30)];
  const path = appendPoints([], points);
  expect(inMetres(path)).toEqual([
    [green, 0, 20, 40],
    [purple, 40, 60],
    [orange, 60, 80],
  ]);
  expect(points.map(stepOf).reduce(reduceGradientPath, [])).toEqual(path);
  expect(calculateSegmentsLengthKm(path)).toBeCloseTo(0.08, 5);

  const before = inMetres(path);
  // 89 is 9 m from the end at 80, so nothing is drawn and the very same array comes back.
  expect(appendPoints(path, [at(89, 5)])).toBe(path);
  appendPoints(path, [at(100, 30), at(120, 5)]);
  expect(inMetres(path)).toEqual(before);
});

test('a growing path is cut into stretches that stay as they are and leave nothing out', () => {
  const cut = createPathCutter();
  const steps = (lines: PathSegment[]) =>
    lines.flatMap(({ color, segmentPoints }) =>
      segmentPoints.slice(1).map((to, index) => [color, segmentPoints[index], to]),
    );

  let path = appendPoints([], [at(0, 5)]);
  let stretches = cut(path);
  expect(stretches).toEqual([]);
  // The first 200 steps are one long segment, so cuts fall inside it; after that the colour
  // changes every few steps. Each added step may make just one stretch anew.
  for (let step = 1; step <= 450; step += 1) {
    path = appendPoints(path, [at(step * 20, step > 200 && step % 7 < 3 ? 12 : 5)]);
    const former = stretches;
    stretches = cut(path);
    expect(stretches.filter((stretch) => !former.includes(stretch))).toHaveLength(1);
  }
  expect(steps(stretches.flatMap(({ lines }) => lines))).toEqual(steps(path));

  // A different path given to the same cutter has to start again from step 0.
  const another = appendPoints([], [at(5, 5), at(50, 5)]);
  expect(cut(another)).toEqual([{ firstStep: 0, lines: another }]);
});
