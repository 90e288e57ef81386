import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { text } from '@/components/design';
import { colors } from '@/core/theme';

type Props = {
  value: number;
  maxValue: number;
  /** Stands on top of the bar. */
  label: string;
  /** Its width, colour and corners. */
  style: StyleProp<ViewStyle>;
};

const LABEL_HEIGHT = text.body.lineHeight + 2;

/** An upright bar in the free height of its column, which the largest value fills. */
export const ChartBar = ({ value, maxValue, label, style }: Props) => (
  <View style={styles.room}>
    <Text style={styles.label}>{label}</Text>
    <View style={[style, { height: `${maxValue > 0 ? (100 * value) / maxValue : 0}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  // The label of a full bar reaches out into the margin.
  room: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', marginTop: LABEL_HEIGHT },
  label: { ...text.body, flexShrink: 0, height: LABEL_HEIGHT, color: colors.black },
});
