import { t } from '@/core/i18n';
import type { AngleRange } from '../riderMetrics';
import { badAngle } from '../vocabulary';

export type Ideal = { singleIdealAngle?: number; idealRange: AngleRange };

const formatMetric = (angle: number) => (angle === badAngle ? 'N/A' : `${angle}°`);

export const yourAngleLine = (angle: number) => t('Marnfeld.RESULT.METRIC.YOU', { value: formatMetric(angle) });

export const idealAngleLine = ({ singleIdealAngle, idealRange }: Ideal) =>
  t('Marnfeld.RESULT.METRIC.IDEAL', { value: singleIdealAngle ?? idealRange.join('-') });
