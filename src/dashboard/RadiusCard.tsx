import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';

export const RadiusCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 6, backgroundColor: colors.white, boxShadow: '0 4px 8px rgba(6, 122, 107, 0.2)' },
});
