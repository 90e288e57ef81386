/** x grows to the right and y downward, so a positive angle, in degrees, turns clockwise. */
export type Vector = readonly [x: number, y: number];
type Line = readonly [Vector, Vector];

export const addVectors = (a: Vector, b: Vector): Vector => [a[0] + b[0], a[1] + b[1]];
export const subVectors = (a: Vector, b: Vector): Vector => [a[0] - b[0], a[1] - b[1]];
export const averageVector = (a: Vector, b: Vector): Vector => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
export const vectorsDistance = (a: Vector, b: Vector) => Math.hypot(...subVectors(b, a));

export const deg2rad = (degrees: number) => (degrees * Math.PI) / 180;
export const rad2deg = (radians: number) => (radians * 180) / Math.PI;

export const rotateVector = ([x, y]: Vector, degrees: number): Vector => {
  const [sin, cos] = [Math.sin(deg2rad(degrees)), Math.cos(deg2rad(degrees))];
  return [cos * x - sin * y, sin * x + cos * y];
};

export const rotatePointAroundOrigin = (point: Vector, origin: Vector, degrees: number) =>
  addVectors(rotateVector(subVectors(point, origin), degrees), origin);

/** 0 to the right, 90 straight down. */
export const vectorDirectionDegrees = ([x, y]: Vector) => rad2deg(Math.atan2(y, x));

/** The lines have no ends. Null when they are parallel. */
export const getLinesIntersection = ([[x1, y1], [x2, y2]]: Line, [[x3, y3], [x4, y4]]: Line): Vector | null => {
  const determinant = (x1 - x2) * (y3 - y4) - (y1 - y2) * (x3 - x4);
  if (determinant === 0) return null;
  const [first, second] = [x1 * y2 - y1 * x2, x3 * y4 - y3 * x4];
  return [
    (first * (x3 - x4) - (x1 - x2) * second) / determinant,
    (first * (y3 - y4) - (y1 - y2) * second) / determinant,
  ];
};
