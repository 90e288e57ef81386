/*
 * Turns ride points into coloured line segments and measures them. Each point becomes a step with
 * a colour for its speed, and `takeStep` skips it, extends the last segment or opens a new one.
 * `takeSteps` does this on a copy, so callers can compare paths by identity: the given array comes
 * back when nothing was drawn.
 */
import type { GpsRidePoint } from '@/core/api';
import { colors } from '@/core/theme';
import type { Coordinate } from '@/platform/map';

const EARTH_RADIUS_KM = 6371;
const SHORTEST_STEP_KM = 0.01;

/** A piece of the path in one colour. Neighbours share their joining point. */
export type PathSegment = { color: string; segmentPoints: Coordinate[] };

type Step = { coordinate: Coordinate; color: string };

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const haversineKm = (from: Coordinate, to: Coordinate) => {
  const north = Math.sin(radians(to.latitude - from.latitude) / 2);
  const east = Math.sin(radians(to.longitude - from.longitude) / 2);
  const squared = north ** 2 + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * east ** 2;
  // Rounding can lift the root slightly above 1 for opposite points, and `asin` would then give
  // NaN.
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.min(1, Math.sqrt(squared)));
};

export const getSpeedColor = (speedKph?: number | null): string => {
  if (typeof speedKph !== 'number' || speedKph > 18) return colors.softOrange;
  return speedKph > 8 ? colors.brightPurple : colors.tovanikGreen;
};

/** Changes `path`, its last segment included. False for a step that is too short to be drawn. */
const takeStep = (path: PathSegment[], { coordinate, color }: Step) => {
  const last = path.at(-1);
  // Distance is measured from the last drawn point, not the last received one, so slow movement
  // adds up: of two steps of 6 m the first is skipped and the second, 12 m away, is drawn.
  const end = last?.segmentPoints.at(-1);
  if (!last || !end) {
    path.push({ color, segmentPoints: [coordinate] });
  } else if (haversineKm(end, coordinate) < SHORTEST_STEP_KM) {
    return false;
  } else if (color !== last.color && last.segmentPoints.length > 1) {
    // Starts with the end of the former segment; without it there would be a gap at each change of
    // colour.
    path.push({ color, segmentPoints: [end, coordinate] });
  } else {
    // Either the colour is the same or the segment is a single point, which has no line yet and
    // takes the colour of its first step.
    last.color = color;
    last.segmentPoints.push(coordinate);
  }
  return true;
};

/** One copy for all steps: a copy for each would make a long route take seconds to open. */
const takeSteps = (segments: PathSegment[], steps: Step[]) => {
  const path = segments.slice();
  const last = path.pop();
  // The last segment is the one existing segment that `takeStep` changes, so it alone is copied;
  // earlier ones are shared with the old path.
  if (last) path.push({ ...last, segmentPoints: last.segmentPoints.slice() });
  // `filter` does the drawing as well as the counting: each step is measured against the path as
  // the steps before it left it.
  const taken = steps.filter((step) => takeStep(path, step));
  return taken.length > 0 ? path : segments;
};

export const reduceGradientPath = (segments: PathSegment[], step: Step) => takeSteps(segments, [step]);

export const stepOf = ({ latitude, longitude, speedKph }: Coordinate & Pick<GpsRidePoint, 'speedKph'>): Step => ({
  coordinate: { latitude, longitude },
  color: getSpeedColor(speedKph),
});

export const appendPoints = (segments: PathSegment[], points: GpsRidePoint[]) =>
  takeSteps(segments, points.map(stepOf));

/**
 * Runs on across segments. The point that neighbours share is met twice and adds 0 the second
 * time; an empty path gives 0.
 */
export const calculateSegmentsLengthKm = (segments: PathSegment[]) => {
  let km = 0;
  let previous: Coordinate | undefined;
  for (const { segmentPoints } of segments) {
    for (const point of segmentPoints) {
      if (previous) km += haversineKm(previous, point);
      previous = point;
    }
  }
  return km;
};
