import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import type { HorseMetrics } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { formatValue } from '../horse-figures/angleTexts';
import type { NeckAngles, NeckFigureType } from '../horse-figures/createHorseNeckSvg';
import { HorseNeckFigure } from '../horse-figures/HorseNeckFigure';
import { horseMetricTable } from '../horse-figures/horseMetricTable';
import { reinMetricsOf } from '../horse-figures/reinMetrics';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { angleSlides, HorseMetricsCarousel } from './HorseMetricsCarousel';
import { HorseMetricValueComparison } from './HorseMetricValueComparison';
import { look, type MetricSectionProps, useCardWidth } from './sectionLook';

export const HorseNeckCarousel = (props: MetricSectionProps) => <Section metric="NECK" {...props} />;
export const HorseJowlCarousel = (props: MetricSectionProps) => <Section metric="JOWL" {...props} />;

const Section = ({ metric, style, ...horses }: MetricSectionProps & { metric: 'NECK' | 'JOWL' }) => {
  const { texts, figureType } = horseMetricTable[metric];
  const itemWidth = useCardWidth();
  return (
    <View style={style}>
      <HorseAnalysisSectionHeader title={t(`${texts}.TITLE`)} message={t(`${texts}.MESSAGE`)} />
      <HorseMetricsCarousel
        data={angleSlides}
        itemWidth={itemWidth}
        style={look.card}
        renderItem={(slide) => (
          <HorseNeckCarouselItem figureType={figureType} slide={slide} itemWidth={itemWidth} {...horses} />
        )}
      />
    </View>
  );
};

type ItemProps = Omit<MetricSectionProps, 'style'> & {
  figureType: NeckFigureType;
  slide: (typeof angleSlides)[number];
  itemWidth: number;
};

const HorseNeckCarouselItem = memo(function HorseNeckCarouselItem(props: ItemProps) {
  const { figureType, slide, metrics, horseName, compareMetrics, compareHorseName, itemWidth } = props;
  // The angle that the section is not about stays at its average.
  const anglesOf = (horse?: HorseMetrics | null): NeckAngles => {
    const measured = reinMetricsOf(horse);
    return {
      neckAngle: measured?.neckAvg,
      jowlAngle: measured?.jowlAvg,
      [`${figureType}Angle`]: measured?.[`${figureType}${slide.kind}`],
    };
  };
  const current = anglesOf(metrics);
  const compare = compareHorseName ? anglesOf(compareMetrics) : undefined;
  return (
    <View style={styles.slide}>
      <HorseMetricValueComparison
        metricName={t(slide.name)}
        value={formatValue(current[`${figureType}Angle`])}
        horseName={horseName}
        compareValue={compare && formatValue(compare[`${figureType}Angle`])}
        compareHorseName={compareHorseName}
      />
      <HorseNeckFigure figureType={figureType} current={current} compare={compare} width={itemWidth} />
    </View>
  );
});

const styles = StyleSheet.create({ slide: { gap: space.xLarge } });
