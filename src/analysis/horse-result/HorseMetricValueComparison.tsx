/*
 * Shows a metric's value alone, or two horses' values side by side with "vs" between them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { look } from './sectionLook';

type Props = {
  metricName: string;
  value: string;
  horseName?: string;
  compareValue?: string;
  compareHorseName?: string;
};

/**
 * Either a compared value or a compared name is enough for two columns, so a named horse without a
 * value keeps its column with the value empty. The single layout leaves out `horseName`.
 */
export const HorseMetricValueComparison = ({ metricName, value, horseName, compareValue, compareHorseName }: Props) =>
  compareValue || compareHorseName ? (
    <View style={styles.row}>
      <Column name={horseName} metricName={metricName} value={value} />
      <Text style={look.name}>vs</Text>
      <Column name={compareHorseName} metricName={metricName} value={compareValue} />
    </View>
  ) : (
    <View accessible>
      <Text style={look.label}>{metricName}</Text>
      <Text style={look.value}>{value}</Text>
    </View>
  );

/**
 * `accessible` makes a screen reader read name, metric and value as one element.
 */
const Column = ({ name, metricName, value }: { name?: string; metricName: string; value?: string }) => (
  <View accessible style={styles.column}>
    <Text numberOfLines={1} style={look.name}>
      {name}
    </Text>
    <Text style={look.label}>{metricName}</Text>
    <Text style={look.value}>{value}</Text>
  </View>
);

/**
 * Equal `flex` keeps "vs" in the middle, however long the names are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, alignSelf: 'stretch', paddingHorizontal: space.small },
});
