import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { type DayKey, formatDayTitle, getDateTime, upperFirstLetter } from '@/core/format';
import { timeZoneLocale } from '@/core/i18n';

const timeZoneText = (day: DayKey) => {
  // At noon: on the day on which the clock changes, midnight still has the old offset.
  const hours = -getDateTime(day, '12:00').toDate().getTimezoneOffset() / 60;
  return `${timeZoneLocale} (UTC ${hours > 0 ? '+' : ''}${hours})`.toUpperCase();
};

export const DateLine = ({ day, showsTimeZone }: { day: DayKey; showsTimeZone: boolean }) => (
  <View style={styles.line}>
    <Text accessibilityRole="header" style={text.subtitle}>
      {upperFirstLetter(formatDayTitle(day))}
    </Text>
    {showsTimeZone && <Text style={text.caption}>{timeZoneText(day)}</Text>}
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    padding: space.large,
    paddingBottom: space.medium,
  },
});
