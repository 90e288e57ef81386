import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { addDays, type DayKey, getToday, isSameMonth, startOfWeek } from '@/core/format';
import { colors, font } from '@/core/theme';
import { KeyGrid, tabStop } from '@/platform/key-grid';
import { dayNumber, spokenDay, WEEK_COLUMNS, weekdayName } from './calendarNames';
import { DayDots, type DayMarking, type DayMarkings } from './DayDots';

type Props = {
  /** A day of the week to show; the days of other months than its own are drawn paler. */
  date: DayKey;
  markedDates: DayMarkings;
  /** Also hears of days before `minDate`. */
  onDayPress?: (day: DayKey) => void;
  minDate?: DayKey | null;
};

export const FastWeekCalendar = memo(function FastWeekCalendar({ date, markedDates, onDayPress, minDate }: Props) {
  const monday = startOfWeek(date);
  const today = getToday();
  const colorOf = (day: DayKey) => {
    if (markedDates[day]?.selected) return colors.richBlack;
    if (day === today) return colors.tovanikGreen;
    if (!isSameMonth(day, date)) return colors.calendarDisabled;
    return minDate && day < minDate ? colors.empty : colors.richBlack;
  };
  return (
    <KeyGrid columns={7}>
      <View style={styles.row}>
        {WEEK_COLUMNS.map((column) => {
          const day = addDays(monday, column);
          return (
            <WeekDay
              key={column}
              day={day}
              color={colorOf(day)}
              marking={markedDates[day]}
              isTabStop={day === date}
              onPress={onDayPress}
            />
          );
        })}
      </View>
    </KeyGrid>
  );
});

type WeekDayProps = {
  day: DayKey;
  color: string;
  marking?: DayMarking;
  isTabStop: boolean;
  onPress: Props['onDayPress'];
};

const WeekDay = ({ day, color, marking = {}, isTabStop, onPress }: WeekDayProps) => {
  const content = (
    <>
      {marking.selected && <View style={styles.disc} />}
      <Text style={[styles.number, { color }]}>{dayNumber(day)}</Text>
      <DayDots dots={marking.dots} style={marking.selected ? styles.dotsBelowDisc : styles.dots} />
    </>
  );
  if (!onPress) return <View style={styles.cell}>{content}</View>;
  return (
    <Touchable
      {...tabStop(isTabStop)}
      accessibilityLabel={spokenDay(day)}
      aria-selected={marking.selected}
      hitSlop={REACH}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      {content}
    </Touchable>
  );
};

export const FastWeekCalendarDaysTitle = memo(function FastWeekCalendarDaysTitle({
  style,
}: {
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.row, style]} aria-hidden importantForAccessibility="no-hide-descendants">
      {WEEK_COLUMNS.map((column) => (
        <View key={column} style={styles.nameCell}>
          <Text numberOfLines={1} style={styles.name}>
            {weekdayName(column)}
          </Text>
        </View>
      ))}
    </View>
  );
});

const CELL_WIDTH = 32;
const CELL_HEIGHT = 50;
const REACH = { left: 8, right: 8 };
/** Where a row of dots starts whose middle is the cell's. */
const DOTS_CENTRED = CELL_HEIGHT / 2 - 5;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: { width: CELL_WIDTH, height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  disc: { position: 'absolute', width: 32, height: 32, borderRadius: 16, backgroundColor: colors.tovanikGreen },
  number: { fontFamily: font.REGULAR, fontSize: font.small },
  dots: { top: DOTS_CENTRED + 13 },
  dotsBelowDisc: { top: DOTS_CENTRED + 23 },
  nameCell: { width: CELL_WIDTH, height: 20, justifyContent: 'center' },
  name: {
    width: CELL_WIDTH + 24,
    minWidth: CELL_WIDTH + 24,
    marginLeft: -12,
    fontFamily: font.BOLD,
    fontSize: font.small,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
