import noto from '@iconify-json/noto/icons.json';
import { mdiLock, mdiStar } from '@mdi/js';
import { colors } from '../../src/core/theme/colors';
import { disc, filled, placed } from './markup';
import { picture } from './table';

export const BADGE = 128;

const PLEATS = 20;

const emoji = (name: keyof typeof noto.icons) =>
  placed(32, 32, 0.5, noto.icons[name].body.replaceAll(' opacity=', ' fill-opacity='));
const symbol = (path: string, color: string) => placed(37, 36, 2.25, filled(path, color));

/** A rosette as they are won at shows. */
const rosette = (middle: string, ribbon: string) => {
  const pleats = Array.from(
    { length: PLEATS },
    (_, pleat) => `<circle cx="64" cy="12" r="10" transform="rotate(${(360 / PLEATS) * pleat} 64 64)"/>`,
  );
  return [
    `<g fill="${ribbon}">${pleats.join('')}</g>`,
    disc(64, 64, 53, ribbon),
    `<circle cx="64" cy="64" r="52" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="1.5" stroke-dasharray="3 3.8"/>`,
    disc(64, 64, 47, colors.white),
    middle,
  ].join('');
};

/** By the achievement's id. */
export const badges = {
  '1_logged_event': rosette(emoji('carrot'), colors.tovanikGreen),
  '10_logged_events': rosette(emoji('red-apple'), colors.doveBlue),
  '50_logged_events': rosette(emoji('open-book'), colors.purpleWine),
  '250_logged_events': rosette(emoji('trophy'), colors.amber),
  '1_lesson': rosette(emoji('seedling'), colors.tovanikGreen),
  '10_lessons': rosette(emoji('sports-medal'), colors.doveBlue),
  '50_lessons': rosette(emoji('graduation-cap'), colors.amber),
  '1_analysis': rosette(emoji('movie-camera'), colors.tovanikGreen),
  '10_analyses': rosette(emoji('magnifying-glass-tilted-left'), colors.purpleWine),
  '50_analyses': rosette(emoji('gem-stone'), colors.amber),
};

const FOLDER = '../../achievements/assets';
const FIELD = `0 0 ${BADGE} ${BADGE}`;

const sparkles = [
  [38, 46, 0.8],
  [76, 96, 0.5],
  [24, 128, 0.45],
  [104, 30, 0.4],
  [286, 38, 0.9],
  [252, 92, 0.45],
  [318, 112, 0.55],
  [236, 22, 0.35],
] as const;

const starryGreen = [
  `<linearGradient id="green" x2="1" y2="1"><stop stop-color="${colors.complementary[1]}"/><stop offset="1" stop-color="${colors.darkBlueGreen}"/></linearGradient>`,
  '<rect width="360" height="240" fill="url(#green)"/>',
  `<g opacity=".05">${[70, 110, 160].map((radius) => disc(180, 84, radius, colors.white)).join('')}</g>`,
  `<g opacity=".75">${sparkles.map(([x, y, scale]) => placed(x, y, scale, filled(mdiStar, colors.warmYellow))).join('')}</g>`,
].join('');

export const achievementPictures = [
  picture(`${FOLDER}/locked.png`, 96, 96, FIELD, rosette(symbol(mdiLock, colors.lightgray), colors.silver)),
  picture(`${FOLDER}/placeholder.png`, 104, 104, FIELD, rosette(symbol(mdiStar, colors.amber), colors.tovanikGreen)),
  picture(`${FOLDER}/carousel.jpg`, 360, 240, '0 0 360 240', starryGreen),
];
