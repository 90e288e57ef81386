import { StyleSheet, type TextStyle } from 'react-native';
import { colors, font } from '@/core/theme';

export type CalendarTheme = {
  background: string;
  dotColor: string;
  disabledDayColor: string;
  todayColor: string;
  selectedDayBackground: string;
  selectedDayColor: string;
  day: TextStyle;
  weekday: TextStyle;
  monthTitle: TextStyle;
};

export const calendarTheme: CalendarTheme = {
  background: colors.white,
  dotColor: colors.tovanikGreen,
  disabledDayColor: colors.calendarDisabled,
  todayColor: colors.tovanikGreen,
  selectedDayBackground: colors.tovanikGreen,
  selectedDayColor: colors.richBlack,
  ...StyleSheet.create({
    day: { fontFamily: font.REGULAR, fontSize: font.small, fontWeight: '400', color: colors.richBlack },
    weekday: { paddingBottom: 10, fontFamily: font.BOLD, fontSize: font.small, color: colors.slateGray },
    monthTitle: { fontFamily: font.BOLD, fontSize: 13, textTransform: 'uppercase', color: colors.black },
  }),
};
