import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  type DateInput,
  type DayKey,
  dateToYyyyMmDd,
  formatDayTitle,
  isoWeekNumber,
  upperFirstLetter,
} from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CalendarSpinner } from './CalendarSpinner';

export const weekTitle = (day: DayKey) => `${upperFirstLetter(t('Calendar.WEEK_TITLE'))} ${isoWeekNumber(day)}`;

type Props = { currentDate: DateInput; isLoading?: boolean };

export const WeekViewHeader = memo(function WeekViewHeader({ currentDate, isLoading }: Props) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.line}>
        {weekTitle(dateToYyyyMmDd(currentDate))}
      </Text>
      <Text style={[styles.line, styles.date]}>{formatDayTitle(currentDate)}</Text>
      {isLoading && <CalendarSpinner />}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { alignSelf: 'center', alignItems: 'center' },
  line: { fontFamily: font.BOLD, fontSize: 13, lineHeight: 17, color: colors.richBlack },
  date: { color: colors.slateGray },
});
