import { mane, tail, trunkAndNeck } from '@/core/horse-figure/body';
import { standing } from '@/core/horse-figure/gaits';
import type { Frame, Knot, Outline } from '@/core/horse-figure/geometry';
import { forelegOutline, hindLegOutline } from '@/core/horse-figure/legs';
import { riderHead, saddlery } from '@/core/horse-figure/rider';
import { trunkFrame } from '@/core/horse-figure/skeleton';
import {
  fading,
  gauge,
  group,
  joint,
  knots,
  line,
  raisedShape,
  riderTemplate,
  seam,
  shape,
  THIGH_FILL,
  tones,
} from './drawing';

const horse = standing(0);
const HORSE_SCALE = 2.4;
/** A little shorter, so that the tail stays in the picture. */
const BEHIND_SADDLE_SCALE = 2.15;

/** Turns the app's horse to the left, with its saddle under the rider's seat. */
const underRider = (outline: Outline) =>
  outline.map(([x, y, kind]): Knot => {
    const place = [154 - x * (x < 0 ? BEHIND_SADDLE_SCALE : HORSE_SCALE), y * HORSE_SCALE - 459] as const;
    return kind ? [...place, kind] : place;
  });

const { pad, saddle, girth } = saddlery(horse);
const mount = group(
  'horse',
  ...tail(horse).map((strand) => shape(underRider(strand), fading.tail)),
  shape(underRider(forelegOutline(horse.rightFore, trunkFrame(horse))), fading.legs),
  shape(underRider(hindLegOutline(horse.rightHind, trunkFrame(horse))), fading.legs),
  shape(underRider(trunkAndNeck(horse)), fading.neck),
  shape(underRider(mane(horse)), fading.mane),
  shape(underRider(girth), tones.mane),
  shape(underRider(pad), tones.pad),
);

const HEAD_SCALE = 2.55;
const onNeck: Frame = (x, y) => [150.5 - x * HEAD_SCALE, y * HEAD_SCALE - 73];
const { face, helmet, chinStrap, hair } = riderHead(onNeck);

const head = group(
  'head',
  shape(knots('144 84, 160 78, 159.5 92, 160 101, 152 103, 143.5 101, 144.5 95'), tones.skin),
  shape(knots('143 96.5!, 152 96.5, 160.6 93.5!, 163 105!, 152 105.5, 142 106!'), tones.jacket),
  `<circle cx="151.473" cy="69.258" r="11.7843" fill="${tones.limb}"/>`,
  shape(face, tones.skin),
  shape(hair, tones.foot),
  shape(chinStrap, tones.jacket),
  shape(helmet, tones.jacket),
  line('neck-line', [151.475, 98.7195], [151.473, 69.2588]),
);

const torso = knots(
  '144 100, 160 99, 168 109, 171 126, 168.5 148, 164.5 170, 167 188, 173 205, 170 219, 156 225, 140 221, 132.5 206, 133.5 186, 134 166, 131 150, 127.5 138, 131 124, 138 110',
);
const upperArm = knots(
  '152 102, 162 107, 163.5 120, 161.5 142, 160.3 166, 152.5 175, 144.6 166, 143 144, 141 120, 143 107',
);
const forearm = knots(
  '152.5 158.5, 160.6 166, 160.4 182, 158 204, 156.6 221!, 145.2 221!, 144.2 203, 143.8 181, 144.6 165',
);
const glove = knots(
  '145.6 219!, 156.2 219!, 156.6 226, 159.6 233, 159.4 243, 155 246.4, 146 246.4, 142.4 243.4!, 139 243, 138.2 238, 140.6 230, 145 225',
);
const thigh = knots(
  '150 187, 164 192, 170 206, 167 228, 163 252, 161 274, 150 285.5, 138.8 274, 135.5 252, 132 226, 132 205, 137 193',
);
const boot = knots(
  '138.8 277!, 149 279, 161.4 285!, 163.6 301, 161.6 322, 157.6 342, 158 358, 150.3 366, 142.6 358, 142.4 340, 140.4 315, 138.6 293',
);
const knee = knots('150 263, 161 274, 161 286, 150 292, 139 286, 138.8 274');
const foot = knots(
  '150 350.5, 157.5 354, 159.4 361, 158.6 367!, 147.5 366.6!, 146.5 364.8!, 134 364, 118.4 361.6!, 117.6 357.6, 123 355, 134 353.4, 142 350.5',
);

const fromStraightDown = (angle: number) => 180 + angle;

/** A rider seen from the left, with arm and leg hanging straight down. */
export const sideViewTemplate = riderTemplate(
  group(
    'left',
    mount,
    shape(underRider(saddle), tones.saddle),
    gauge(
      'head-quality',
      { center: [152.52, 100.92], inner: 48.2, outer: 61.9 },
      ['head-bad', '#FD926C', -40, 40],
      ['head-ok', '#FFCA61', -20, 20],
      ['head-good-coarse', '#00C68E', -15, 13.8],
      ['head-good-fine', '#00C68E', -9, 9],
    ),
    gauge(
      'leg-quality',
      { center: [149.48, 274.12], inner: 51.2, outer: 61.9 },
      ['leg-bad', '#FD926C', fromStraightDown(-45), fromStraightDown(45)],
      ['leg-ok', '#FFCA61', fromStraightDown(-10), fromStraightDown(10)],
      ['leg-good', '#01C78F', fromStraightDown(-4), fromStraightDown(4)],
    ),
    shape(torso, tones.jacket, 'torso').replace('/>', ' stroke="#000000" stroke-width="0.4"/>'),
    group('shoulder', raisedShape(upperArm, tones.limb)),
    group('hip', raisedShape(thigh, THIGH_FILL)),
    gauge(
      'hand-quality',
      { center: [152.44, 166.78], inner: 49.5, outer: 61.9 },
      ['hand-bad', '#FD926C', fromStraightDown(22.3), fromStraightDown(108.6)],
      ['hand-ok', '#FFCA61', fromStraightDown(30), fromStraightDown(95)],
      ['hand-good', '#01C78F', fromStraightDown(40), fromStraightDown(90)],
    ),
    group(
      'forearm',
      group('arm-blob', shape(glove, tones.jacket), shape(forearm, tones.limb)),
      line('forearm-line', [151.265, 166.837], [150.848, 237.184]),
    ),
    shape(foot, tones.foot, 'foot'),
    group(
      'knee',
      shape(knee, tones.thigh),
      shape(boot, tones.limb),
      seam('M139.4 283.5Q150 285 162 291', tones.foot),
      line('ankle-line', [150.409, 354.85], [150.239, 272.143]),
    ),
    line('hip-line', [149.754, 274.107], [149.754, 205.5]),
    line('torso-line', [149.754, 205.453], [151.981, 112.652]),
    line('shoulder-line', [152.44, 166.947], [152.44, 113]),
    head,
    joint('foot', [150.324, 358.505]),
    joint('toes', [124.324, 358.505], '#FF0761'),
    joint('knee', [149.754, 274.107]),
    joint('hip', [149.94, 205.5]),
    joint('wrist', [150.761, 236.967]),
    joint('forearm', [152.521, 166.782]),
    joint('shoulder', [152.195, 113]),
    joint('neck', [151.517, 98.7622]),
    joint('head', [151.517, 69.2588]),
  ),
);
