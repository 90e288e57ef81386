import { colors } from '../../src/core/theme/colors';
import { placed } from './markup';
import { SCENE, scenes } from './scenery/scenes';

const WIDTH = 390;
const HEIGHT = 190;

/** The shade keeps the white title above the horse readable. */
const accountInfoHeader = [
  placed(0, 0, WIDTH / SCENE.width, scenes.arena),
  `<linearGradient id="shade" x1="0" x2="0" y1="0" y2="1"><stop stop-color="${colors.darkBlueGreen}" stop-opacity=".95"/><stop offset=".55" stop-color="${colors.darkBlueGreen}" stop-opacity=".65"/><stop offset="1" stop-color="${colors.darkBlueGreen}" stop-opacity=".1"/></linearGradient>`,
  `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#shade)"/>`,
].join('');

export const paymentPictures = [
  {
    file: '../../payments/account-info/header.jpg',
    width: WIDTH,
    height: HEIGHT,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">${accountInfoHeader}</svg>`,
  },
];
