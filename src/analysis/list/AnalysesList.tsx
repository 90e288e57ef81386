import { type ComponentType, type ReactElement, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { TovanikActivityIndicator } from '@/components/screen-states';
import { type AnalysisListItem, AnalysisStatus } from '@/core/api';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { AnalysesLoadingIndicators } from '../uploads/AnalysesLoadingIndicators';
import { CompletedAnalysesSectionHeader } from './CompletedAnalysesSectionHeader';
import { PaidAnalysisCard } from './cards/PaidAnalysisCard';
import { type PlayingAnalysis, usePlayingAnalysis } from './cards/usePlayingAnalysis';
import { NoAnalysesMessage } from './emptyMessages';
import { usePullToRefresh } from './usePullToRefresh';

type Props = {
  listHeaderElement: ReactElement;
  analyses: AnalysisListItem[];
  /** Never fails. */
  onRefresh(): Promise<void>;
  hasMore: boolean;
  loadMore(): void;
  showPaceStatistics?: boolean;
  showUploadingIndicators?: boolean;
  ListEmptyComponent?: ComponentType;
};

export const AnalysesList = ({
  listHeaderElement,
  analyses,
  onRefresh,
  hasMore,
  loadMore,
  showPaceStatistics = false,
  showUploadingIndicators = false,
  ListEmptyComponent = NoAnalysesMessage,
}: Props) => {
  const pull = usePullToRefresh(onRefresh);
  const { playing, viewability } = usePlayingAnalysis();
  const { completed, runningIds } = useMemo(
    () => ({
      completed: analyses.filter(({ status }) => status === AnalysisStatus.PAID),
      runningIds: analyses.filter(({ status }) => status === AnalysisStatus.ANALYZING).map(({ id }) => id),
    }),
    [analyses],
  );
  const renderCard = useCallback(
    ({ item }: { item: AnalysisListItem }) => <CardRow analysis={item} playing={playing} />,
    [playing],
  );

  // In the header, since rows are reused once they leave the screen, and these two must go on listening to the server.
  const header = (
    <>
      {listHeaderElement}
      {showUploadingIndicators && <AnalysesLoadingIndicators analyzedAnalysesIds={runningIds} />}
      {showPaceStatistics && completed.length > 0 && <CompletedAnalysesSectionHeader />}
      {analyses.length === 0 && <ListEmptyComponent />}
    </>
  );

  return (
    <RecyclingList
      data={completed}
      keyExtractor={idOf}
      getItemType={modeOf}
      renderItem={renderCard}
      ListHeaderComponent={header}
      ListFooterComponent={hasMore ? MoreToCome : null}
      refreshControl={<PullToRefresh {...pull} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
      {...viewability}
    />
  );
};

const idOf = ({ id }: AnalysisListItem) => id;
const modeOf = ({ trackingMode }: AnalysisListItem) => trackingMode;

const CardRow = ({ analysis, playing }: { analysis: AnalysisListItem; playing: PlayingAnalysis }) => (
  <View style={styles.cardRow}>
    <PaidAnalysisCard
      data={analysis}
      playBackgroundVideo={useObservablePart(playing, (id) => id === analysis.id)}
      onViewResults={() => NavigationShortcuts.marnfeld.analysisResult(analysis.id)}
    />
  </View>
);

const MoreToCome = () => (
  <View style={styles.footer}>
    <TovanikActivityIndicator />
  </View>
);

const styles = StyleSheet.create({
  cardRow: { paddingHorizontal: space.large, paddingBottom: space.large, backgroundColor: colors.velor.gray },
  footer: { alignItems: 'center', paddingVertical: space.large },
});
