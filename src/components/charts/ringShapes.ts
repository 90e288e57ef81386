export type Slice = { value: number; color: string };

type Point = { x: number; y: number };

export type SliceShape = Slice & { index: number; path: string; labelPoint: Point };

type Ring = { outer: number; inner: number; spacing: number };

const TURN = 2 * Math.PI;

/** Around the origin, clockwise from the top. */
const pointAt = (radius: number, angle: number) => ({ x: radius * Math.sin(angle), y: -radius * Math.cos(angle) });

/** In two halves: one arc whose ends meet is not drawn at all. */
const edge = (radius: number, from: number, to: number) => {
  const at = (angle: number) => Object.values(pointAt(radius, angle)).map((part) => part.toFixed(2));
  const arc = `A${radius},${radius} 0 0 ${to > from ? 1 : 0}`;
  return `${at(from)} ${arc} ${at((from + to) / 2)} ${arc} ${at(to)}`;
};

const outline = ({ outer, inner, spacing }: Ring, from: number, to: number) => {
  // A gap of even width takes a wider angle at the hole. The thinnest slice keeps a third of itself.
  const gapAt = (radius: number) => Math.min(spacing / 2 / radius, (to - from) / 3);
  const [outerGap, innerGap] = [gapAt(outer), gapAt(inner)];
  return `M${edge(outer, from + outerGap, to - outerGap)} L${edge(inner, to - innerGap, from + innerGap)}Z`;
};

const LABEL_DISTANCE = 16;

/** In the middle of the ring's band; the labels of thin neighbours step outwards and inwards to get apart. */
const labelPointAt = ({ outer, inner }: Ring, angle: number, taken: Point[]) => {
  const roomAt = ({ x, y }: Point) =>
    Math.min(LABEL_DISTANCE, ...taken.map((other) => Math.hypot(other.x - x, other.y - y)));
  return [3 / 6, 5 / 6, 1 / 6]
    .map((share) => pointAt(inner + share * (outer - inner), angle))
    .reduce((best, point) => (roomAt(point) > roomAt(best) ? point : best));
};

/** A slice of size 0 has no shape. */
export const ringShapes = (slices: readonly Slice[], ring: Ring): SliceShape[] => {
  const drawn = slices.map((slice, index) => ({ ...slice, index })).filter(({ value }) => value > 0);
  const total = drawn.reduce((sum, { value }) => sum + value, 0);
  const spaced = drawn.length > 1 ? ring : { ...ring, spacing: 0 };
  const labelPoints: Point[] = [];
  let to = 0;
  return drawn.map((slice) => {
    const from = to;
    to += (slice.value / total) * TURN;
    const labelPoint = labelPointAt(ring, (from + to) / 2, labelPoints);
    labelPoints.push(labelPoint);
    return { ...slice, path: outline(spaced, from, to), labelPoint };
  });
};
