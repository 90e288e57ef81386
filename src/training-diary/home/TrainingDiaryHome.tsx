import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { useFocusBlur } from '@/components/hooks';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { getHorseSavingLoading } from '@/state/training-diary';
import { HorseEventCalendar } from '../HorseEventCalendar';
import { useEventsCalendar } from './calendar/useEventsCalendar';
import { DiaryPage } from './DiaryPage';
import { DiaryTab } from './DiaryTabSelector';
import { reloadHorses, trackHomeEvent, useHorsesList } from './horses/useHorsesList';

export default function TrainingDiaryHome({ navigation }: Pick<ScreenProps<'TrainingDiaryHome'>, 'navigation'>) {
  const { horses, horsesError, selectedHorsesIds, onSelectedHorsesIdsChange } = useHorsesList();
  const isSavingHorse = useAppSelector(getHorseSavingLoading);
  const calendar = useEventsCalendar();
  const [tab, setTab] = useState<DiaryTab>(DiaryTab.CALENDAR);
  const title = t(
    useAppSelector(isTrainer) ? 'TrainingDiary.TRAINING_DIARY_FOR_TRAINER' : 'TrainingDiary.TRAINING_DIARY',
  );

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useFocusBlur(
    () => trackHomeEvent('load'),
    () => trackHomeEvent('quit'),
  );

  const replaceEvents = useEffectEvent(() => {
    if (horses) HorseEventCalendar.loadEventsForMonthForce(calendar.visibleDate);
  });
  useEffect(() => {
    if (selectedHorsesIds) replaceEvents();
  }, [selectedHorsesIds]);

  // The days with ride analyses are entries of the diary.
  useEffect(() => AnalysesListDataSource.addInvalidatedListener(() => HorseEventCalendar.loadEventsRefresh()), []);

  const { onVisibleDateChange } = calendar;
  useEffect(
    () =>
      HorseEventCalendar.addGoToCalendarListener((date) => {
        onVisibleDateChange(date);
        setTab(DiaryTab.CALENDAR);
      }),
    [onVisibleDateChange],
  );

  if (horsesError) return <LoadError />;
  const isFirstHorseComing = isSavingHorse && horses?.length === 0;
  if (!horses || !selectedHorsesIds || isFirstHorseComing)
    return <LoadingScreen size="large" containerStyle={styles.screen} />;
  return (
    <DiaryPage
      horses={horses}
      selectedHorsesIds={selectedHorsesIds}
      onSelectedHorsesIdsChange={onSelectedHorsesIdsChange}
      calendar={calendar}
      tab={tab}
      onTabChange={setTab}
    />
  );
}

const LoadError = () => (
  <View role="alert" style={styles.screen}>
    <Text style={styles.error}>{t('General.SERVER_ERROR')}</Text>
    <Btn text={t('General.TRY_AGAIN')} onPress={reloadHorses} style={styles.retry} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.deepGreen },
  error: { ...text.subtitle, color: colors.white },
  retry: { width: 'auto', minWidth: 160, marginTop: space.large },
});
