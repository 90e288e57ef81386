import { mdiChevronLeft, mdiChevronRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { text } from '@/components/design';
import { addMonths, type DayKey, getToday, isSameMonth } from '@/core/format';
import { colors } from '@/core/theme';
import { CalendarDay } from './CalendarDay';
import { monthTitle } from './calendarNames';
import { clampDay } from './dayLimits';
import type { DayMarks } from './dayMarks';
import { MonthGrid } from './MonthGrid';
import { useMonthPage } from './useMonthPage';

type MonthCalendarProps = {
  /** A day of the month to show, today or the nearest day within the limits when absent; another one turns the page. */
  current?: DayKey;
  /** Days outside the limits are drawn as unavailable. They still take presses: what such a press means is the owner's choice. */
  minDate?: DayKey;
  maxDate?: DayKey;
  markedDates?: DayMarks;
  onDayPress(day: DayKey): void;
};

const NO_MARKS: DayMarks = {};

/** One month in weeks from Monday. */
export const MonthCalendar = ({
  current,
  minDate,
  maxDate,
  markedDates = NO_MARKS,
  onDayPress,
}: MonthCalendarProps) => {
  const today = getToday();
  const limits = { minDate, maxDate };
  const opened = current ?? clampDay(today, limits);
  const { month, turn, canTurnBack, canTurnForward } = useMonthPage(opened, limits);
  const tabStopDay = isSameMonth(opened, month) ? opened : month;
  return (
    <View>
      <View style={styles.header}>
        <Arrow path={mdiChevronLeft} month={month} by={-1} disabled={!canTurnBack} onPress={turn} />
        <Text accessibilityRole="header" aria-live="polite" style={styles.title}>
          {monthTitle(month)}
        </Text>
        <Arrow path={mdiChevronRight} month={month} by={1} disabled={!canTurnForward} onPress={turn} />
      </View>
      <MonthGrid
        month={month}
        role="radiogroup"
        onSwipe={turn}
        renderDay={(day) => (
          <CalendarDay
            day={day}
            isTabStop={day === tabStopDay}
            mark={markedDates[day]}
            isToday={day === today}
            isOutside={!isSameMonth(day, month)}
            isUnavailable={clampDay(day, limits) !== day}
            onPress={onDayPress}
          />
        )}
      />
    </View>
  );
};

type ArrowProps = { path: string; month: DayKey; by: 1 | -1; disabled: boolean; onPress: (by: 1 | -1) => void };

const Arrow = ({ path, month, by, disabled, onPress }: ArrowProps) => (
  <IconButton
    path={path}
    size={28}
    color={colors.deepGreen}
    accessibilityLabel={monthTitle(addMonths(month, by))}
    disabled={disabled}
    onPress={() => onPress(by)}
  />
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...text.subtitle, flex: 1, textAlign: 'center' },
});
