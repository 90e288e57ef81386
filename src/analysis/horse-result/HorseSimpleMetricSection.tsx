import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import type { HorseMetrics } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { LinearGradient } from '@/platform/linear-gradient';
import { NOT_MEASURED } from '../horse-figures/angleTexts';
import { FittedFigure } from '../horse-figures/FittedFigure';
import { horseMetricTable } from '../horse-figures/horseMetricTable';
import { createLegSvg } from '../horse-figures/legs/createLegSvg';
import { reinMetricsOf } from '../horse-figures/reinMetrics';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { HorseMetricValueComparison } from './HorseMetricValueComparison';
import { CARD_COLOR, look, type MetricSectionProps, useCardWidth } from './sectionLook';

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
        <View style={styles.figure}>
          <FittedFigure xml={createLegSvg(figureType, reinMetricsOf(metrics) ?? {}, compared)} width={width} />
          <LinearGradient
            colors={[CARD_COLOR, `${CARD_COLOR}00`]}
            style={[styles.fade, { height: compared ? 22 : 40 }]}
          />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  figure: { marginTop: space.small },
  // The body runs out of the top of the figure.
  fade: { position: 'absolute', top: -1, left: 0, right: 0 },
});
