import { memo } from 'react';
import { View } from 'react-native';
import type { HorseMetrics } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { NOT_MEASURED } from '../horse-figures/angleTexts';
import { horseMetricTable } from '../horse-figures/horseMetricTable';
import { reinMetricsOf } from '../horse-figures/reinMetrics';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { HorseLegFigure } from './HorseLegFigure';
import { HorseMetricValueComparison } from './HorseMetricValueComparison';
import { look, type MetricSectionProps, useCardWidth } from './sectionLook';

export const legMetrics = ['ELBOW_KNEE', 'KNEE_BEND', 'STIFLE_HOCK', 'HOCK_BEND'] as const;

type Props = MetricSectionProps & { metric: (typeof legMetrics)[number] };

export const HorseSimpleMetricSection = memo(function HorseSimpleMetricSection(props: Props) {
  const { metric, metrics, horseName, compareMetrics, compareHorseName, style } = props;
  const { texts, valueName, figureType, read, format } = horseMetricTable[metric];
  const width = useCardWidth();
  const textOf = (horse: HorseMetrics) => {
    const reading = read(reinMetricsOf(horse));
    return reading ? format(reading.value) : NOT_MEASURED;
  };
  const compared = compareMetrics ? (reinMetricsOf(compareMetrics) ?? {}) : undefined;
  return (
    <View style={style}>
      <HorseAnalysisSectionHeader title={t(`${texts}.TITLE`)} message={t(`${texts}.MESSAGE`)} />
      <View style={look.card}>
        <HorseMetricValueComparison
          metricName={t(valueName)}
          value={textOf(metrics)}
          horseName={horseName}
          compareValue={compareMetrics ? textOf(compareMetrics) : undefined}
          compareHorseName={compareHorseName}
        />
        <HorseLegFigure
          figureType={figureType}
          measured={reinMetricsOf(metrics) ?? {}}
          compared={compared}
          width={width}
        />
      </View>
    </View>
  );
});
