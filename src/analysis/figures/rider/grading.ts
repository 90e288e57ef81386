import type { RiderAngleKey, RiderMetrics } from '@/core/api/records/metrics';
import { gradeAngle, riderAngles } from '../../riderMetrics';
import { ifBad } from '../../vocabulary';
import { recolorSvgLine, recolorSvgPivot } from '../svgEditing';

export const RiderFigureColor = {
  GOOD: '#01FFB7',
  OK: '#FFCA61',
  BAD: '#FF4C3E',
  NO_RESULT: '#FFFFFF',
  PIVOT: '#FFFFFF',
} as const;

const { GOOD, OK, BAD, NO_RESULT, PIVOT } = RiderFigureColor;
const gradeColors = { good: GOOD, ok: OK, bad: BAD, noResult: NO_RESULT };

export const drawnAngle = (metrics: RiderMetrics, key: RiderAngleKey) =>
  ifBad(metrics[key], riderAngles[key].figureDefault);

/** `lines` names the angle that grades each line, or null for one that is never graded. */
export const colorFigure = (
  svg: string,
  metrics: RiderMetrics,
  pivots: readonly string[],
  lines: Record<string, RiderAngleKey | null>,
) =>
  Object.entries(lines).reduce(
    (text, [id, key]) => recolorSvgLine(text, id, key ? gradeColors[gradeAngle(key, metrics[key])] : NO_RESULT),
    pivots.reduce((text, id) => recolorSvgPivot(text, id, PIVOT), svg),
  );
