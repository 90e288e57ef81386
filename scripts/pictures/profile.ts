import { mdiAccountOffOutline, mdiCreditCardOutline } from '@mdi/js';
import { colors } from '../../src/core/theme/colors';
import { placed } from './markup';
import { SCENE, scenes } from './scenery/scenes';

const picture = (name: string, width: number, height: number, content: string) => ({
  file: `../../profile/assets/${name}`,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`,
});

const fill = (path: string, color: string, more = '') => `<path d="${path}" fill="${color}" ${more}/>`;

const cover = (scene: string) => placed(0, -46, 390 / SCENE.width, scene);

const notAvailable = [
  `<ellipse cx="80" cy="62" rx="76" ry="50" fill="${colors.mintGreen}"/>`,
  `<circle cx="80" cy="60" r="38" fill="${colors.white}"/>`,
  fill(mdiAccountOffOutline, colors.deepGreen, 'transform="translate(53.6 33) scale(2.2)"'),
  `<circle cx="24" cy="36" r="3" fill="${colors.warmYellow}"/><circle cx="138" cy="30" r="3.5" fill="${colors.softOrange}"/>`,
  `<circle cx="128" cy="98" r="2.5" fill="${colors.tovanikGreen}"/>`,
].join('');

export const profilePictures = [
  picture('headerPhotoRider.jpg', 390, 140, cover(scenes.forest)),
  picture('headerPhotoTrainer.jpg', 390, 140, cover(scenes.arena)),
  picture('iconUnavailable.png', 24, 24, fill(mdiAccountOffOutline, colors.softOrange)),
  picture('notAvailableForNewStudents.png', 160, 120, notAvailable),
  picture('paymentsGrey.png', 24, 24, fill(mdiCreditCardOutline, colors.steelGray)),
];
