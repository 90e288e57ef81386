export const SIDE_MARGIN = 50;
export const GRAPH_HEIGHT = 221;
export const BASELINE = 210;
const VALUE_HEIGHT = 130;

/** `value` is from 0 to 1. */
export type GraphValue = { value: number; color: string };
export type GraphPoint = { x: number; y: number; color: string };

/** Points that fit spread over the whole width; more of them keep their distance, and the graph scrolls. */
export const layOutGraph = (values: readonly GraphValue[], containerWidth: number, legendItemWidth: number) => {
  const visibleSpan = containerWidth - 2 * SIDE_MARGIN;
  const pointsPerPage = Math.max(1, Math.floor(visibleSpan / legendItemWidth));
  const gaps = values.length - 1;
  const span = visibleSpan * Math.max(1, gaps / pointsPerPage);
  const spacing = span / gaps;
  const points: GraphPoint[] = values.map(({ value, color }, index) => ({
    x: SIDE_MARGIN + index * spacing,
    y: BASELINE - value * VALUE_HEIGHT,
    color,
  }));
  return { points, spacing, contentWidth: span + 2 * SIDE_MARGIN, pageWidth: visibleSpan };
};
