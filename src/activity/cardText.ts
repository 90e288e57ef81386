import { StyleSheet } from 'react-native';
import { colors, font } from '@/core/theme';

/** A card names each fact quietly and shows its value in bold. */
export const cardText = StyleSheet.create({
  label: { fontFamily: font.BOLD, fontSize: 13, lineHeight: 20, color: colors.slateGray },
  value: { fontFamily: font.BOLD, fontSize: font.normal, lineHeight: 20, color: colors.richBlack },
});
