import { mane, tail, trunkAndNeck } from './body';
import type { Coat } from './coats';
import { moving, type Pace, standing } from './gaits';
import { type Outline, pathOf } from './geometry';
import { bridle, eye, farEar, forelock, headFrame, nearEar, nostril, skull } from './head';
import { jumping } from './jump';
import { forelegOutline, hindLegOutline, hoofOutline, kneeOutline } from './legs';
import { riderOn, saddlery } from './rider';
import { type Carriage, type Skeleton, trunkFrame } from './skeleton';

export type Gait = Pace | 'stand' | 'jump';

export type Figure = {
  gait: Gait;
  /** From 0 to 1 through one stride, or through the jump. */
  phase?: number;
  /** The rider's seat; without one the horse goes free. */
  seat?: 'upright' | 'light' | 'jumping';
  /** Another carriage of head and neck than the gait's own, as for grazing. */
  pose?: Partial<Pick<Carriage, 'neck' | 'face' | 'wind'>>;
};

type Layer = { part: keyof Coat; outline: Outline };

const folds = { upright: 0, light: 0.55, jumping: 1 };

export const skeletonOf = ({ gait, phase = 0, pose }: Figure): Skeleton => {
  if (gait === 'stand') return { ...standing(phase), ...pose };
  return { ...(gait === 'jump' ? jumping(phase) : moving(gait, phase)), ...pose };
};

const layers = (part: keyof Coat, ...outlines: Outline[]): Layer[] => outlines.map((outline) => ({ part, outline }));

const horseLayers = (skeleton: Skeleton) => {
  const { leftFore, leftHind, rightFore, rightHind } = skeleton;
  const trunk = trunkFrame(skeleton);
  const head = headFrame(skeleton);
  return [
    ...layers(
      'far',
      hindLegOutline(leftHind, trunk),
      forelegOutline(leftFore, trunk),
      kneeOutline(leftFore),
      farEar(head),
    ),
    ...layers('mane', ...tail(skeleton)),
    ...layers(
      'body',
      trunkAndNeck(skeleton),
      hindLegOutline(rightHind, trunk),
      forelegOutline(rightFore, trunk),
      kneeOutline(rightFore),
      skull(head),
    ),
    ...layers('hoof', hoofOutline(rightFore), hoofOutline(rightHind)),
    ...layers('mane', mane(skeleton), forelock(head)),
    ...layers('body', nearEar(head)),
    ...layers('eye', eye(head), nostril(head)),
  ];
};

const riderLayers = (carriage: Carriage, fold: number) => {
  const { pad, saddle, girth } = saddlery(carriage);
  const rider = riderOn(carriage, fold);
  return [
    ...layers('leather', girth, ...bridle(headFrame(carriage))),
    ...layers('pad', pad),
    ...layers('leather', saddle, rider.rein),
    ...layers('breeches', ...rider.breeches),
    ...layers('skin', rider.neck, rider.face),
    ...layers('jacket', rider.jacket, ...rider.sleeve),
    ...layers('boot', ...rider.boot),
    ...layers('iron', rider.stirrup),
    ...layers('helmet', rider.hair, rider.helmet, rider.chinStrap, rider.glove),
  ];
};

/** The outlines of a horse that faces right, from the farthest to the nearest. */
export const outlinesOf = (figure: Figure): Layer[] => {
  const skeleton = skeletonOf(figure);
  return [...horseLayers(skeleton), ...(figure.seat ? riderLayers(skeleton, folds[figure.seat]) : [])];
};

/** Paths to fill in this order. The hooves stand on y 0, the withers at -100, and the saddle lies above x 0. */
export const horseFigure = (figure: Figure, coat: Coat) =>
  outlinesOf(figure).map(({ part, outline }) => ({ d: pathOf(outline), fill: coat[part] }));
