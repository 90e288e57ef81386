import { mdiAccountOffOutline, mdiCreditCardOutline } from '@mdi/js';
import { colors } from '../../src/core/theme/colors';

const picture = (name: string, width: number, height: number, content: string) => ({
  file: `../../profile/assets/${name}`,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`,
});

const fill = (path: string, color: string, more = '') => `<path d="${path}" fill="${color}" ${more}/>`;

const spruce = (x: number, foot: number, height: number) => {
  const at = (across: number, up: number) => `${x + across * height} ${foot - up * height}`;
  const side = [
    [0.26, 0],
    [0.1, 0.34],
    [0.19, 0.32],
    [0.06, 0.64],
    [0.12, 0.62],
  ] as const;
  const right = side.map(([across, up]) => at(across, up));
  const left = side.map(([across, up]) => at(-across, up)).reverse();
  return `M${[...right, at(0, 1), ...left].join('L')}z`;
};

const FAR_HILLS = 'M0 84Q48 62 104 78T214 74 312 70 390 80V140H0z';
const MIDDLE_HILLS = 'M0 98Q70 84 140 98T280 96 390 90V140H0z';
const NEAR_GROUND = 'M0 112Q90 102 195 114T390 108V140H0z';

const hills = (sky: string, sun: string, far: string, middle: string) =>
  `<rect width="390" height="140" fill="${sky}"/>${sun}${fill(FAR_HILLS, far)}${fill(MIDDLE_HILLS, middle)}`;

const sunAt = (x: number, color: string) =>
  [46, 31, 19]
    .map(
      (radius, ring) => `<circle cx="${x}" cy="76" r="${radius}" fill="${color}" opacity="${[0.1, 0.16, 1][ring]}"/>`,
    )
    .join('');

const forest = [
  [14, 116, 40],
  [34, 114, 28],
  [52, 112, 20],
  [344, 116, 22],
  [362, 116, 34],
  [382, 116, 44],
] as const;

const riderCover = [
  hills('#3E7973', sunAt(300, '#FFDFA0'), '#5A928C', '#2F6D67'),
  fill(forest.map(([x, foot, height]) => spruce(x, foot, height)).join(''), colors.darkBlueGreen),
  fill(NEAR_GROUND, colors.darkBlueGreen),
].join('');

const posts = Array.from({ length: 14 }, (_, index) => `M${8 + index * 29} 93h3v24h-3z`).join('');

const trainerCover = [
  hills(colors.deepGreen, sunAt(92, '#FCC3A0'), '#3E7973', '#17544F'),
  fill(spruce(352, 98, 30) + spruce(372, 96, 40), '#17544F'),
  fill(`${posts}M0 97h390v2.4H0zM0 105h390v2.4H0z`, '#93C3BF'),
  fill('M0 115H390V140H0z', colors.darkBlueGreen),
].join('');

const notAvailable = [
  `<ellipse cx="80" cy="62" rx="76" ry="50" fill="${colors.mintGreen}"/>`,
  `<circle cx="80" cy="60" r="38" fill="${colors.white}"/>`,
  fill(mdiAccountOffOutline, colors.deepGreen, 'transform="translate(53.6 33) scale(2.2)"'),
  `<circle cx="24" cy="36" r="3" fill="${colors.warmYellow}"/><circle cx="138" cy="30" r="3.5" fill="${colors.softOrange}"/>`,
  `<circle cx="128" cy="98" r="2.5" fill="${colors.tovanikGreen}"/>`,
].join('');

export const profilePictures = [
  picture('headerPhotoRider.png', 390, 140, riderCover),
  picture('headerPhotoTrainer.png', 390, 140, trainerCover),
  picture('iconUnavailable.png', 24, 24, fill(mdiAccountOffOutline, colors.softOrange)),
  picture('notAvailableForNewStudents.png', 160, 120, notAvailable),
  picture('paymentsGrey.png', 24, 24, fill(mdiCreditCardOutline, colors.steelGray)),
];
