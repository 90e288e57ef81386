import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors, font } from '@/core/theme';

type Props = { text: string; style?: StyleProp<TextStyle> };

/** Heads a field or a section of a form. */
export const LabelText = ({ text, style }: Props) => <Text style={[labelLook.label, style]}>{text}</Text>;

/** For fields that draw their own title. */
export const labelLook = StyleSheet.create({
  label: {
    fontFamily: font.BOLD,
    fontSize: font.xSmall,
    lineHeight: 16,
    letterSpacing: 0.4,
    color: colors.richBlack,
    textTransform: 'uppercase',
  },
});
