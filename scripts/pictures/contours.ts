import type { Page } from '@playwright/test';

type Spot = [x: number, y: number];

const PIXELS = 960;
/** How far a path may stray from the picture, in pixels. */
const TOLERANCE = 1.1;

/** Runs in the browser's page. */
const inkOf = async ({ svg, size }: { svg: string; size: number }) => {
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await picture.decode();
  const context = new OffscreenCanvas(size, size).getContext('2d');
  if (!context) throw new Error('The browser has no canvas.');
  context.drawImage(picture, 1, 1, size - 2, size - 2);
  const { data } = context.getImageData(0, 0, size, size);
  let ink = '';
  for (let at = 0; at < data.length; at += 4) ink += (data[at + 3] ?? 0) > 127 && (data[at] ?? 0) < 128 ? '1' : '0';
  return ink;
};

/** The closed borders between ink and paper; those of holes run the other way round. */
const bordersOf = (ink: string) => {
  const onward = new Map<number, number[]>();
  const edge = (from: number, to: number) => onward.set(from, [...(onward.get(from) ?? []), to]);
  for (let at = ink.indexOf('1'); at >= 0; at = ink.indexOf('1', at + 1)) {
    if (ink[at - PIXELS] !== '1') edge(at, at + 1);
    if (ink[at + 1] !== '1') edge(at + 1, at + PIXELS + 1);
    if (ink[at + PIXELS] !== '1') edge(at + PIXELS + 1, at + PIXELS);
    if (ink[at - 1] !== '1') edge(at + PIXELS, at);
  }
  return [...onward.keys()].map((start) => {
    const border: Spot[] = [];
    for (let at = onward.get(start)?.pop(); at !== undefined; at = onward.get(at)?.pop())
      border.push([at % PIXELS, Math.floor(at / PIXELS)]);
    return border;
  });
};

const simplified = (line: Spot[]): Spot[] => {
  const [[fromX, fromY] = [0, 0], [toX, toY] = [0, 0]] = [line[0], line.at(-1)];
  const length = Math.hypot(toX - fromX, toY - fromY);
  const strays = line.map(([x, y]) => Math.abs((toX - fromX) * (y - fromY) - (toY - fromY) * (x - fromX)) / length);
  const farthest = strays.indexOf(Math.max(...strays));
  if (!((strays[farthest] ?? 0) > TOLERANCE)) return [[fromX, fromY]];
  return [...simplified(line.slice(0, farthest + 1)), ...simplified(line.slice(farthest))];
};

const SMALLEST_BORDER = 60;

/**
 * One path round all that is black in a drawing; white rubs out. Overlapping shapes become one, as an icon needs it.
 * With a `margin` the ink is centred on the field, else the view keeps its place.
 */
export const contourOf = async (page: Page, content: string, view: string, field: number, margin?: number) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${PIXELS}" height="${PIXELS}" viewBox="${view}">${content}</svg>`;
  const borders = bordersOf(await page.evaluate(inkOf, { svg, size: PIXELS }))
    .filter((border) => border.length > SMALLEST_BORDER)
    .map(simplified);
  const extent = (axis: 0 | 1) => {
    const values = margin === undefined ? [1, PIXELS - 1] : borders.flat().map((spot) => spot[axis]);
    return { size: Math.max(...values) - Math.min(...values), middle: (Math.max(...values) + Math.min(...values)) / 2 };
  };
  const [across, down] = [extent(0), extent(1)];
  const scale = (field - 2 * (margin ?? 0)) / Math.max(across.size, down.size);
  const hundredths = (value: number, middle: number) => Math.round(((value - middle) * scale + field / 2) * 100);
  return borders
    .map((border) => {
      const spots = border.map(([x, y]): Spot => [hundredths(x, across.middle), hundredths(y, down.middle)]);
      const [start, ...steps] = spots.map(([x, y], index) => {
        const [lastX, lastY] = spots[index - 1] ?? [0, 0];
        return `${(x - lastX) / 100} ${(y - lastY) / 100}`;
      });
      return `M${start}l${steps.join(' ')}z`;
    })
    .join('')
    .replace(/\b0\./g, '.')
    .replaceAll(' -', '-');
};
