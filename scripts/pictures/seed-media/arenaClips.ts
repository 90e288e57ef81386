import { cos, sin } from '../../../src/core/horse-figure/geometry';
import { colors } from '../../../src/core/theme/colors';
import { disc, short, stroked } from '../markup';

export const ARENA = { width: 360, height: 640 };
const [MIDDLE_X, MIDDLE_Y] = [ARENA.width / 2, ARENA.height / 2];
const RADIUS = 132;
const STEPS = 120;

/** As the app's legend explains them. */
const paceColors = { walk: colors.tovanikGreen, trot: colors.brightPurple, canter: colors.softOrange };

type Track = (part: number) => readonly [x: number, y: number];
type Stretch = [pace: keyof typeof paceColors, until: number];

const circle: Track = (part) => [MIDDLE_X + RADIUS * sin(part * 360), MIDDLE_Y + RADIUS * cos(part * 360)];

/** From the middle of the arena round the upper circle, then round the lower one. */
const eight: Track = (part) => [
  MIDDLE_X + RADIUS * sin(part * 720),
  MIDDLE_Y + (part < 0.5 ? -1 : 1) * RADIUS * (1 - cos(part * 720)),
];

const letters: [letter: string, x: number, y: number][] = [
  ['C', 180, 22],
  ['A', 180, 619],
  ['H', 20, 124],
  ['M', 340, 124],
  ['E', 20, 320],
  ['B', 340, 320],
  ['K', 20, 516],
  ['F', 340, 516],
];

const arena = [
  `<rect width="${ARENA.width}" height="${ARENA.height}" fill="${colors.white}"/>`,
  `<rect x="38" y="42" width="284" height="556" rx="10" fill="${colors.lightTan}" stroke="${colors.lightgray}" stroke-width="2"/>`,
  ...letters.map(
    ([letter, x, y]) =>
      `<text x="${x}" y="${y + 6}" text-anchor="middle" font-family="sans-serif" font-size="17" font-weight="bold" fill="${colors.slateGray}">${letter}</text>`,
  ),
].join('');

const along = (track: Track, from: number, to: number) =>
  `M${Array.from({ length: STEPS + 1 }, (_, step) =>
    track(from + ((to - from) * step) / STEPS)
      .map(short)
      .join(' '),
  ).join('L')}`;

const ride = (track: Track, stretches: Stretch[]) => (time: number) => {
  const lines = stretches.map(([pace, until], index) => {
    const from = stretches[index - 1]?.[1] ?? 0;
    const ridden = time > from ? stroked(along(track, from, Math.min(until, time)), paceColors[pace], 7) : '';
    return `<g opacity="0.3">${stroked(along(track, from, until), paceColors[pace], 7)}</g>${ridden}`;
  });
  const [x, y] = track(time);
  const [pace] = stretches.find(([, until]) => time <= until) ?? ['walk'];
  return [arena, ...lines, disc(x, y, 14, colors.white), disc(x, y, 10, paceColors[pace])].join('');
};

const changeInTheMiddle = (slow: Stretch[0], quick: Stretch[0]) =>
  ride(eight, [
    [slow, 0.04],
    [quick, 0.46],
    [slow, 0.54],
    [quick, 0.96],
    [slow, 1],
  ]);

/** The levels of the horse's exercise, seen from above. */
export const arenaClips = [
  ride(circle, [
    ['trot', 0.5],
    ['walk', 0.75],
    ['trot', 1],
  ]),
  changeInTheMiddle('walk', 'trot'),
  changeInTheMiddle('trot', 'canter'),
];
