import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { space } from '@/components/design';
import { ErrorScreen, LoadBanner, LoadingScreen } from '@/components/screen-states';
import type { HorseEventSummary } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { HorseEventCalendar } from '../../HorseEventCalendar';
import { HorseStatsHeader } from '../HorseStatsHeader';
import { PeriodSelect } from '../PeriodSelect';
import { allPeriods, type Period } from '../periods';
import { ActivityList } from './ActivityList';
import { useHorseActivities } from './useHorseActivities';

export default function HorseActivities({ route }: ScreenProps<'HorseActivities'>) {
  const { horse } = route.params;
  const [period, setPeriod] = useState<Period>('LAST_SIX_MONTHS');
  const { data, loading, loadingMore, error, loadHorseEvents, handleLoadMoreActivities, removeEvent } =
    useHorseActivities(horse.id, period);

  const openEvent = useCallback(
    (event: HorseEventSummary) =>
      HorseEventCalendar.goToEditHorseEventScreen(event, {
        onHorseEventSaved: loadHorseEvents,
        // Only the server knows which rows were of the same series.
        onHorseEventDeleted: ({ subsequentToo }) => (subsequentToo ? loadHorseEvents() : removeEvent(event.id)),
      }),
    [loadHorseEvents, removeEvent],
  );

  return (
    <View style={styles.screen}>
      <HorseStatsHeader title={t('TrainingDiary.HORSE_ACTIVITIES')} subtitle={horse.name}>
        <PeriodSelect periods={allPeriods} value={period} onValueChange={setPeriod} style={styles.period} />
      </HorseStatsHeader>
      {loading && <Loader />}
      {!loading && error && <ErrorScreen onTryAgain={loadHorseEvents} />}
      {!loading && !error && (
        <ActivityList events={data} onSelect={openEvent} onEndReached={handleLoadMoreActivities} />
      )}
      {loadingMore && <LoadBanner />}
    </View>
  );
}

const Loader = () => (
  <View style={{ height: 0.7 * useWindowDimensions().height }}>
    <LoadingScreen size="large" />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  period: { marginTop: space.xSmall, marginBottom: space.large, marginHorizontal: space.large },
});
