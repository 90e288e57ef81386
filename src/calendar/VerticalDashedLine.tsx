import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { Path, Svg } from '@/platform/svg';

const LONGEST_ROW = 600;

/** A stop on the day's timeline. Drawn, since iOS dashes a border only when it runs all around. */
export const VerticalDashedLine = memo(function VerticalDashedLine() {
  return (
    <View style={styles.marker}>
      <View style={styles.oval} />
      <View style={styles.line}>
        <Svg width={2} height={LONGEST_ROW} style={styles.dashes} aria-hidden>
          <Path d={`M1 0V${LONGEST_ROW}`} stroke={colors.lightgray} strokeWidth={1.5} strokeDasharray="3 5" />
        </Svg>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  marker: { width: 12, alignItems: 'center' },
  oval: { width: 12, height: 12, marginVertical: 5, borderRadius: 6, borderWidth: 3, borderColor: colors.greenishTeal },
  line: { flex: 1, width: 2, overflow: 'hidden' },
  dashes: { position: 'absolute' },
});
