import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { colors } from '@/core/theme';

type Props = { entries: readonly { name: string; color: string }[] };

export const ChartLegend = ({ entries }: Props) => (
  <View style={styles.legend}>
    {entries.map(({ name, color }) => (
      <View key={name + color} style={styles.entry}>
        <View style={[styles.square, { backgroundColor: color }]} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {
    maxWidth: 340,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: space.large,
    rowGap: space.small,
    marginTop: space.large,
  },
  entry: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 24, height: 24, borderRadius: 4 },
  name: { ...text.body, flexShrink: 1, color: colors.black },
});
