import { silhouette } from '../../src/core/horse-figure/coats';
import { colors } from '../../src/core/theme/colors';
import { disc, drawnHorse, placed } from './markup';

const corner = (x: number, y: number, towardsX: number, towardsY: number) =>
  `M${x} ${y + 12 * towardsY}v${-8 * towardsY}q0 ${-4 * towardsY} ${4 * towardsX} ${-4 * towardsY}h${8 * towardsX}`;

const viewfinder = [corner(7, 7, 1, 1), corner(97, 7, -1, 1), corner(7, 77, 1, -1), corner(97, 77, -1, -1)].join('');

const noVideo = [
  `<rect width="104" height="84" rx="10" fill="${colors.mintGreen}"/>`,
  `<path d="${viewfinder}" fill="none" stroke="${colors.deepGreen}" stroke-width="2" stroke-linecap="round"/>`,
  placed(
    50,
    72,
    0.32,
    drawnHorse({ gait: 'trot', phase: 0.1, seat: 'upright' }, silhouette(colors.deepGreen, colors.complementary[2])),
  ),
  disc(17, 17, 3.5, colors.cherry),
].join('');

export const recordingPictures = [
  {
    file: '../../live-lesson/recordings/noVideo.png',
    width: 104,
    height: 84,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="104" height="84">${noVideo}</svg>`,
  },
];
