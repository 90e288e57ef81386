/** Forward and up. The ground is at height 0 and the withers of a standing horse at 100. Angles are degrees. */
export type Point = readonly [x: number, y: number];
/** A point of an outline. The line runs smoothly through it unless it is a corner. */
export type Knot = Point | readonly [x: number, y: number, kind: 'corner'];
export type Outline = Knot[];
/** Places a point that is given relative to a bone. */
export type Frame = (x: number, y: number) => Point;

const RADIAN = Math.PI / 180;

export const sin = (degrees: number) => Math.sin(degrees * RADIAN);
export const cos = (degrees: number) => Math.cos(degrees * RADIAN);
export const mix = (from: number, to: number, part: number) => from + (to - from) * part;
export const fraction = (value: number) => value - Math.floor(value);
export const clamp = (value: number, least = 0, most = 1) => Math.min(most, Math.max(least, value));
export const ease = (part: number) => (1 - cos(180 * clamp(part))) / 2;

export const between = (from: Point, to: Point, part: number): Point => [
  mix(from[0], to[0], part),
  mix(from[1], to[1], part),
];
export const distance = (from: Knot, to: Knot) => Math.hypot(to[0] - from[0], to[1] - from[1]);
export const corner = ([x, y]: Point): Knot => [x, y, 'corner'];

/** A bone hangs straight down at angle 0 and swings forward as the angle grows. */
export const angleOf = (from: Point, to: Point) => Math.atan2(to[0] - from[0], from[1] - to[1]) / RADIAN;

export const frame =
  ([originX, originY]: Point, angle: number): Frame =>
  (x, y) => [originX + x * cos(angle) - y * sin(angle), originY + x * sin(angle) + y * cos(angle)];

export const boneEnd = (from: Point, angle: number, length: number) => frame(from, angle)(0, -length);

/** Pairs of numbers, x and y in turn, as points of a frame. */
export const trace = (at: Frame, ...numbers: number[]): Point[] =>
  numbers.flatMap((x, index) => (index % 2 ? [] : [at(x, numbers[index + 1] ?? 0)]));

/** The joint between two bones that span from one point to another; it points forward (1) or backward (-1). */
export const jointBetween = (from: Point, to: Point, first: number, second: number, side: 1 | -1) => {
  const span = distance(from, to);
  const opening = Math.acos(clamp((first ** 2 + span ** 2 - second ** 2) / (2 * first * span), -1, 1)) / RADIAN;
  return boneEnd(from, angleOf(from, to) + side * opening, first);
};

export const oval = (at: Frame, x: number, y: number, width: number, height = width): Outline =>
  [0, 45, 90, 135, 180, 225, 270, 315].map((angle) => at(x + width * cos(angle), y + height * sin(angle)));

/** A strap or a lock of hair along a line, as wide as `widthAt` says from its start (0) to its end (1). */
export const ribbon = (line: Point[], widthAt: (part: number) => number): Outline => {
  const edge = (side: number) =>
    line.map((point, index) => {
      const across = frame(point, angleOf(line[index - 1] ?? point, line[index + 1] ?? point));
      const onEdge = across((side * widthAt(index / (line.length - 1))) / 2, 0);
      return index === 0 || index === line.length - 1 ? corner(onEdge) : onEdge;
    });
  return [...edge(1), ...edge(-1).reverse()];
};

const written = (x: number, y: number) => `${Math.round(x * 10) / 10} ${Math.round(-y * 10) / 10}`;

/** Path data of a closed curve through the knots. There y points down, so the horse stands above 0. */
export const pathOf = (outline: Outline) => {
  const knot = (index: number) => outline[(index + outline.length) % outline.length] ?? ([0, 0] as const);
  // A handle is a third as long as its own stretch, so that knots may lie unevenly.
  const handle = (index: number, toward: 1 | -1) => {
    const [here, ahead, behind] = [knot(index), knot(index + toward), knot(index - toward)];
    if (here[2]) return written(here[0], here[1]);
    const [near, far] = [distance(here, ahead) || 1, distance(here, behind) || 1];
    const x = (ahead[0] - here[0]) / near + (here[0] - behind[0]) / far;
    const y = (ahead[1] - here[1]) / near + (here[1] - behind[1]) / far;
    const length = near / 3 / (Math.hypot(x, y) || 1);
    return written(here[0] + x * length, here[1] + y * length);
  };
  const end = (index: number) => written(knot(index)[0], knot(index)[1]);
  const curves = outline.map((_, index) => `${handle(index, 1)} ${handle(index + 1, -1)} ${end(index + 1)}`);
  return `M${end(0)}C${curves.join(' ')}Z`.replaceAll(' -', '-');
};
