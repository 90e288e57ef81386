/*
 * Lists the rider's earlier paid analyses, each as a row that folds out, with a button for more.
 * The data comes from the paged list kept by the list screen, so loading more here extends that
 * same list. Filtering happens after paging, which means that a loaded page can add fewer rows
 * than it has entries.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { AnimatedSpinnerIcon } from '@/components/marnfeld/AnimatedSpinnerIcon';
import { AnalysisStatus, TrackingMode } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { usePagedAnalysesFromProgressScreen } from '../../../list/usePagedAnalyses';
import { ChartHeading } from '../../../rider-result/ChartHeading';
import { progressLook } from '../../progressLook';
import { LatestAnalysesItem } from './LatestAnalysesItem';

const SHOWN_AT_FIRST = 5;

/** Loads no list: it shows the one that the list screen behind it holds. */
export const LatestAnalyses = memo(({ studentId }: { studentId?: string | null }) => {
  // Without a list to share, list is empty and the card is left out.
  const list = usePagedAnalysesFromProgressScreen(studentId);
  const [showsAll, setShowsAll] = useState(false);
  // The first filter also narrows the type to rider analyses, which the row component requires.
  // The second keeps only those that are paid.
  const analyses = list?.data
    ?.filter((analysis) => analysis.trackingMode === TrackingMode.RIDER)
    .filter(({ status }) => status === AnalysisStatus.PAID);
  // This also covers a list that has not got its data yet, and one with no paid rider analyses.
  if (!list || !analyses?.length) return null;

  // The first press lifts the limit of five as well as asking for the next page. With 12 rows
  // loaded, the 7 hidden ones appear at once, without waiting for the answer. Later presses only
  // load.
  const showMore = () => {
    list.loadMore();
    setShowsAll(true);
  };

  return (
    <View style={[progressLook.card, styles.card]}>
      <ChartHeading title={t('Marnfeld.PROGRESS.PREVIOUS_ANALYSES.TITLE')} />
      <Text style={[progressLook.message, styles.message]}>{t('Marnfeld.PROGRESS.PREVIOUS_ANALYSES.MESSAGE')}</Text>
      {(showsAll ? analyses : analyses.slice(0, SHOWN_AT_FIRST)).map((analysis) => (
        <LatestAnalysesItem key={analysis.id} analysis={analysis} />
      ))}
      {list.hasMore ? (
        <Touchable onPress={showMore} style={styles.lastLine}>
          <Text style={progressLook.strong}>{t('Marnfeld.PROGRESS.PREVIOUS_ANALYSES.SHOW_MORE')}</Text>
          {list.isLoadingMore && <AnimatedSpinnerIcon size={16} />}
        </Touchable>
      ) : (
        <View style={styles.lastLine} />
      )}
    </View>
  );
});

/**
 * The last line has the same minimum height with and without the button, so the card keeps its
 * lower edge when the list ends.
 */
const styles = StyleSheet.create({
  card: { paddingTop: space.xLarge, paddingHorizontal: space.large },
  message: { marginBottom: space.small },
  lastLine: { minHeight: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.small },
});
