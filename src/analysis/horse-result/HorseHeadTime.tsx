/*
 * Shows how the counted frames divide between the head positions, one column each with a figure, a
 * label and a percentage. `headPositions` supplies the columns, and its `share` names the field to
 * read from the result of `getPercentages`. With 30 frames behind, 60 good and 10 in front, the
 * shares are 0.3, 0.6 and 0.1.
 */
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';
import { HorseHeadFigure } from '../HorseHeadFigure';
import { formatPercent } from '../horse-figures/angleTexts';
import { headPositions } from '../horse-figures/horseMetricTable';
import { getPercentages, reinMetricsOf } from '../horse-figures/reinMetrics';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { look, type MetricSectionProps, useCardWidth } from './sectionLook';

type Props = Pick<MetricSectionProps, 'metrics' | 'compareMetrics' | 'style'>;

export const HorseHeadTime = ({ metrics, compareMetrics, style }: Props) => {
  const width = useCardWidth() / headPositions.length;
  const shares = getPercentages(reinMetricsOf(metrics));
  // Without compared metrics this stays empty and the "vs" rows are left out. Metrics without
  // counted frames still give an object, with NaN shares, so their rows remain and `formatPercent`
  // receives NaN.
  const comparedShares = compareMetrics && getPercentages(reinMetricsOf(compareMetrics));
  return (
    <View style={style}>
      <HorseAnalysisSectionHeader
        title={t('Marnfeld.RESULT.HORSE.HEAD.TIME.TITLE')}
        message={t('Marnfeld.RESULT.HORSE.HEAD.TIME.SUBTITLE')}
      />
      <View style={styles.row}>
        {headPositions.map(({ share, headAngle, label }) => (
          <View key={share} accessible style={styles.column}>
            <HorseHeadFigure headAngle={headAngle} width={width} height={width / HorseHeadFigure.ASPECT_RATIO} />
            <Text style={[look.label, styles.label]}>{t(label)}</Text>
            <Text style={[look.value, styles.value]}>{formatPercent(shares[share])}</Text>
            {comparedShares && (
              <>
                <Text style={look.label}>vs</Text>
                <Text style={[look.value, styles.value]}>{formatPercent(comparedShares[share])}</Text>
              </>
            )}
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * `value` must follow `look.value` in the style arrays, or its font size would not win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: space.large, marginTop: space.medium },
  column: { flex: 1 },
  label: { marginTop: space.small },
  value: { fontSize: font.semiXXLarge },
});
