import type { Pace } from '@/core/api/records/analyses';
import { type HorseMetrics, Rein } from '@/core/api/records/metrics';
import { horsePaces } from '../vocabulary';
import { reinMetricsOf } from './reinMetrics';

export const PLACEHOLDER_STRIDE_SECONDS = 0.8;

export const placeholderHorseMovieMetrics: HorseMetrics = {
  rein: Rein.LEFT,
  left: { strideSeconds: PLACEHOLDER_STRIDE_SECONDS },
  right: {},
};

export const isValidHorsedMovie = (metrics: HorseMetrics | null | undefined, gait: Pace | null | undefined) =>
  horsePaces.some((pace) => pace === gait) && typeof reinMetricsOf(metrics)?.strideSeconds === 'number';
