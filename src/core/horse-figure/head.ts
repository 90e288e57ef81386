import { corner, type Frame, frame, type Outline, oval, ribbon, trace } from './geometry';
import { type Carriage, trunkFrame } from './skeleton';

/** A neck is longer stretched than raised. */
const pollOf = (carriage: Carriage) =>
  carriage.poll ??
  frame(trunkFrame(carriage)(34, 83), carriage.pitch + carriage.neck)(64 - Math.max(0, carriage.neck) * 0.11, 0);

/** From the poll x runs down the face; the jaw lies below 0. */
export const headFrame = (carriage: Carriage) => frame(pollOf(carriage), carriage.face - 90);

export const THROAT = [9.5, -17.6] as const;
export const BIT = [32.6, -8.2] as const;

/** From the forehead round the muzzle to the jowl. */
export const profile = (at: Frame): Outline => [
  ...trace(at, 5, 1.9, 11.5, 2.3, 20, 1.2, 29, 0.5, 34.5, -0.2, 37.8, -2.2, 39.6, -5.6, 39.2, -8.2),
  corner(at(37.9, -9.2)),
  ...trace(at, 37.3, -10.9, 34.4, -12.3, 31, -11.6, 26, -12.9, 21.5, -15, 17, -17.9, 11.5, -18.2),
];

export const skull = (at: Frame): Outline => [...profile(at), ...trace(at, 6.5, -15, 1.5, -8, -0.5, -1.5)];

const earAt = (at: Frame): Outline => [
  ...trace(at, 2, -2, 2.5, 3.4, 2, 7.2),
  corner(at(0.9, 10.8)),
  ...trace(at, -1.5, 7.8, -2.5, 3.6, -2, -2),
];

const earFrame =
  (at: Frame, x: number, y: number, angle: number): Frame =>
  (earX, earY) =>
    at(...frame([x, y], angle)(earX, earY));

export const nearEar = (at: Frame) => earAt(earFrame(at, 1.4, -2.2, 50));
export const farEar = (at: Frame) => earAt(earFrame(at, 3, -0.4, 30));

export const forelock = (at: Frame): Outline => [
  ...trace(at, -0.5, 0.6, 3.5, 3, 8.5, 3.4),
  corner(at(14.5, 2.2)),
  corner(at(10.4, 1.1)),
  corner(at(12.2, -0.6)),
  corner(at(7.6, -0.3)),
  corner(at(8.4, -2.2)),
  at(3.6, -1.2),
];

export const eye = (at: Frame): Outline => [
  corner(at(10.6, -5.6)),
  at(11, -3.3),
  corner(at(14.2, -2.9)),
  at(13.2, -5.4),
];
export const nostril = (at: Frame): Outline => trace(at, 32.6, -3.6, 34, -2.4, 36.2, -3, 36.8, -5, 35, -4.3);

/** What shows only from near. */
export const features = (at: Frame) => ({
  blaze: [
    corner(at(8, 1.3)),
    ...trace(at, 12, 1.7, 20, 0.7, 29, 0),
    corner(at(35.5, -1.1)),
    ...trace(at, 29, -1.7, 21, -1, 13.5, -1),
  ],
  muzzle: [corner(at(31, 0.3)), ...profile(at).slice(4, 11), corner(at(31, -11.6)), at(29.6, -6.5)],
  mouth: ribbon(trace(at, 37.9, -9.2, 35, -8.5, 32, -8.4), (part) => 0.6 - part * 0.3),
  cheek: ribbon(
    trace(at, 4, -8.5, 7.2, -14.4, 11.8, -17.3, 17, -16.8, 20.8, -13.4, 21.8, -9.5),
    (part) => 5 * part * (1 - part),
  ),
  glint: oval(at, 11.9, -3.7, 0.36),
  innerEar: ribbon(
    trace(earFrame(at, 1.4, -2.2, 50), 0.7, 0.6, 0.9, 3.5, 0.9, 6.5, 0.8, 9.4),
    (part) => 9 * part * (1 - part),
  ),
});

export const bridle = (at: Frame): Outline[] =>
  [
    trace(at, 0.2, -1.5, 5, -7.4, 17, -8.6, ...BIT),
    trace(at, 5.6, 2, 5.4, -3, 5, -7.4),
    trace(at, 25.6, 0.8, 25.6, -6, 25, -13.2),
  ].map((strap) => ribbon(strap, () => 1));
