import type { RiderAngleKey, RiderMetrics } from '@/core/api/records/metrics';
import { i18n } from '@/core/i18n';
import { getAngleLabel, getSideLabel, riderAngles } from '../../riderMetrics';
import { badAngle } from '../../vocabulary';
import type { Ideal } from '../angleTexts';

type BodyPartSlide = Ideal & { name: string; myAngle: number };

/** A slide shows the first of its angles that was measured. */
const slides: RiderAngleKey[][] = [
  ['headPitchL', 'headPitchR'],
  ['upperBodyPitchL', 'upperBodyPitchR'],
  ['upperArmPoseL'],
  ['upperArmPoseR'],
  ['foreArmPoseL'],
  ['foreArmPoseR'],
  ['lowerLegL'],
  ['lowerLegR'],
  ['headTilt'],
  ['shoulderDrop'],
  ['upperBodyTilt'],
  ['elbowDrop'],
  ['hipDrop'],
  ['kneeDrop'],
  ['ankleDrop'],
];

const slideName = (key: RiderAngleKey) => {
  const { isLimb, view } = riderAngles[key];
  const part = getAngleLabel(key);
  if (!isLimb) return part;
  return `${getSideLabel(view)} ${i18n.locale === 'sv' ? part.toLowerCase() : part}`;
};

/** No two slides have the same name. */
export const getBodyPartsSlides = (metrics: RiderMetrics) =>
  slides.flatMap((keys): BodyPartSlide[] => {
    const key = keys.find((candidate) => metrics[candidate] !== badAngle);
    if (!key) return [];
    const { singleIdealAngle, idealRange } = riderAngles[key];
    return [{ name: slideName(key), myAngle: metrics[key], singleIdealAngle, idealRange }];
  });
