import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, font } from '@/core/theme';
import { Shining } from '../kit/Shining';
import { scaledSize } from '../scaledSize';

type Props = { iconElement: ReactNode; upperText: string; count: number; lowerText: string };

export const GenericCount = ({ iconElement, upperText, count, lowerText }: Props) => {
  // More than three digits have no room between the rays at full size.
  const fontSize = scaledSize(Math.min(100, 360 / String(count).length));
  return (
    <View accessible style={styles.column}>
      {iconElement}
      <Text style={styles.caption}>{upperText}</Text>
      <Shining size={scaledSize(58)} color={colors.white}>
        <Text style={[styles.count, { fontSize }]}>{count}</Text>
      </Shining>
      <Text style={styles.caption}>{lowerText}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginTop: scaledSize(50) },
  caption: {
    marginHorizontal: scaledSize(30),
    fontFamily: font.BOLD,
    fontSize: scaledSize(34),
    color: colors.velor.green,
    textAlign: 'center',
    // The neon is nearly as light as the orange panel.
    textShadowColor: 'rgba(0, 0, 0, 0.45)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  count: { fontFamily: font.BOLD, lineHeight: scaledSize(112), color: colors.white },
});
