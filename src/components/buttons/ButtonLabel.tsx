import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { isIOS } from '@/core/settings';
import { colors, font } from '@/core/theme';
import type { ButtonKind } from './buttonLook';

const FONT_SIZE = isIOS ? font.normal : font.small;

/** Two lines of a long label still fit into the pill. */
const LINE_HEIGHT = FONT_SIZE + 3;

export const ButtonLabel = ({
  text,
  kind,
  style,
}: {
  text: string;
  kind: ButtonKind;
  style?: StyleProp<TextStyle>;
}) => <Text style={[styles.label, kind === 'disabled' && styles.disabledLabel, style]}>{text}</Text>;

const styles = StyleSheet.create({
  label: {
    fontFamily: font.BOLD,
    fontSize: FONT_SIZE,
    lineHeight: LINE_HEIGHT,
    color: colors.richBlack,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  disabledLabel: { color: colors.white },
});
