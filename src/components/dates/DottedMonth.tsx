import { memo, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { addMonths, type DayKey, getToday, isSameMonth, startOfMonth } from '@/core/format';
import { tabStop } from '@/platform/key-grid';
import { CalendarSpinner } from './CalendarSpinner';
import { dayNumber, monthTitle, shortMonthName, spokenDay } from './calendarNames';
import { type CalendarTheme, calendarTheme } from './calendarTheme';
import { DayDots, type DayMarking, type DayMarkings } from './DayDots';
import { clampDay } from './dayLimits';
import { MonthGrid } from './MonthGrid';
import { PagingArrow } from './PagingArrow';

type Props = {
  visibleDate: DayKey;
  onVisibleDateChange(date: DayKey): void;
  onDayPress(date: DayKey): void;
  markedDates: DayMarkings;
  theme?: Partial<CalendarTheme>;
  minDate?: DayKey | null;
  isLoading: boolean;
};

/** The month of the owner's date, with dots under its days. */
export const DottedMonth = ({
  visibleDate,
  onVisibleDateChange,
  onDayPress,
  markedDates,
  theme: ownTheme,
  minDate,
  isLoading,
}: Props) => {
  const theme = useMemo(() => ({ ...calendarTheme, ...ownTheme }), [ownTheme]);
  const today = getToday();
  const turn = (months: 1 | -1) => onVisibleDateChange(clampDay(addMonths(visibleDate, months), { minDate }));
  const colorOf = (day: DayKey) => {
    if (markedDates[day]?.selected) return theme.selectedDayColor;
    if (day === today) return theme.todayColor;
    return !isSameMonth(day, visibleDate) || (minDate && day < minDate) ? theme.disabledDayColor : undefined;
  };
  return (
    <View style={[styles.month, { backgroundColor: theme.background }]}>
      <View style={styles.header}>
        <MonthArrow direction="left" currentDate={visibleDate} onPress={turn} />
        <View>
          <Text accessibilityRole="header" aria-live="polite" style={theme.monthTitle}>
            {monthTitle(visibleDate)}
          </Text>
          {isLoading && <CalendarSpinner />}
        </View>
        <MonthArrow direction="right" currentDate={visibleDate} onPress={turn} />
      </View>
      <View style={styles.grid}>
        <MonthGrid
          month={startOfMonth(visibleDate)}
          role="group"
          weekdayStyle={theme.weekday}
          onSwipe={turn}
          renderDay={(day) => (
            <DottedDay
              day={day}
              color={colorOf(day)}
              marking={markedDates[day]}
              theme={theme}
              isTabStop={day === visibleDate}
              onPress={onDayPress}
            />
          )}
        />
      </View>
    </View>
  );
};

type MonthArrowProps = { direction: 'left' | 'right'; currentDate: DayKey; onPress(months: 1 | -1): void };

const MonthArrow = ({ direction, currentDate, onPress }: MonthArrowProps) => {
  const months = direction === 'left' ? -1 : 1;
  const target = addMonths(currentDate, months);
  return (
    <PagingArrow
      direction={direction}
      label={shortMonthName(target)}
      accessibilityLabel={monthTitle(target)}
      onPress={() => onPress(months)}
    />
  );
};

type DayProps = {
  day: DayKey;
  color?: string;
  marking?: DayMarking;
  theme: CalendarTheme;
  isTabStop: boolean;
  onPress(day: DayKey): void;
};

const DottedDay = memo(function DottedDay({ day, color, marking = {}, theme, isTabStop, onPress }: DayProps) {
  const { dots, selected } = marking;
  return (
    <Touchable
      {...tabStop(isTabStop)}
      accessibilityLabel={spokenDay(day)}
      aria-selected={selected}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      {selected && <View style={[styles.disc, { backgroundColor: theme.selectedDayBackground }]} />}
      <Text style={[styles.number, theme.day, color !== undefined && { color }]}>{dayNumber(day)}</Text>
      <DayDots dots={dots} defaultColor={theme.dotColor} selected={selected} style={styles.dots} />
    </Touchable>
  );
});

const DISC = 27;

const styles = StyleSheet.create({
  month: { paddingTop: space.medium, paddingBottom: 14, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { paddingHorizontal: space.medium },
  cell: { flex: 1, height: 44, alignItems: 'center' },
  disc: { position: 'absolute', width: DISC, height: DISC, borderRadius: DISC / 2 },
  number: { marginTop: 4, lineHeight: DISC - 8 },
  dots: { top: 21 },
});
