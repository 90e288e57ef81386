import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import type { AnalysisListItem } from '@/core/api';
import { colors } from '@/core/theme';
import type { PagedAnalyses } from './paging/pagedAnalyses';
import { OffscreenProvider } from './tabs/OffscreenProvider';

type Props = {
  list: PagedAnalyses;
  showsAnalyses: boolean;
  renderAnalyses(analyses: AnalysisListItem[]): ReactElement;
  secondPage: ReactElement;
  /** Stands above a failure to load the list. */
  waitingVideos?: ReactElement;
};

/** The two pages of an analyses screen. While its list has failed or not come yet, one screen stands in for both. */
export const AnalysesTabPages = ({ list, showsAnalyses, renderAnalyses, secondPage, waitingVideos }: Props) => {
  if (list.hasError) {
    return (
      <ScrollView contentContainerStyle={styles.failure}>
        {waitingVideos}
        <ErrorScreen onTryAgain={list.loadAnalyses} />
      </ScrollView>
    );
  }
  if (!list.data) return <LoadingScreen size="large" />;
  return (
    <View style={styles.page}>
      <OffscreenProvider style={styles.page}>{showsAnalyses && renderAnalyses(list.data)}</OffscreenProvider>
      <OffscreenProvider style={styles.page}>{!showsAnalyses && secondPage}</OffscreenProvider>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  failure: { flexGrow: 1, backgroundColor: colors.white },
});
