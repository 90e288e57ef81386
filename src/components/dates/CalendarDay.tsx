import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius } from '@/components/design';
import type { DayKey } from '@/core/format';
import { colors, font } from '@/core/theme';
import { tabStop } from '@/platform/key-grid';
import { dayNumber, spokenDay } from './calendarNames';
import { COMMON_PERIOD_DAY_COLOR, type DayMark } from './dayMarks';

type Props = {
  day: DayKey;
  mark?: DayMark;
  isToday: boolean;
  isTabStop: boolean;
  isOutside: boolean;
  isUnavailable: boolean;
  onPress: (day: DayKey) => void;
};

export const CalendarDay = memo(function CalendarDay({
  day,
  mark,
  isToday,
  isTabStop,
  isOutside,
  isUnavailable,
  onPress,
}: Props) {
  return (
    <Touchable
      {...tabStop(isTabStop)}
      accessibilityRole="radio"
      aria-checked={mark !== undefined && isChosen(mark)}
      accessibilityLabel={spokenDay(day)}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      <Backdrop day={day} mark={mark} isToday={isToday} />
      <Text
        style={[
          styles.number,
          isOutside && styles.outside,
          isToday && styles.today,
          isUnavailable && styles.unavailable,
          mark && styles.marked,
          mark && 'textColor' in mark && { color: mark.textColor },
        ]}
      >
        {dayNumber(day)}
      </Text>
    </Touchable>
  );
});

/** A period runs up to the chosen day. */
const isChosen = (mark: DayMark) => 'selectedColor' in mark || mark.endingDay === true;

const Backdrop = ({ day, mark, isToday }: Pick<Props, 'day' | 'mark' | 'isToday'>) => {
  if (!mark) return isToday ? <View style={[styles.disc, styles.todayRing]} /> : null;
  if ('selectedColor' in mark) return <View style={[styles.disc, { backgroundColor: mark.selectedColor }]} />;
  const weekday = dayjs(day).day();
  return (
    <>
      <View
        style={[
          styles.band,
          weekday === 1 && styles.weekStart,
          weekday === 0 && styles.weekEnd,
          mark.startingDay && styles.periodStart,
          mark.endingDay && styles.periodEnd,
        ]}
      />
      {mark.color !== COMMON_PERIOD_DAY_COLOR && <View style={[styles.disc, { backgroundColor: mark.color }]} />}
    </>
  );
};

const DISC = 36;

const styles = StyleSheet.create({
  cell: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: font.REGULAR, fontSize: font.normal, color: colors.richBlack },
  outside: { color: colors.steelGray },
  today: { fontFamily: font.BOLD, color: colors.deepGreen },
  unavailable: { color: colors.paleGray },
  marked: { fontFamily: font.BOLD, color: colors.richBlack },
  disc: { position: 'absolute', width: DISC, height: DISC, borderRadius: DISC / 2 },
  todayRing: { borderWidth: 1.5, borderColor: colors.softGreen },
  // Reaches into the next cell, or a hairline would show between them.
  band: { position: 'absolute', top: 3, bottom: 3, left: 0, right: -0.5, backgroundColor: COMMON_PERIOD_DAY_COLOR },
  weekStart: { left: 2, borderTopLeftRadius: radius.small, borderBottomLeftRadius: radius.small },
  weekEnd: { right: 2, borderTopRightRadius: radius.small, borderBottomRightRadius: radius.small },
  periodStart: { left: 2, borderTopLeftRadius: DISC / 2, borderBottomLeftRadius: DISC / 2 },
  periodEnd: { right: 2, borderTopRightRadius: DISC / 2, borderBottomRightRadius: DISC / 2 },
});
