import { memo, useMemo } from 'react';
import { SectionList, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { radius, space, text } from '@/components/design';
import type { CalendarTimeSlot } from '@/core/api';
import { formatDayTitle, formatTimeMoment, getLocalTime, upperFirstLetter } from '@/core/format';
import { colors, font } from '@/core/theme';
import { getTrainingTypeNameOrRaw } from '@/state/activities';
import { DayCardView } from './DayCardView';
import { TimelineRow } from './TimelineRow';

type Conflict = { entry: CalendarTimeSlot; start: number };

/** By the day on this device: an entry's own date is that of UTC, which around midnight is another. */
const groupByDay = (entries: CalendarTimeSlot[]) => {
  const conflicts = entries
    .map((entry) => ({ entry, start: Number(getLocalTime(entry.date, entry.startTime)) }))
    .sort((one, other) => one.start - other.start);
  const days = new Map<string, Conflict[]>();
  for (const conflict of conflicts) {
    const title = upperFirstLetter(formatDayTitle(conflict.start));
    days.set(title, [...(days.get(title) ?? []), conflict]);
  }
  return [...days].map(([key, data]) => ({ key, data }));
};

/** The calendar entries that are in the way of a write. Their start times are in UTC. */
export const ConflictActivities = ({ data, style }: { data: CalendarTimeSlot[]; style?: StyleProp<ViewStyle> }) => (
  <SectionList
    sections={useMemo(() => groupByDay(data), [data])}
    // The free entries of one time slot share its id.
    keyExtractor={({ entry, start }) => `${entry.id} ${start}`}
    renderSectionHeader={({ section }) => (
      <Text accessibilityRole="header" style={styles.day}>
        {section.key}
      </Text>
    )}
    renderItem={({ item }) => <ConflictActivity {...item} />}
    stickySectionHeadersEnabled={false}
    style={[styles.list, style]}
    contentContainerStyle={styles.content}
  />
);

const ConflictActivity = memo(function ConflictActivity({ entry, start }: Conflict) {
  return (
    <TimelineRow time={formatTimeMoment(start)} minutes={entry.slotDuration}>
      <DayCardView
        slotType={getTrainingTypeNameOrRaw(entry.trainingTypes[0])}
        riderName={entry.riderName}
        geo={entry.location}
        slotStatus={entry.slotStatus}
      />
    </TimelineRow>
  );
});

const styles = StyleSheet.create({
  list: { borderRadius: radius.small, backgroundColor: colors.calendarDaySlotBg },
  content: { paddingHorizontal: space.medium, paddingTop: space.xSmall },
  day: { ...text.label, paddingVertical: space.small, fontFamily: font.BOLD },
});
