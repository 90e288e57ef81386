import { mdiAccountGroup, mdiCreditCard, mdiHeadphones, mdiVideo } from '@mdi/js';
import { silhouette } from '../../src/core/horse-figure/coats';
import { colors } from '../../src/core/theme/colors';
import { starAt } from './illustrations';
import { disc, drawnHorse, filled, placed } from './markup';

const picture = (name: string, width: number, height: number, content: string) => ({
  file: `../../activity/assets/${name}`,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`,
});

const lessonMode = (path: string) =>
  disc(28, 28, 28, colors.deepGreen) + placed(12.4, 12.4, 1.3, filled(path, colors.white));

const successful = [
  `<ellipse cx="90" cy="70" rx="84" ry="54" fill="${colors.mintGreen}"/>`,
  placed(
    86,
    112,
    0.56,
    drawnHorse({ gait: 'canter', phase: 0.2, seat: 'upright' }, silhouette(colors.deepGreen, colors.complementary[2])),
  ),
  starAt(150, 24, 1.1, 14, colors.warmYellow),
  starAt(26, 36, 0.7, -14, colors.softOrange),
  disc(50, 16, 2.5, colors.tovanikGreen),
  disc(168, 98, 3, colors.tovanikGreen),
].join('');

export const activityPictures = [
  picture('audio.png', 56, 56, lessonMode(mdiHeadphones)),
  picture('video.png', 56, 56, lessonMode(mdiVideo)),
  picture('successful.png', 180, 128, successful),
  picture('creditcartBold.png', 24, 24, filled(mdiCreditCard, colors.deepGreen)),
  picture('nameGroup.png', 24, 24, filled(mdiAccountGroup, colors.white)),
];
