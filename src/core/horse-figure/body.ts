import {
  angleOf,
  between,
  boneEnd,
  clamp,
  corner,
  distance,
  frame,
  type Knot,
  mix,
  type Outline,
  type Point,
  ribbon,
  sin,
  trace,
} from './geometry';
import { headFrame, THROAT } from './head';
import { type Carriage, trunkFrame } from './skeleton';

/** 0 while the neck is level or higher, 1 when the horse grazes. */
const lowered = ({ neck }: Carriage) => clamp(-neck / 40);

/** Points of the crest from the withers (0) to the poll (1), and `out` from it. The more the poll bends, the more it arches. */
export const crestOf = (carriage: Carriage) => {
  const withers = trunkFrame(carriage)(22, 101.6);
  const poll = headFrame(carriage)(0, 0);
  const along = frame(withers, angleOf(withers, poll));
  const arch = clamp(3.6 + (carriage.neck + carriage.pitch - carriage.face) * 0.13, 3.2, 8) + 9 * lowered(carriage);
  return (part: number, out = 0) =>
    along(arch * sin(180 * clamp(part) ** mix(1.35, 0.85, lowered(carriage))) + out, -part * distance(withers, poll));
};

/** From the throat down to the breast. */
export const underNeck = (carriage: Carriage): Point[] => {
  const throat = headFrame(carriage)(...THROAT);
  const breast = trunkFrame(carriage)(...between([49, 74], [46, 61], lowered(carriage)));
  const along = frame(throat, angleOf(throat, breast));
  const length = distance(throat, breast);
  return [throat, along(-1.7, -length * 0.14), along(-1.7, -length * 0.62), breast];
};

export const trunkAndNeck = (carriage: Carriage): Outline => {
  const trunk = trunkFrame(carriage);
  const crest = crestOf(carriage);
  return [
    ...trace(trunk, -50, 80, -47.5, 91, -39, 96.8, -27, 98.8, -13, 96.2, -1, 94.8, 8, 96.2, 15, 99.4),
    ...[0, 0.2, 0.45, 0.7, 0.88, 1].map((part) => crest(part)),
    headFrame(carriage)(8, -6),
    ...underNeck(carriage),
    trunk(...between([47.5, 66], [44, 59.6], lowered(carriage))),
    ...trace(trunk, 41, 58.5, 30, 54.5, 18, 53, 3, 53.2, -10, 57, -22, 63, -38, 68),
  ];
};

const LOCKS = 11;
const uneven = (index: number) => sin(index * 137) * 0.5 + 0.5;

/** Lies on the near side of the neck, and lifts off the crest in the wind. */
export const mane = (carriage: Carriage): Outline => {
  const crest = crestOf(carriage);
  const locks = Array.from({ length: LOCKS }, (_, index) => index);
  const fullness = (part: number) => sin(mix(15, 160, part)) ** 0.6;
  const above = locks.flatMap((index): Knot[] => {
    const part = (index + 0.6) / LOCKS;
    const flutter = 0.75 + 0.25 * sin(360 * carriage.sway + index * 70);
    const lifted = carriage.wind * mix(3, 5.5, uneven(index)) * flutter * fullness(part);
    if (carriage.wind < 0.3) return [crest(part, 1.3 * fullness(part))];
    return [
      corner(crest(part - 0.03, 1.1)),
      corner(crest(part - 0.075, 1.1 + lifted)),
      crest(part, 1.1 + lifted * 0.62),
    ];
  });
  const below = locks.flatMap((index): Knot[] => {
    const part = 0.98 - (index + 0.5) / (LOCKS + 0.5);
    const length = mix(6.5, 9, uneven(index)) * fullness(part) * (1 - carriage.wind * 0.45);
    return [
      crest(part - 0.015, -length * 0.8),
      corner(crest(part - 0.085, -length * 1.08)),
      corner(crest(part - 0.075, -length * 0.7)),
    ];
  });
  return [corner(crest(0)), ...above, corner(crest(1.01, 0.4)), ...below];
};

const TAIL_LINKS = 7;

/** The dock with its hair, and some strands that part from it. */
export const tail = (carriage: Carriage): Outline[] => {
  const { wind, sway, pitch } = carriage;
  const trunk = trunkFrame(carriage);
  const strand = (spread: number, link: number, width: number) => {
    let point = between(trunk(-41, 94), trunk(-44, 91), 0.4);
    const line = [point];
    for (let index = 0; index < TAIL_LINKS; index++) {
      const part = index / (TAIL_LINKS - 1);
      const hanging = mix(-66, 3, clamp(part * 2.1) ** 0.8);
      const streaming = mix(-98, -48, sin(110 * part)) + pitch * 0.7;
      const swing = (3 + 9 * wind) * part * sin(360 * sway - 230 * part);
      point = boneEnd(point, mix(hanging, streaming, wind) + swing + spread * part * (1 + wind * 0.6), link);
      line.push(point);
    }
    return ribbon(line, (part) => mix(4.6, 0, part ** 2) + width * sin(180 * part ** 1.6));
  };
  return [strand(0, 9.9, 7), strand(-7, 9.3, 5), strand(-15, 8, 3.5), strand(6, 9.2, 4.5)];
};
