import {
  mdiBarley,
  mdiBarn,
  mdiCheckBold,
  mdiCompassRose,
  mdiContentCut,
  mdiFence,
  mdiHorseshoe,
  mdiShield,
  mdiSnowflake,
  mdiWeatherSunny,
} from '@mdi/js';
import { colors } from '../../src/core/theme/colors';
import { boldFace } from './boldFace';
import { disc, filled, placed } from './markup';
import { picture } from './table';

const WIDTH = 96;
const HEIGHT = 60;
const MIDDLE = WIDTH / 2;

const inDisc = (path: string, color: string) =>
  disc(MIDDLE, 19, 18, color) + placed(MIDDLE - 12, 7, 1, filled(path, colors.white));
const inSquare = (path: string, color: string) =>
  `<rect x="${MIDDLE - 17}" y="2" width="34" height="34" rx="9" fill="${color}"/>${placed(MIDDLE - 12, 7, 1, filled(path, colors.white))}`;
const inShield = (path: string, color: string) =>
  bare(mdiShield, color) + placed(MIDDLE - 9.6, 8, 0.8, filled(path, colors.white));
const bare = (path: string, color: string) => placed(MIDDLE - 19.2, 0, 1.6, filled(path, color));

const logo = (file: string, name: string, size: number, color: string, emblem: typeof bare, path: string) => {
  const word = `<text x="${MIDDLE}" y="54" text-anchor="middle" font-family="Bold" font-size="${size}" fill="${color}">${name}</text>`;
  const content = boldFace + emblem(path, color) + word;
  return picture(`../../../server/assets/img/partners/${file}.png`, WIDTH, HEIGHT, `0 0 ${WIDTH} ${HEIGHT}`, content);
};

/** The club's partners are invented firms. */
export const partnerLogos = [
  logo('hovtrygg', 'Hovtrygg', 17, '#1F4E79', inShield, mdiHorseshoe),
  logo('sadelkammarn', 'Sadelkammarn', 13.5, '#7A4423', inDisc, mdiContentCut),
  logo('foderlotsen', 'foderlotsen', 16, '#2F7D4F', bare, mdiCompassRose),
  logo('tackesmeden', 'Täckesmeden', 14.5, '#29407C', inSquare, mdiSnowflake),
  logo('ridglad', 'ridglad', 18, '#D9552B', bare, mdiWeatherSunny),
  logo('havreboden', 'Havreboden', 16, '#946A10', inDisc, mdiBarley),
  logo('stallkompisen', 'Stallkompisen', 14, '#A3342B', bare, mdiBarn),
  logo('benskyddet', 'BENSKYDDET', 14, '#732F63', inShield, mdiCheckBold),
  logo('manegen', 'MANEGEN', 16, colors.richBlack, inSquare, mdiFence),
];
