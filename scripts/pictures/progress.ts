import { createSmoothSvgPath } from '../../src/analysis/progress/graph/createSmoothSvgPath';
import { silhouette } from '../../src/core/horse-figure/coats';
import { colors } from '../../src/core/theme/colors';
import { boldFace } from './boldFace';
import { disc, drawnHorse, placed, stroked } from './markup';
import type { Picture } from './table';

const picture = (file: string, width: number, height: number, content: string): Picture => ({
  file: `../../../server/assets/img/marnfeld/${file}`,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${boldFace}${content}</svg>`,
});

const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

const rider = (x: number, y: number, scale: number, phase: number) =>
  placed(
    x,
    y,
    scale,
    drawnHorse({ gait: 'trot', phase, seat: 'upright' }, silhouette(colors.deepGreen, colors.complementary[2])),
  );

/** A line that climbs from red to green, with a point for each of these heights. */
const graph = (left: number, right: number, baseline: number, heights: number[], pen: number) => {
  const points = heights.map((height, index) => ({
    x: left + ((right - left) * index) / (heights.length - 1),
    y: baseline - height,
  }));
  const drawing = [
    `<linearGradient id="climb"><stop stop-color="#FF4C3E"/><stop offset=".4" stop-color="#FFCA61"/><stop offset=".85" stop-color="#02C78F"/></linearGradient>`,
    ...points.map(({ x, y }) => `<path d="M${x} ${y}V${baseline}" stroke="#DBDBDB" stroke-dasharray="4 2"/>`),
    stroked(createSmoothSvgPath(points), 'url(#climb)', pen),
    ...points.map(({ x, y }) => disc(x, y, pen * 1.25, colors.white) + disc(x, y, pen * 0.75, '#4D4D4D')),
  ].join('');
  return { points, drawing };
};

const placeholder = (language: string, caption: string) => {
  const { points, drawing } = graph(44, 261, 112, [14, 42, 50, 88], 6);
  return picture(
    `progress/progress-fancy-placeholder-${language}.png`,
    305,
    172,
    [
      box(0, 0, 305, 172, 0, colors.white),
      `<text x="16" y="28" font-family="Bold" font-size="14" fill="${colors.richBlack}">${caption}</text>`,
      drawing,
      ...points.map(({ x }, index) => rider(x - 2, 164, 0.27, 0.08 + index * 0.25)),
    ].join(''),
  );
};

const angleBar = (y: number, x: number) =>
  box(18, y, 116, 8, 4, '#FFCA61') +
  box(58, y, 36, 8, 0, '#02C78F') +
  disc(x, y + 4, 6, colors.white) +
  disc(x, y + 4, 3.6, '#4D4D4D');

const screenshot = [
  box(0, 0, 152, 328, 19, colors.white),
  box(52, 7, 48, 11, 5.5, colors.richBlack),
  box(8, 30, 136, 116, 9, colors.mintGreen),
  rider(72, 138, 0.52, 0.33),
  box(8, 154, 136, 92, 9, '#F6F6F6'),
  graph(24, 128, 238, [12, 34, 40, 68], 5).drawing,
  box(8, 254, 136, 58, 9, '#F6F6F6'),
  angleBar(268, 78),
  angleBar(290, 42),
].join('');

export const progressPictures = [
  placeholder('en', 'Example of your progress'),
  placeholder('sv', 'Exempel på din utveckling'),
  picture('guide/phone-frame.png', 169, 343, box(0, 0, 168, 342, 26, colors.richBlack)),
  picture('guide/screenshot.png', 152, 328, screenshot),
];
