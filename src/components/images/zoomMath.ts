export type Point = { x: number; y: number };
export type View = Point & { scale: number };

export const LARGEST_SCALE = 4;
export const DOUBLE_TAP_SCALE = 2.5;
export const FITTED: View = { x: 0, y: 0, scale: 1 };

const limit = (value: number, largest: number) => Math.max(-largest, Math.min(largest, value));

/** Brings a picture back that was moved or shrunk out of its frame. */
export const settle = ({ x, y, scale }: View, frame: { width: number; height: number }): View => {
  const settled = Math.max(1, Math.min(LARGEST_SCALE, scale));
  return {
    scale: settled,
    x: limit(x, (frame.width * (settled - 1)) / 2),
    y: limit(y, (frame.height * (settled - 1)) / 2),
  };
};

/** Zooms so that the point under the fingers stays under them; points count from the frame's centre. */
export const zoomAround = (from: View, scale: number, start: Point, now: Point = start): View => ({
  scale,
  x: now.x - ((start.x - from.x) * scale) / from.scale,
  y: now.y - ((start.y - from.y) * scale) / from.scale,
});
