/**
 * Turns points into an SVG path string that bends smoothly through them. A segment takes the
 * forward handle of its start and the backward handle of its end, and the number of handles found
 * picks its command.
 */
type Point = { x: number; y: number };

const SMOOTHING = 0.2;

const written = (...points: Point[]) => points.map(({ x, y }) => `${x},${y}`).join(' ');

/** The handles before and after each point; the two ends have none. */
const buildControlPoints = (points: readonly Point[]) =>
  points.map(({ x, y }, index) => {
    const [previous, next] = [points[index - 1], points[index + 1]];
    if (!previous || !next) return undefined;
    // Runs parallel to the line between the neighbours: around (50,100), the neighbours (0,0) and
    // (100,0) give dx 20 and dy 0.
    const [dx, dy] = [SMOOTHING * (next.x - previous.x), SMOOTHING * (next.y - previous.y)];
    return { backward: { x: x - dx, y: y - dy }, forward: { x: x + dx, y: y + dy } };
  });

/**
 * Indexed by that number: no handle draws a straight line, one a quadratic curve, two a cubic one.
 */
const COMMAND_BY_HANDLE_COUNT = ['L', 'Q', 'C'];

export const createSmoothSvgPath = (points: readonly Point[]) => {
  if (points.length < 2) throw new Error('Provide at least 2 points.');
  const controls = buildControlPoints(points);
  const commands = points.map((point, index) => {
    if (index === 0) return `M ${written(point)}`;
    const handles = [controls[index - 1]?.forward, controls[index]?.backward].filter((handle) => handle !== undefined);
    return `${COMMAND_BY_HANDLE_COUNT[handles.length]} ${written(...handles, point)}`;
  });
  return commands.join(' ');
};
