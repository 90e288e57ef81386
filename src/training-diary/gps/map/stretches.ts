import type { Coordinate } from '@/platform/map';
import type { PathSegment } from './path';

const STEPS_IN_A_STRETCH = 100;

type Stretch = { firstStep: number; lines: PathSegment[] };

/**
 * Cuts a path into stretches for the map. Of a path that has grown only the last stretch is made anew, so the map
 * has no more to draw in the fourth hour of a ride than in the first minutes.
 */
export const createPathCutter = () => {
  let full: Stretch[] = [];
  /** Where the last full stretch ends. */
  let cut: { segment: number; point: number; coordinate: Coordinate | undefined } | undefined;

  return (segments: PathSegment[]): Stretch[] => {
    const hasGrown = cut && segments[cut.segment]?.segmentPoints[cut.point] === cut.coordinate;
    if (!hasGrown) [full, cut] = [[], undefined];

    let lines: PathSegment[] = [];
    let steps = 0;
    const stretch = () => ({ firstStep: full.length * STEPS_IN_A_STRETCH, lines });

    for (let segment = cut?.segment ?? 0, point = cut?.point ?? 0; segment < segments.length; segment++, point = 0) {
      const { color, segmentPoints } = segments[segment] ?? { color: '', segmentPoints: [] };
      while (point < segmentPoints.length - 1) {
        const end = Math.min(segmentPoints.length - 1, point + STEPS_IN_A_STRETCH - steps);
        lines.push({ color, segmentPoints: segmentPoints.slice(point, end + 1) });
        steps += end - point;
        point = end;
        if (steps < STEPS_IN_A_STRETCH) continue;
        full.push(stretch());
        cut = { segment, point, coordinate: segmentPoints[point] };
        [lines, steps] = [[], 0];
      }
    }
    return steps > 0 ? [...full, stretch()] : [...full];
  };
};
