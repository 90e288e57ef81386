import { FITTED, settle, zoomAround } from './zoomMath';

const frame = { width: 300, height: 600 };

it('keeps the point between the fingers in its place', () => {
  const zoomed = zoomAround(FITTED, 2, { x: 100, y: -50 });
  // What lay 100 right of the centre lies 200 right of the picture's centre now.
  expect(zoomed.x + 2 * 100).toBe(100);
  expect(zoomed.y + 2 * -50).toBe(-50);
  expect(zoomAround(zoomed, 1, { x: 100, y: -50 })).toEqual(FITTED);
});

it('brings the picture back to the edges of its frame', () => {
  expect(settle({ x: 900, y: -900, scale: 2 }, frame)).toEqual({ x: 150, y: -300, scale: 2 });
  expect(settle({ x: 40, y: 40, scale: 0.5 }, frame)).toEqual(FITTED);
  expect(settle({ x: 0, y: 0, scale: 9 }, frame).scale).toBe(4);
});
