import { Orientation, type RiderAngleKey } from '@/core/api/records/metrics';
import { i18n } from '@/core/i18n';
import { getAngleLabel, getSideLabel, riderAngles } from '../../riderMetrics';

const isGraded = (metricName: string): metricName is RiderAngleKey => Object.hasOwn(riderAngles, metricName);

/** As it stands after a comma. */
const getSideOrientationText = (orientation: Orientation) =>
  i18n.locale === 'sv' ? getSideLabel(orientation).toLowerCase() : getSideLabel(orientation);

export const getBodyPartText = (metricName: string) => {
  if (!isGraded(metricName)) return '';
  const { view, isLimb } = riderAngles[metricName];
  const part = getAngleLabel(metricName);
  if (view === Orientation.BACK) return part;
  return isLimb ? `${getSideLabel(view)} ${part}` : `${part}, ${getSideOrientationText(view)}`;
};
