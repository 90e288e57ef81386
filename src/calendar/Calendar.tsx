import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityDialogs } from '@/activity/ActivityDialogs';
import { Btn } from '@/components/buttons/Btn';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { DayView, type DayViewHandle } from './day/DayView';
import { ActivityCalendar } from './overview/ActivityCalendar';
import { CalendarAgenda } from './overview/CalendarAgenda';
import { CalendarError } from './overview/CalendarError';
import { useCalendarDays } from './overview/useCalendarDays';
import { WeekMonthSelector } from './overview/WeekMonthSelector';

type Props = { isRider?: boolean; navigation: Pick<ScreenProps<'Calendar'>['navigation'], 'navigate'> };

/** A trainer's own calendar, or the free slots of the trainer whom a rider is booking. */
export default function Calendar({ isRider = false, navigation }: Props) {
  const { selectedDate, minDate, select, error, retry } = useCalendarDays(isRider);
  const { bottom } = useSafeAreaInsets();
  const list = useRef<DayViewHandle>(null);
  const [isWeek, setIsWeek] = useState(false);

  const switchView = (toWeek: boolean) => {
    setIsWeek(toWeek);
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true });
  };

  return (
    <View style={[styles.screen, isRider && styles.belowSteps]}>
      <WeekMonthSelector isWeek={isWeek} onChange={switchView} />
      <DayView listRef={list} bottomInset={isRider ? bottom : 0}>
        <View style={styles.overview}>
          {error !== null && <CalendarError message={error} onTryAgain={retry} />}
          <ActivityCalendar isWeek={isWeek} selectedDate={selectedDate} minDate={minDate} onSelect={select} />
          <CalendarAgenda isRider={isRider} />
        </View>
      </DayView>
      {!isRider && <ActivityDialogs />}
      {!isRider && (
        <View style={[styles.footer, { paddingBottom: bottom + space.medium }]}>
          <Btn
            text={t('Book.CREATE_BOOKING_PROPOSAL')}
            onPress={() => navigation.navigate('BookReversed', { date: selectedDate })}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  belowSteps: { paddingTop: space.medium },
  overview: { backgroundColor: colors.white },
  footer: {
    paddingTop: space.medium,
    paddingHorizontal: space.large,
    borderTopWidth: 1,
    borderTopColor: colors.lightPaleGray,
  },
});
