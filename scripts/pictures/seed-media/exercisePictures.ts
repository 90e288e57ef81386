import { coats } from '../../../src/core/horse-figure/coats';
import { angleOf, between, frame, type Point } from '../../../src/core/horse-figure/geometry';
import { type Figure, skeletonOf } from '../../../src/core/horse-figure/horseFigure';
import { jacketOn, limb, riderHead } from '../../../src/core/horse-figure/rider';
import { trunkFrame } from '../../../src/core/horse-figure/skeleton';
import { colors } from '../../../src/core/theme/colors';
import { drawnHorse, painted, placed, stroked } from '../markup';

export const EXERCISE = 255;
const FLOOR = 214;
const coat = coats.bay;

const onCard = (scale: number, content: string) =>
  [
    `<rect width="${EXERCISE}" height="${EXERCISE}" rx="16" fill="${colors.mintGreen}"/>`,
    stroked(`M22 ${FLOOR + 1.5}H${EXERCISE - 22}`, colors.softGreen, 3),
    placed(EXERCISE / 2, FLOOR, scale, content),
  ].join('');

/** `guide` marks what to think of, in the measures of the horse's trunk. */
const mounted = (figure: Figure, ...guide: Point[]) => {
  const trunk = trunkFrame(skeletonOf(figure));
  const line = stroked(
    `M${guide
      .map((point) => trunk(...point))
      .map(([x, y]) => `${x} ${-y}`)
      .join('L')}`,
    colors.tovanikGreen,
    1.8,
  );
  return onCard(1.08, `<g transform="translate(-10 0)">${drawnHorse(figure, coat)}${line}</g>`);
};

/** Elbow and hand, or knee, ankle and toes. The floor is at y 0, and y counts upwards. */
type Pose = { hip: Point; shoulder: Point; arms: [Point, Point][]; legs: [Point, Point, Point][] };

/** The far limbs come first in each list. */
const unmounted = ({ hip, shoulder, arms, legs }: Pose, scale: number, tool = '') => {
  const lean = angleOf(shoulder, hip);
  const back = frame(hip, lean);
  const at = frame(back(1.6, 39.5), lean * 0.8);
  const { face, hair } = riderHead(at);
  const crown = [at(-6, -3), at(-6.4, 2.5), at(-2.5, 6.4), at(2.6, 6), at(5.6, 2.6), at(1, 2), at(-1.6, -0.6)];
  const side = (index: number, tights: string, skin: string) => {
    const [arm, leg] = [arms[index], legs[index]];
    if (!arm || !leg) return { arm: '', leg: '' };
    const [elbow, hand] = arm;
    const [knee, ankle, toes] = leg;
    return {
      leg:
        painted(tights, limb(hip, knee, 6.8, 5.6, 3.6), limb(knee, ankle, 3.6, 3.8, 2.2)) +
        painted(coat.boot, limb(ankle, toes, 2.5, 2.3, 1.5)),
      arm:
        painted(skin, limb(shoulder, elbow, 3.3, 3, 2.4), limb(elbow, hand, 2.4, 2.3, 1.8)) +
        painted(colors.deepGreen, limb(shoulder, between(shoulder, elbow, 0.4), 3.8, 3.6, 3.3)),
    };
  };
  const [far, near] = [side(0, '#2c3638', '#c99a78'), side(1, colors.slateGray, coat.skin)];
  const trunk = [
    painted(coat.skin, limb(back(0, 28), at(-1.2, -3), 3.2, 2.8, 2.8), face),
    painted(colors.deepGreen, jacketOn(back)),
    painted('#5d321e', hair, crown),
  ];
  return onCard(scale, [far.arm, far.leg, near.leg, ...trunk, tool, near.arm].join(''));
};

const both = <Limb>(one: Limb) => [one, one];

const poses = {
  plank: {
    hip: [2, 16],
    shoulder: [28.6, 20],
    arms: both<[Point, Point]>([
      [28.6, 2.6],
      [46, 2],
    ]),
    legs: both<[Point, Point, Point]>([
      [-22.6, 12.6],
      [-46.4, 9],
      [-44, 1.5],
    ]),
  },
  rowing: {
    hip: [-20, 52],
    shoulder: [-20, 79],
    arms: both<[Point, Point]>([
      [-23, 63],
      [-6, 61],
    ]),
    legs: [
      [
        [-22, 27],
        [-29, 3],
        [-20, 1.6],
      ],
      [
        [-12, 28],
        [-12, 3],
        [-3, 1.6],
      ],
    ],
  },
  lunge: {
    hip: [2, 27],
    shoulder: [2, 54],
    arms: both<[Point, Point]>([
      [7, 39],
      [22, 33],
    ]),
    legs: [
      [
        [27, 27.5],
        [27, 3],
        [36, 1.6],
      ],
      [
        [-9, 3.8],
        [-33, 3.4],
        [-41, 1.6],
      ],
    ],
  },
  diagonal: {
    hip: [-7, 28.5],
    shoulder: [19.6, 33],
    arms: [
      [
        [35.6, 36],
        [53, 39],
      ],
      [
        [19.6, 17],
        [20.6, 2],
      ],
    ],
    legs: [
      [
        [-7, 3.8],
        [-31, 3.4],
        [-39, 1.6],
      ],
      [
        [-32, 29],
        [-56, 30],
        [-59, 22],
      ],
    ],
  },
} satisfies Record<string, Pose>;

const band = stroked('M-6-61H44', colors.softOrange, 1.4) + stroked('M45-1V-92', colors.lightgray, 3);

export const exercisePictures = {
  'posture-mounted': mounted({ gait: 'stand', seat: 'upright' }, [3, 54], [3, 162]),
  'posture-unmounted': unmounted(poses.plank, 2),
  'hands-mounted': mounted({ gait: 'trot', phase: 0.37, seat: 'upright' }, [12, 116], [34, 116]),
  'hands-unmounted': unmounted(poses.rowing, 1.8, band),
  'legs-mounted': mounted({ gait: 'trot', phase: 0.1, seat: 'light' }, [8, 54], [8, 150]),
  'legs-unmounted': unmounted(poses.lunge, 2.1),
  'balance-mounted': mounted({ gait: 'walk', phase: 0.16, seat: 'upright' }, [3, 100], [3, 162]),
  'balance-unmounted': unmounted(poses.diagonal, 1.85),
};
