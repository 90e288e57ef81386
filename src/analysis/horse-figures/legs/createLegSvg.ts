import type { HorseReinMetrics } from '@/core/api/records/metrics';
import type { LegFigureType } from '../horseMetricTable';
import { createHorseForelegSvg } from './createHorseForelegSvg';
import { createHorseHindlegSvg } from './createHorseHindlegSvg';

/** A usual stride stands in for what was not measured. */
const withDefaults = (measured: HorseReinMetrics) => {
  const [elbowKneeFlexion, elbowKneeExtension] = [measured.elbowKneeFlexion ?? -30, measured.elbowKneeExtension ?? 50];
  return {
    elbowKneeFlexion,
    elbowKneeExtension,
    kneeFetlockFlexion: measured.kneeFetlockFlexion ?? elbowKneeFlexion,
    kneeFetlockExtension: measured.kneeFetlockExtension ?? elbowKneeExtension,
    kneeBend: measured.kneeBend ?? 90,
    stifleHockFlexion: measured.stifleHockFlexion ?? -50,
    stifleHockExtension: measured.stifleHockExtension ?? 5,
    hockBend: measured.hockBend ?? 120,
  };
};

/** The figure of a leg metric, from the measurements as the server gives them. */
export const createLegSvg = (figureType: LegFigureType, measured: HorseReinMetrics, compared?: HorseReinMetrics) => {
  const angles = { current: withDefaults(measured), compare: compared && withDefaults(compared) };
  switch (figureType) {
    case 'elbow-knee':
    case 'knee-bend':
      return createHorseForelegSvg({ figureType, ...angles });
    case 'stifle-hock':
    case 'hock-bend':
      return createHorseHindlegSvg({ figureType, ...angles });
    default:
      throw new Error(`Unexpected figureType: '${figureType}'.`);
  }
};
