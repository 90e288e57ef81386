/*
 * Draws the plain parts that a registration step is laid out with: a white band around fields, a
 * title and a paragraph. Title and paragraph have the same side padding as the band, so they line
 * up with its fields when placed outside it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import { colors } from '@/core/theme';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The white ground of a group of fields, from edge to edge. */
export const FormBand = ({ children, style }: Props) => <View style={[styles.band, style]}>{children}</View>;

/**
 * The prop is renamed because text is already the imported set of text styles.
 */
export const StepTitle = ({ text: title }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
  </Text>
);

export const StepText = ({ text: words }: { text: string }) => <Text style={styles.text}>{words}</Text>;

const styles = StyleSheet.create({
  band: {
    paddingTop: space.small,
    paddingBottom: space.large,
    paddingHorizontal: space.xLarge,
    backgroundColor: colors.white,
  },
  title: { ...text.title, marginBottom: space.medium, paddingHorizontal: space.xLarge },
  text: { ...text.label, marginBottom: space.large, paddingHorizontal: space.xLarge },
});
