import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors, font } from '@/core/theme';

export const DialogTitle = ({ text }: { text?: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text}
  </Text>
);

/** Scrolls when the window is too low for it, so that the buttons below stay in reach. */
export const DialogMessage = ({ text, style }: { text?: ReactNode; style?: StyleProp<TextStyle> }) => (
  <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
    <Text style={[styles.message, style]}>{text}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  title: {
    width: '100%',
    fontFamily: font.BOLD,
    fontSize: font.semiXLarge,
    lineHeight: 24,
    color: colors.richBlack,
    textAlign: 'center',
  },
  scroll: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  message: {
    fontFamily: font.REGULAR,
    fontSize: font.normal,
    lineHeight: 21,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
