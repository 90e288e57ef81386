import { mdiCreation, mdiDotsHorizontal, mdiHorseshoe, mdiLicense, mdiNeedle, mdiStethoscope, mdiTooth } from '@mdi/js';
import type { Page } from '@playwright/test';
import { crestOf, mane, trunkAndNeck } from '../../src/core/horse-figure/body';
import { silhouette } from '../../src/core/horse-figure/coats';
import { corner, frame, oval, ribbon, trace } from '../../src/core/horse-figure/geometry';
import { farEar, forelock, headFrame, nearEar, skull } from '../../src/core/horse-figure/head';
import { type Figure, outlinesOf, skeletonOf } from '../../src/core/horse-figure/horseFigure';
import { jacketOn, limb, riderHead } from '../../src/core/horse-figure/rider';
import { contourOf } from './contours';
import { disc, drawnHorse, filled, painted, placed, stroked } from './markup';
import { spruce } from './scenery/landscape';
import { GRAZING, inHand } from './scenery/scenes';

const INK = '#000';
const PAPER = '#fff';
const black = silhouette(INK);

const swollen = (by: number, color: string, content: string) =>
  `<g stroke="${color}" stroke-width="${by}" stroke-linejoin="round">${content}</g>`;

/** A true cannon bone would be half a point wide, so the figure is made bolder; a gap sets the rider's leg off. */
const bold = (figure: Figure, weight = 2.6) => {
  const leg = outlinesOf(figure)
    .filter(({ part }) => part === 'breeches' || part === 'boot')
    .map(({ outline }) => outline);
  const body = outlinesOf(figure)
    .filter(({ part }) => part === 'jacket')
    .map(({ outline }) => outline);
  return [
    swollen(weight, INK, drawnHorse(figure, black)),
    swollen(weight + 6, PAPER, painted(PAPER, ...leg)),
    swollen(weight, INK, painted(INK, ...leg, ...body)),
  ].join('');
};

const bust = (() => {
  const skeleton = skeletonOf({ gait: 'stand', pose: { neck: 61, face: 41, wind: 0 } });
  const head = headFrame(skeleton);
  const crest = crestOf(skeleton);
  const [x, y] = head(10, -15);
  const parts = [trunkAndNeck(skeleton), skull(head), nearEar(head), farEar(head), forelock(head)];
  const withinCircle = (radius: number, content: string) =>
    `<clipPath id="r${radius}">${disc(x, -y, radius, INK)}</clipPath><g clip-path="url(#r${radius})">${content}</g>`;
  const eye = oval(head, 13, -5.2, 2.1);
  const parting = ribbon(
    [0.05, 0.25, 0.45, 0.62, 0.78, 0.92].map((part) => crest(part, -4.4)),
    (part) => 3 - 2.4 * part ** 3,
  );
  const plain = withinCircle(36, swollen(1.4, INK, painted(INK, ...parts, mane(skeleton))));
  return {
    view: `${x - 50} ${-y - 45} 100 100`,
    solid: plain + painted(PAPER, eye, parting),
    outline: `<filter id="core"><feGaussianBlur stdDeviation="2.2"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 40 -38.6"/></filter>${plain}<g filter="url(#core)">${plain}</g>${painted(INK, oval(head, 14, -7.6, 2.1))}`,
  };
})();

const WHOLE_HORSE = '-130 -220 290 290';

const lungeing = () => {
  const figure: Figure = { gait: 'trot', phase: 0.33, pose: { neck: 36, face: 24 } };
  return [
    stroked('M-70-14C-112 6-70 30 6 30S122 8 88-12', INK, 8),
    filled('M72-24l32 2-18 25z', INK),
    bold(figure),
  ].join('');
};

const driving = () => {
  const back = frame([-128, 66], 0);
  const { face, helmet } = riderHead(frame(back(1.6, 39), 0));
  const driver = [
    jacketOn(back),
    face,
    helmet,
    limb(back(0, 27), back(24, 17), 3.5, 3, 2),
    limb(back(0, 2), back(22, 2), 7, 6, 4),
    limb(back(22, 2), back(28, -14), 4, 4, 3),
  ];
  return placed(
    36,
    0,
    0.92,
    [
      bold({ gait: 'trot', phase: 0.33, pose: { wind: 0.1 } }, 3.4),
      swollen(4, INK, painted(INK, ...driver)),
      stroked('M-142-74v16h50l50-14', INK, 7),
      stroked('M-104-84-30-100', INK, 3.5),
      `<circle cx="-122" cy="-27" r="25" fill="none" stroke="${INK}" stroke-width="7"/>`,
      stroked('M-122-52v50M-144-39l44 24M-144-15l44-24', INK, 3.5),
    ].join(''),
  );
};

const trainingDrawings = {
  dressage: bold({ gait: 'trot', phase: 0.33, seat: 'upright', pose: { neck: 50, face: 10 } }),
  'show-jumping':
    bold({ gait: 'jump', phase: 0.3, seat: 'jumping' }) + stroked('M4-6v-56M74-6v-56M4-50h70M4-26h70', INK, 8),
  hacking: placed(22, 0, 0.92, bold({ gait: 'walk', phase: 0.16, seat: 'upright' })) + filled(spruce(-66, 2, 79), INK),
  'cross-country':
    bold({ gait: 'jump', phase: 0.3, seat: 'jumping' }) +
    [
      [18, -20],
      [54, -20],
      [36, -51],
    ]
      .map(([x = 0, y = 0]) => disc(x, y, 16, INK) + disc(x, y, 6, PAPER))
      .join(''),
  'pole-work':
    bold({ gait: 'trot', phase: 0.24, seat: 'upright' }) + stroked('M-62 26l22-16M-8 26l22-16M46 26l22-16', INK, 10),
  lungeing: lungeing(),
  groundwork: swollen(3, INK, inHand(black, 4)),
  icelandic: bold({ gait: 'tolt', phase: 0.56, seat: 'upright' }, 4.2),
  driving: driving(),
  'rest-day': bold({ gait: 'stand', pose: GRAZING }),
};

const trainingSymbols = {
  competition: mdiLicense,
  farrier: mdiHorseshoe,
  vaccination: mdiNeedle,
  veterinary: mdiStethoscope,
  dentist: mdiTooth,
  'ai-analytics': mdiCreation,
  other: mdiDotsHorizontal,
};

/** One path on a field of 24 for each kind of training. */
export const trainingIcons = async (page: Page) => {
  const icons: Record<string, string> = { ...trainingSymbols };
  for (const [name, drawing] of Object.entries(trainingDrawings))
    icons[name] = await contourOf(page, drawing, WHOLE_HORSE, 24, 0.3);
  return icons;
};

/** The kit's icons, on a field of 24. */
export const kitIcons = async (page: Page) => {
  const whole = (figure: Figure) => contourOf(page, bold(figure, 1.6), WHOLE_HORSE, 24, 0.5);
  return {
    horseHeadSolid: await contourOf(page, bust.solid, bust.view, 24, 1.5),
    horseHeadOutline: await contourOf(page, bust.outline, bust.view, 24, 1.5),
    riddenHorse: await whole({ gait: 'trot', phase: 0.33, seat: 'upright' }),
    trottingHorse: await whole({ gait: 'trot', phase: 0.33 }),
    walkingHorse: await whole({ gait: 'walk', phase: 0.16, pose: { neck: 44 } }),
  };
};

/** The gaits of an analysis, on a field of 24. */
export const paceIcons = async (page: Page) => {
  const traced = (drawing: string) => contourOf(page, drawing, WHOLE_HORSE, 24, 0.5);
  const trot = bold({ gait: 'trot', phase: 0.33 }, 1.6);
  const bothWays = stroked('M-66-146H4l-15-13M4-129h-70l15 13', INK, 8);
  return {
    walk: await traced(bold({ gait: 'walk', phase: 0.16, pose: { neck: 30 } }, 1.6)),
    trot: await traced(trot),
    canter: await traced(bold({ gait: 'canter', phase: 0.08 }, 1.6)),
    mixed: await traced(trot + bothWays),
  };
};

/** The rider from the shoulders up, in a circle on a field of 100. */
export const riderBust = async (page: Page) => {
  const back = frame([0, 0], 0);
  const head = frame(back(1.6, 40), 3);
  const { face, helmet, chinStrap } = riderHead(head);
  const shoulders = [
    corner(back(-3.4, 32.6)),
    corner(back(3.6, 30.6)),
    ...trace(back, 6.6, 27, 10, 18, -10, 18, -7.6, 27.5),
  ];
  const inCircle = (content: string) =>
    contourOf(
      page,
      `<clipPath id="c">${disc(1.4, -37.5, 15, INK)}</clipPath><g clip-path="url(#c)">${content}</g>`,
      '-13.6 -52.5 30 30',
      100,
    );
  return {
    riderFace: await inCircle(painted(INK, face, limb(back(-0.2, 28), head(-1.6, -2), 3.4, 3, 3.6))),
    riderClothes: await inCircle(painted(INK, shoulders, helmet, chinStrap)),
  };
};
