import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import type { ActivityType } from '@/core/api';
import { upperFirstLetter } from '@/core/format';
import { trainingTypeColors } from '@/core/trainingTypeColors';

/** The day of a session, behind a bar in the colour of its type. As high as the row that it stands in. */
export const SessionDate = ({ date, type }: { date: string; type: ActivityType }) => (
  <View style={styles.row}>
    <View style={[styles.bar, { backgroundColor: trainingTypeColors[type] }]} />
    <View style={styles.day}>
      <Text style={text.title}>{dayjs(date).format('DD')}</Text>
      <Text style={text.label}>{upperFirstLetter(dayjs(date).format('MMM'))}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: space.small },
  bar: { width: 3, borderRadius: 2 },
  day: { width: 56, alignItems: 'center', justifyContent: 'center' },
});
