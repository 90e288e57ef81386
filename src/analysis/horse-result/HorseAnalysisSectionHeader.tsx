/*
 * Renders a section's title above its explanatory message, with the title announced as a header by
 * screen readers. The caller's `style` comes after the built-in side margins and can therefore
 * override them.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import { colors } from '@/core/theme';

type Props = { title: string; message: string; style?: StyleProp<ViewStyle> };

export const HorseAnalysisSectionHeader = ({ title, message, style }: Props) => (
  <View style={[styles.header, style]}>
    <Text accessibilityRole="header" style={text.title}>
      {title}
    </Text>
    <Text style={[text.body, styles.message]}>{message}</Text>
  </View>
);

const styles = StyleSheet.create({
  header: { marginHorizontal: space.large },
  message: { marginTop: 6, lineHeight: 22, color: colors.velor.bodyText },
});
