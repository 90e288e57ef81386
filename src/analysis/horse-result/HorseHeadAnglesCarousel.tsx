/*
 * Shows the average, smallest and largest head angle on one slide each, as a drawn horse beside
 * the number. `reinMetricsOf` picks the analysed rein of each horse, and the slide's `kind`
 * completes the name of the field, so 'Avg' reads `headAvg`. With a second horse each slide holds
 * two rows, the compared one below.
 */
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { formatValue } from '../horse-figures/angleTexts';
import { HorseFigure } from '../horse-figures/HorseFigure';
import { reinMetricsOf } from '../horse-figures/reinMetrics';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { angleSlides, HorseMetricsCarousel } from './HorseMetricsCarousel';
import { look, type MetricSectionProps, RULE_COLOR, useCardWidth } from './sectionLook';

/**
 * The two rows depend on different props: the first horse is named only when there are metrics to
 * compare, while the second row appears as soon as the compared horse has a name, even if its
 * angle is missing.
 */
export const HorseHeadAnglesCarousel = (props: MetricSectionProps) => {
  const { metrics, horseName, compareMetrics, compareHorseName, style } = props;
  const itemWidth = useCardWidth();
  const [measured, compared] = [reinMetricsOf(metrics), reinMetricsOf(compareMetrics)];
  return (
    <View style={[look.card, style]}>
      <HorseAnalysisSectionHeader
        title={t('Marnfeld.RESULT.HORSE.HEAD.ANGLE.TITLE')}
        message={t('Marnfeld.RESULT.HORSE.HEAD.ANGLE.MESSAGE')}
      />
      <HorseMetricsCarousel
        data={angleSlides}
        itemWidth={itemWidth}
        style={styles.carousel}
        renderItem={({ kind, name }) => (
          <View style={styles.slide}>
            <HorseHeadAnglesCarouselItem
              headAngle={measured?.[`head${kind}`]}
              title={compareMetrics ? horseName : undefined}
              subtitle={t(name)}
            />
            {!!compareHorseName && (
              <HorseHeadAnglesCarouselItem
                headAngle={compared?.[`head${kind}`]}
                title={compareHorseName}
                subtitle={t(name)}
                drawVsText
              />
            )}
          </View>
        )}
      />
    </View>
  );
};

type ItemProps = { headAngle?: number | null; title?: string; subtitle: string; drawVsText?: boolean };

/**
 * The props are plain strings, numbers and booleans, so the shallow comparison of `memo` spares
 * the figures a redraw when the carousel renders again, for instance after a change of slide. A
 * missing angle draws the horse at 0, but the text gets the raw value, so that it isn't passed off
 * as a measured 0.
 */
const HorseHeadAnglesCarouselItem = memo(function HorseHeadAnglesCarouselItem(props: ItemProps) {
  const { headAngle, title, subtitle, drawVsText = false } = props;
  const width = useWindowDimensions().width / 2;
  return (
    <View style={styles.item}>
      <View style={styles.figure}>
        <HorseFigure headAngle={headAngle ?? 0} width={width} height={width / HorseFigure.ASPECT_RATIO} />
      </View>
      <View accessible style={styles.values}>
        {drawVsText && <Text style={[look.name, styles.vs]}>vs</Text>}
        {!!title && (
          <Text numberOfLines={2} style={look.name}>
            {title}
          </Text>
        )}
        <Text style={[look.label, styles.subtitle]}>{subtitle}</Text>
        <Text style={look.value}>{formatValue(headAngle)}</Text>
      </View>
    </View>
  );
});

/**
 * The bottom padding of `slide` keeps its content clear of the arrows and dots, which the carousel
 * lays over its lower edge. `vs` is taken out of the flow and raised by 14 towards the row above,
 * so the values stay vertically centred.
 */
const styles = StyleSheet.create({
  carousel: { marginTop: space.large },
  slide: { paddingBottom: 88 },
  item: { flexDirection: 'row' },
  figure: { borderBottomWidth: 1, borderColor: RULE_COLOR },
  values: { flex: 1, justifyContent: 'center', paddingHorizontal: space.small },
  vs: { position: 'absolute', top: -14, left: 0, right: 0 },
  subtitle: { fontFamily: font.BOLD, color: colors.velor.bodyText },
});
