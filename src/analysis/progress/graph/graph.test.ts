/*
 * Pins the path strings and the graph's measures to numbers that can be checked by hand. The
 * inputs lie on both sides of the limits: one point against two, and values that fit one page
 * against values that need scrolling.
 */
import { createSmoothSvgPath } from './createSmoothSvgPath';
import { layOutGraph } from './graphGeometry';

const zigzag = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ x: index * 50, y: (index % 2) * 100 }));

it.each([
  [2, 'M 0,0 L 50,100'],
  [3, 'M 0,0 Q 30,100 50,100 Q 70,100 100,0'],
  [4, 'M 0,0 Q 30,100 50,100 C 70,100 80,0 100,0 Q 120,0 150,100'],
])('draws a smooth line through %i points', (count, path) => {
  expect(createSmoothSvgPath(zigzag(count))).toBe(path);
});

it('refuses a line through one point', () => {
  expect(() => createSmoothSvgPath(zigzag(1))).toThrow('Provide at least 2 points.');
});

const layOut = (values: number[]) =>
  layOutGraph(
    values.map((value) => ({ value, color: 'red' })),
    358,
    80,
  );

it('spreads the points that fit over the whole width', () => {
  expect(layOut([0, 0.5, 1])).toMatchObject({
    contentWidth: 358,
    points: [
      { x: 50, y: 210 },
      { x: 179, y: 145 },
      { x: 308, y: 80 },
    ],
  });
});

it('keeps more points apart, and pages by the visible span', () => {
  // Of the visible 258, 3 items fit a page, so 5 gaps take 258 * 5 / 3 = 430, and the margins add
  // 100.
  const { contentWidth, spacing, pageWidth } = layOut([0, 0, 0, 0, 0, 0]);
  expect([contentWidth, spacing, pageWidth].map(Math.round)).toEqual([530, 86, 258]);
});
