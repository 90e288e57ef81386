/*
 * Draws the opened part of a row: the rider figure beside the date, pace, video source and
 * deviations, with a link to the full result below. The figure and facts come from the list item
 * itself, so they can be drawn before the deviations have loaded. Only the deviations arrive
 * separately, and they may be missing.
 */
import { mdiCalendarBlankOutline, mdiChevronRight } from '@mdi/js';
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { AnalysisListItem, Deviation, TrackingMode } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { dottedDate } from '../../../dottedDate';
import { RiderFigure } from '../../../RiderFigure';
import { getBodyPartText } from '../../../rider-result/summary/bodyPartText';
import { PerformanceIcon } from '../../../rider-result/summary/PerformanceIcon';
import { findMostCompleteOrientation, getVideoSourceText } from '../../../riderMetrics';
import { getPaceName } from '../../../vocabulary';
import { progressLook } from '../../progressLook';

/**
 * Picks the rider variant out of the union of list items by its tracking mode, which gives metrics
 * the type that the figure and the orientation search need.
 */
export type RiderListItem = Extract<AnalysisListItem, { trackingMode: typeof TrackingMode.RIDER }>;

/** Without deviations nothing is said about them. */
type Props = { analysis: RiderListItem; deviations: Deviation[] | null };

/**
 * Both props are plain data from the row, so the content is drawn again when the deviations arrive
 * and replace the first list.
 */
export const LatestAnalysesItemContent = memo(({ analysis, deviations }: Props) => {
  // On a small phone the longest words need some of its room.
  const figureWidth = useWindowDimensions().width < 360 ? 64 : 100;
  // The height follows from the width through the figure's own aspect ratio, so the two widths of
  // 64 and 100 keep its proportions. The figure faces the side chosen by
  // findMostCompleteOrientation for this analysis. An empty list of deviations still gets its line
  // with a count of 0, because an empty array is truthy; null leaves out both the count and the
  // rows. The metric name is the key of a row, so it may occur only once per analysis.
  return (
    <View style={styles.card}>
      <View style={styles.summary}>
        <RiderFigure
          facing={findMostCompleteOrientation(analysis.metrics)}
          metrics={analysis.metrics}
          width={figureWidth}
          height={figureWidth / RiderFigure.ASPECT_RATIO}
        />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Icon path={mdiCalendarBlankOutline} size={16} />
            <Text style={progressLook.strong}>{`${dottedDate(analysis.date)} ${getPaceName(analysis.pace)}`}</Text>
          </View>
          <Text style={text.caption}>{`(${getVideoSourceText(analysis.videoSource)})`}</Text>
          {deviations && (
            <Text style={[progressLook.strong, styles.count]}>
              {t('Marnfeld.PROGRESS.PREVIOUS_ANALYSES.IMPROVEMENT_AREAS', { count: deviations.length })}
            </Text>
          )}
          {deviations?.map(({ metricName, performance }) => (
            <View key={metricName} style={styles.line}>
              <PerformanceIcon performance={performance} size={16} />
              <Text style={[text.label, styles.fill]}>{getBodyPartText(metricName)}</Text>
            </View>
          ))}
        </View>
      </View>
      <Touchable onPress={() => NavigationShortcuts.marnfeld.analysisResult(analysis.id)} style={styles.link}>
        <Text style={[progressLook.strong, styles.fill]}>{t('Marnfeld.LIST.PAID_ANALYSIS.VIEW_DETAILS')}</Text>
        <Icon path={mdiChevronRight} size={20} />
      </Touchable>
    </View>
  );
});

/**
 * The facts take the width that the figure leaves, so long names wrap beside it. The link is at
 * least TOUCH_SIZE high, however small its text is.
 */
const styles = StyleSheet.create({
  card: { marginBottom: space.large, paddingHorizontal: space.medium, borderRadius: 10, backgroundColor: colors.white },
  summary: { flexDirection: 'row', gap: space.medium, paddingVertical: space.medium },
  facts: { flex: 1, gap: space.xSmall },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { marginTop: space.xSmall },
  fill: { flex: 1 },
  link: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: colors.lightPaleGray,
  },
});
