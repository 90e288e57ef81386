import { StyleSheet } from 'react-native';
import { colors, font } from '@/core/theme';

export const questionLook = StyleSheet.create({
  question: { fontFamily: font.BOLD, fontSize: 20, lineHeight: 26, color: colors.richBlack, textAlign: 'center' },
  hint: {
    fontFamily: font.REGULAR,
    fontSize: font.small,
    lineHeight: 20,
    color: colors.richBlack,
    textAlign: 'center',
  },
});
