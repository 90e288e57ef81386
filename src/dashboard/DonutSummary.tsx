import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RingChart } from '@/components/charts/RingChart';
import { text } from '@/components/design';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { colors, font, size } from '@/core/theme';

type Share = { name: string; color: string; value: number; shownValue: string };

type Props = {
  headline: string;
  trend: ReactNode;
  /** Without any, the ring is one grey piece whatever the shares hold. */
  total: number;
  shares: Share[];
};

const EMPTY_RING = [{ value: 1, color: colors.empty }];

/** A total with its trend, above a ring of its shares and their legend. */
export const DonutSummary = ({ headline, trend, total, shares }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Text style={styles.headline}>{headline}</Text>
      {trend}
    </View>
    <View style={[styles.row, styles.ringRow]}>
      <RingChart slices={total > 0 ? shares : EMPTY_RING} size={80} innerRadius={0.7} accessibilityLabel={headline} />
      <Legend shares={shares} />
    </View>
  </View>
);

/** Columns, so that the values line up at their right; a screen reader gets it share by share. */
const Legend = ({ shares }: Pick<Props, 'shares'>) => (
  <View
    accessible
    accessibilityRole="summary"
    accessibilityLabel={shares.map(({ name, shownValue }) => `${shownValue} ${name}`).join(', ')}
    style={styles.legend}
  >
    <View>
      {shares.map(({ name, color }) => (
        <View key={name} style={styles.squareRoom}>
          <View style={[styles.square, { backgroundColor: color }]} />
        </View>
      ))}
    </View>
    <View>
      {shares.map(({ name, shownValue }) => (
        <Text key={name} style={styles.value}>
          {shownValue}
        </Text>
      ))}
    </View>
    <View style={styles.names}>
      {shares.map(({ name }) => (
        <Text key={name} numberOfLines={1} style={text.label}>
          {name}
        </Text>
      ))}
    </View>
  </View>
);

/** These two are as high as the summary, so that nothing below them jumps. */
export const DonutLoader = () => <LoadingScreen size="small" containerStyle={styles.standIn} />;

export const DonutFailure = ({ onTryAgain }: { onTryAgain(): void }) => (
  <LoadFailure onTryAgain={onTryAgain} style={styles.standIn} />
);

const HEIGHT = 175;

const styles = StyleSheet.create({
  block: { minHeight: HEIGHT, justifyContent: 'center', gap: 20, paddingVertical: 15 },
  standIn: { flex: 0, flexBasis: 'auto', minHeight: HEIGHT, backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center' },
  ringRow: { gap: size.isSmall ? 8 : 20 },
  headline: { ...text.title, flexShrink: 0, color: colors.slateGray },
  legend: { flex: 1, flexDirection: 'row', gap: size.isSmall ? 4 : 7 },
  squareRoom: { flex: 1, justifyContent: 'center' },
  square: { width: 10, height: 10, borderRadius: 2 },
  value: { ...text.label, fontFamily: font.BOLD, textAlign: 'right' },
  names: { flex: 1 },
});
