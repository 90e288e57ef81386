import { Pace } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';

export const riderPaces: readonly Pace[] = [Pace.WALK, Pace.TROT, Pace.CANTER, Pace.MIXED];
export const horsePaces: readonly Pace[] = [Pace.WALK, Pace.TROT, Pace.CANTER];

export const getPaceName = (pace: string) => t(pace, { scope: 'Marnfeld.PACE', defaultValue: 'N/A' });

/** Stands for an angle that was not measured. */
export const badAngle = 999;

export const ifBad = <Fallback>(value: number, fallback: Fallback) => (value === badAngle ? fallback : value);

/** Both are still accepted. */
export const AnalysisVideoLimits = { MAX_DURATION_MILLIS: 120_000, MAX_SIZE_BYTES: 2 ** 30 } as const;
