/*
 * Builds the progress page of one horse as a single list. Metric, pace and rein pick the sections
 * from the performances, and rowsOf flattens these into rows; the first section's figure sits in
 * the header card, later ones in cards between the rows. A change of any choice runs
 * createSections again. Without a section the header card holds a prompt for a new analysis, and
 * the list has no rows.
 */
import { useMemo, useRef, useState } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import { shadow, space, text } from '@/components/design';
import { HorseAvatarImage } from '@/components/images/HorseAvatarImage';
import { RecyclingList, type RecyclingListHandle } from '@/components/lists/RecyclingList';
import { AnalysisSwitch } from '@/components/marnfeld/AnalysisSwitch';
import { type HorseProgress, type HorseProgressEntry, Pace, TrackingMode } from '@/core/api/records/analyses';
import { Rein } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { HorseMetricId } from '../../horse-figures/horseMetricTable';
import { useCardWidth } from '../../horse-result/sectionLook';
import { UnassignedHorsePhoto } from '../../list/UnassignedHorsePhoto';
import type { AnalysisRouteParams } from '../../routeParams';
import { NewAnalysisPrompt } from '../NewAnalysisPrompt';
import { PaceSelector } from '../PaceSelector';
import { progressLook } from '../progressLook';
import { useProgressScroll } from '../useProgressScroll';
import { HorseProgressFigure } from './HorseProgressFigure';
import { HorseProgressMetricButton } from './HorseProgressMetricButton';
import { HeadPositionsLegend, HorseRangeRow } from './HorseProgressRanges';
import { getMetricName } from './horseProgressMetrics';
import { createSections, findRichestPaceAndRichestRein, type MetricSection } from './metricSections';
import { useMetricChoice } from './useMetricChoice';

type HorseInfo = AnalysisRouteParams['AnalyticsProgress']['horseInfo'];

type Props = { data: HorseProgress; horseInfo: HorseInfo; refreshControl: ScrollViewProps['refreshControl'] };

/**
 * Either the card of a further section or the range of one analysis. The functions below tell them
 * apart by the key analysis, which a section must therefore not gain; its own key is analyses.
 */
type Row = MetricSection | { metric: HorseMetricId; analysis: HorseProgressEntry };

/** The first section has its figure in the card at the top. */
const rowsOf = (sections: MetricSection[]) =>
  sections.flatMap<Row>((section, index) => [
    ...(index > 0 ? [section] : []),
    ...section.analyses.map((analysis) => ({ metric: section.metric, analysis })),
  ]);

/**
 * An analysis can recur under several metrics, so its id alone would not be unique. A section's
 * metric is enough as long as each metric has one section.
 */
const keyOf = (row: Row) => ('analysis' in row ? `${row.metric} ${row.analysis.id}` : row.metric);
/**
 * Tells the list which rows share a layout, since a range row and a section card have nothing in
 * common to reuse.
 */
const typeOf = (row: Row) => ('analysis' in row ? 'range' : 'section');
/**
 * Kept outside the component, like keyOf and typeOf, so the list gets the same functions on each
 * render.
 */
const renderRow = ({ item }: { item: Row }) =>
  'analysis' in item ? <HorseRangeRow {...item} /> : <FurtherSection {...item} />;

const reins = [
  { value: Rein.LEFT, label: t('Marnfeld.RESULT.SIDE.LEFT') },
  { value: Rein.RIGHT, label: t('Marnfeld.RESULT.SIDE.RIGHT') },
];

/**
 * Made once for the module: wrapping the list during a render would yield a new component type,
 * and React would mount the whole list afresh.
 */
const AnimatedList = Animated.createAnimatedComponent(RecyclingList<Row>);

/** One list, for all metrics of some years of analyses are thousands of rows. */
export const HorseProgressLayout = ({ data: { performances }, horseInfo, refreshControl }: Props) => {
  const { metric, handleMetricButtonPressed } = useMetricChoice();
  // Worked out from the data of the first render only. Refreshed performances feed the sections
  // below but leave the chosen pace and rein as they are.
  const [{ richestPace, richestRein }] = useState(() => findRichestPaceAndRichestRein(performances));
  // Walk and the left rein are the fallbacks when the search finds no richest pace or rein.
  const [pace, setPace] = useState(richestPace ?? Pace.WALK);
  const [rein, setRein] = useState(richestRein ?? Rein.LEFT);
  // Keeps the sections and their arrays the same between renders with equal choices. The memoized
  // figures and rows rely on that, and so does the selection in the head graph.
  const sections = useMemo(
    () => createSections(performances, { metric, pace, rein }),
    [performances, metric, pace, rein],
  );
  const rows = useMemo(() => rowsOf(sections), [sections]);
  // Undefined when there are no sections, which the header answers with the placeholder.
  const [first] = sections;

  const width = useCardWidth();
  const list = useRef<RecyclingListHandle<Row>>(null);
  // The ref is read when the callback runs, not when it is made, so it may be passed on before the
  // list is mounted.
  const scrolling = useProgressScroll(() => list.current?.scrollToOffset({ offset: 0, animated: true }));

  return (
    <AnimatedList
      ref={list}
      data={rows}
      keyExtractor={keyOf}
      getItemType={typeOf}
      renderItem={renderRow}
      refreshControl={refreshControl}
      contentContainerStyle={styles.content}
      {...scrolling}
      ListHeaderComponent={
        <View style={styles.aboveRows}>
          <View style={styles.horseRow}>
            <HorseName horseInfo={horseInfo} />
            <HorseProgressMetricButton value={metric} onPress={handleMetricButtonPressed} style={styles.pill} />
          </View>
          <PaceSelector pace={pace} onPaceChange={setPace} trackingMode={TrackingMode.HORSE} />
          <View style={progressLook.firstCard}>
            <AnalysisSwitch options={reins} value={rein} onPress={setRein} style={progressLook.sideSwitch} />
            {first ? (
              <HorseProgressFigure {...first} width={width} />
            ) : (
              <View style={styles.placeholder}>
                <NewAnalysisPrompt trackingMode={TrackingMode.HORSE} />
              </View>
            )}
          </View>
          {first?.metric === 'HEAD' && <HeadPositionsLegend />}
        </View>
      }
    />
  );
};

/**
 * A fragment, so that picture and name are direct children of horseRow and take its gap. The name
 * fills the free width and is cut to one line, which keeps the metric button at the right edge.
 */
const HorseName = ({ horseInfo }: { horseInfo: HorseInfo }) => (
  <>
    {horseInfo ? <HorseAvatarImage size={41} photo={horseInfo.photoAltSizes} /> : <UnassignedHorsePhoto size={41} />}
    <Text numberOfLines={1} style={[text.subtitle, styles.name]}>
      {horseInfo ? horseInfo.name : t('Marnfeld.LIST.MY_PROGRESS.UNASSIGNED_HORSE')}
    </Text>
  </>
);

/**
 * A card among the rows for the second and later sections. Unlike the header card it names its
 * metric, as the button above shows the chosen one alone.
 */
const FurtherSection = ({ metric, analyses }: MetricSection) => (
  <View style={[progressLook.card, styles.furtherCard]}>
    <Text accessibilityRole="header" style={progressLook.heading}>
      {getMetricName(metric)}
    </Text>
    <HorseProgressFigure metric={metric} analyses={analyses} width={useCardWidth()} />
  </View>
);

/**
 * The placeholder's height keeps the card from collapsing around the prompt when a pace or rein
 * has no analyses.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: space.xxLarge },
  aboveRows: { marginBottom: space.large },
  horseRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.large,
    paddingVertical: space.medium,
  },
  name: { flex: 1 },
  pill: { ...shadow.card, backgroundColor: colors.white },
  placeholder: { minHeight: 300 },
  furtherCard: { marginTop: 56, marginBottom: space.large, paddingTop: space.large },
});
