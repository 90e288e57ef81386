import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { colors, font } from '@/core/theme';

type Props = {
  columns: { label: string; value: number }[];
  /** The values that get a grid line, from 0 to the top of the chart. */
  ticks: number[];
  formatValue(value: number): string;
};

const LINE = 2;

/** White columns over a value axis, for a coloured card. Fills the height that it is given. */
export const ColumnChart = ({ columns, ticks, formatValue }: Props) => {
  const { width, height } = useWindowDimensions();
  const columnWidth = width > height ? '30%' : '40%';
  const top = Math.max(...ticks);
  const heightOf = (value: number) => `${(100 * value) / top}%` as const;
  const widestTick = ticks.map(formatValue).reduce((one, other) => (other.length > one.length ? other : one), '');
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={columns.map(({ label, value }) => `${label} ${formatValue(value)}`).join(', ')}
      style={styles.chart}
    >
      <View style={styles.axis}>
        <Text style={[styles.text, styles.axisWidth]}>{widestTick}</Text>
        {ticks.map((tick) => (
          <Text key={tick} numberOfLines={1} style={[styles.text, styles.tick, { bottom: heightOf(tick) }]}>
            {formatValue(tick)}
          </Text>
        ))}
      </View>
      <View style={styles.plotAndLabels}>
        <View style={styles.plot}>
          {ticks.map((tick) => (
            <View key={tick} style={[styles.gridLine, tick === 0 && styles.baseLine, { bottom: heightOf(tick) }]} />
          ))}
          {columns.map(({ label, value }) => (
            <View key={label} style={styles.slot}>
              <View style={[styles.column, { width: columnWidth, height: heightOf(value) }]} />
            </View>
          ))}
        </View>
        <View style={styles.labels}>
          {columns.map(({ label }) => (
            <Text key={label} numberOfLines={1} style={[styles.text, styles.label]}>
              {label}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
};

const LABELS_HEIGHT = 28;

const styles = StyleSheet.create({
  chart: { flex: 1, flexDirection: 'row', gap: 6, paddingTop: 20, paddingHorizontal: space.medium },
  text: { ...text.caption, fontFamily: font.BOLD, fontSize: font.xxSmall, color: colors.white },
  axis: { marginBottom: LABELS_HEIGHT },
  // The marks float at their heights, and so give the axis no width.
  axisWidth: { paddingLeft: space.xSmall, opacity: 0 },
  tick: { position: 'absolute', left: 0, right: 0, marginBottom: -text.caption.lineHeight / 2, textAlign: 'right' },
  plotAndLabels: { flex: 1 },
  plot: { flex: 1, flexDirection: 'row' },
  gridLine: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: LINE,
    marginBottom: -LINE,
    backgroundColor: colors.white20,
  },
  baseLine: { height: 2 * LINE, marginBottom: -2 * LINE },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  column: { borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: colors.white },
  labels: { height: LABELS_HEIGHT, flexDirection: 'row', alignItems: 'flex-end' },
  label: { flex: 1, textAlign: 'center' },
});
