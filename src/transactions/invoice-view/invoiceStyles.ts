import { StyleSheet } from 'react-native';
import { space, text } from '@/components/design';
import { colors, font } from '@/core/theme';

export const invoiceStyles = StyleSheet.create({
  box: { gap: space.large, padding: space.large, backgroundColor: colors.white },
  total: { fontFamily: font.BOLD, fontSize: 28, lineHeight: 34, color: colors.richBlack },
  strong: { ...text.body, fontFamily: font.BOLD, textAlign: 'right' },
  plain: { ...text.label, lineHeight: 20, textAlign: 'right' },
});
