export type Slice = { value: number; color: string };

export type SliceShape = Slice & { index: number; path: string; labelPoint: { x: number; y: number } };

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

/** A slice of size 0 has no shape. */
export const ringShapes = (slices: readonly Slice[], ring: Ring): SliceShape[] => {
  const drawn = slices.map((slice, index) => ({ ...slice, index })).filter(({ value }) => value > 0);
  const total = drawn.reduce((sum, { value }) => sum + value, 0);
  const spaced = drawn.length > 1 ? ring : { ...ring, spacing: 0 };
  let to = 0;
  return drawn.map((slice) => {
    const from = to;
    to += (slice.value / total) * TURN;
    const labelPoint = pointAt((ring.outer + ring.inner) / 2, (from + to) / 2);
    return { ...slice, path: outline(spaced, from, to), labelPoint };
  });
};
