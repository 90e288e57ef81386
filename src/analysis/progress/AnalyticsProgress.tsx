import { mdiRestore } from '@mdi/js';
import { type ReactNode, useRef } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { FadeInAnimation } from '@/components/layout/FadeInAnimation';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { MarnfeldIconBtn } from '@/components/marnfeld/MarnfeldIconBtn';
import { TovanikActivityIndicator } from '@/components/screen-states/TovanikActivityIndicator';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { progressViewOffset } from '../list/usePullToRefresh';
import { HorseProgressLayout } from './horse/HorseProgressLayout';
import { progressLook } from './progressLook';
import { RiderProgressLayout } from './rider/RiderProgressLayout';
import { useProgressData } from './useProgressData';
import { useProgressScroll } from './useProgressScroll';

type Params = ScreenProps<'AnalyticsProgress'>['route']['params'];

/** A link may hand the open route somebody else's progress. */
export default function AnalyticsProgress({ route: { params } }: ScreenProps<'AnalyticsProgress'>) {
  return (
    <View style={styles.screen}>
      <Progress key={`${params.trackingMode} ${params.studentId} ${params.horseId}`} params={params} />
    </View>
  );
}

const Progress = ({ params }: { params: Params }) => {
  const { data, hasError, isLoading, refreshing, loadData, refreshData } = useProgressData(params);
  const refreshControl = (
    <PullToRefresh refreshing={refreshing} onRefresh={refreshData} progressViewOffset={progressViewOffset} />
  );
  const page = (content: ReactNode) => <ProgressPage refreshControl={refreshControl}>{content}</ProgressPage>;

  if (hasError) return page(<LoadFailure onRetry={loadData} />);
  if (isLoading) return page(<TovanikActivityIndicator style={styles.centered} />);
  if (data?.horse) {
    return (
      <FadeInAnimation style={styles.fill}>
        <HorseProgressLayout data={data.horse} horseInfo={params.horseInfo} refreshControl={refreshControl} />
      </FadeInAnimation>
    );
  }
  return page(
    data?.rider && (
      <FadeInAnimation>
        <RiderProgressLayout data={data.rider} studentId={params.studentId} />
      </FadeInAnimation>
    ),
  );
};

const ProgressPage = (props: Pick<ScrollViewProps, 'refreshControl' | 'children'>) => {
  const page = useRef<ScrollView>(null);
  const scrolling = useProgressScroll(() => page.current?.scrollTo({ x: 0, y: 0, animated: true }));
  return <Animated.ScrollView ref={page} contentContainerStyle={styles.content} {...scrolling} {...props} />;
};

const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={[styles.centered, styles.failure]}>
    <Text style={progressLook.message}>{t('General.UNEXPECTED_ERROR')}</Text>
    <MarnfeldIconBtn faIcon={mdiRestore} text={t('General.TRY_AGAIN')} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingTop: space.medium, paddingBottom: space.xxLarge },
  centered: { margin: 'auto' },
  failure: { alignItems: 'center', gap: space.large, padding: space.xLarge },
});
