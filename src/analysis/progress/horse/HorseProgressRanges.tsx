/*
 * Draws the rows below the figures, one per analysis, and the legend of head positions. A row
 * looks up its metric in horseMetricTable, reads the analysis through that entry and passes the
 * result to MinMaxRangeBar; a press opens the result of the analysis.
 */
import { mdiCalendarBlankOutline, mdiChevronRight } from '@mdi/js';
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { HorseProgressEntry } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { dottedDate } from '../../dottedDate';
import { HorseHeadFigure } from '../../HorseHeadFigure';
import { type HorseMetricId, headPositions, horseMetricTable } from '../../horse-figures/horseMetricTable';
import { reinMetricsOf } from '../../horse-figures/reinMetrics';
import { progressLook } from '../progressLook';
import { MinMaxRangeBar } from './MinMaxRangeBar';

/**
 * Space at both sides of the rows and the legend. The bar's width is computed from it, so the
 * padding of row has to use the same number: a window 390 wide leaves 338.
 */
const INSET = 26;

export const HorseRangeRow = memo(({ metric, analysis }: { metric: HorseMetricId; analysis: HorseProgressEntry }) => {
  const width = useWindowDimensions().width - 2 * INSET;
  const { kind, scale, goodRange, read, format } = horseMetricTable[metric];
  const reading = read(reinMetricsOf(analysis.metrics));
  // An analysis without a reading for this metric takes up no row. The return has to stay below
  // the hook, which must run on each render.
  if (!reading) return null;

  const value = format(reading.value);
  // An average gets a marker on the bar and a text naming it as such. For other kinds the marker
  // is left out and the text gives the range, though the bubble still points at the middle.
  const isAverage = kind === 'average';
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() => NavigationShortcuts.marnfeld.analysisResult(analysis.id)}
      style={styles.row}
    >
      <View style={styles.header}>
        <Icon path={mdiCalendarBlankOutline} size={14} />
        <Text style={[progressLook.strong, styles.date]}>{dottedDate(analysis.date)}</Text>
        <Text style={text.caption}>{t('General.SHOW_MORE')}</Text>
        <Icon path={mdiChevronRight} size={16} color={colors.velor.bodyText} />
      </View>
      <MinMaxRangeBar
        avgAngle={reading.middle}
        minAngle={reading.min}
        maxAngle={reading.max}
        range={scale}
        goodRange={goodRange}
        width={width}
        showMarker={isAverage}
        bubbleText={
          isAverage
            ? t('Marnfeld.PROGRESS.HORSE.AVG_ANGLE', { value })
            : `${t('Marnfeld.RESULT.HORSE.RANGE')}: ${value}`
        }
      />
    </Touchable>
  );
});

/**
 * Matched to headPositions by index: the first figure lines up with the left edge, the second
 * stands in the middle, the third ends at the right edge. A further position would need its own
 * entry here.
 */
const ALIGNMENTS = ['flex-start', 'center', 'flex-end'] as const;

/**
 * Takes no props, so memo keeps it from rendering again with the page.
 */
export const HeadPositionsLegend = memo(() => (
  <View style={styles.legend}>
    {headPositions.map(({ label, headAngle }, index) => (
      <View key={label} style={[styles.position, { alignItems: ALIGNMENTS[index] }]}>
        <HorseHeadFigure headAngle={headAngle} width={54} height={54} />
        <Text style={progressLook.strong}>{t(label)}</Text>
      </View>
    ))}
  </View>
));

const styles = StyleSheet.create({
  // Cuts the wide boxes of labels near the edges, which would let a browser scroll sideways.
  row: { paddingHorizontal: INSET, paddingBottom: space.medium, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1, marginLeft: 5 },
  legend: { flexDirection: 'row', marginTop: space.large, marginHorizontal: INSET },
  position: { flex: 1, gap: space.xSmall },
});
