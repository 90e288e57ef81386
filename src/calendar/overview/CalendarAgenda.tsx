import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CalendarDayMarking } from '@/state/calendar';

const AVAILABLE = { dot: CalendarDayMarking.EMPTY, meaning: t('Calendar.AVAILABLE_FOR_BOOKING') };
const TRAINER_LEGEND = [
  { dot: CalendarDayMarking.BOOKED, meaning: t('Training.BOOKED_STATE') },
  { dot: CalendarDayMarking.PENDING, meaning: t('Training.PENDING_STATE') },
  AVAILABLE,
  { dot: CalendarDayMarking.DEADLINE, meaning: t('Training.FEEDBACK_ON_FILM') },
];

/** What the dots under the days mean. */
export const CalendarAgenda = memo(function CalendarAgenda({ isRider }: { isRider: boolean }) {
  return (
    <View style={styles.legend}>
      {(isRider ? [AVAILABLE] : TRAINER_LEGEND).map(({ dot, meaning }) => (
        <View key={dot.key} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: dot.color }]} />
          <Text style={text.caption}>{meaning}</Text>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.large,
    rowGap: space.xSmall,
    marginHorizontal: space.large,
    paddingVertical: space.medium,
    borderTopWidth: 1,
    borderTopColor: colors.lightPaleGray,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
