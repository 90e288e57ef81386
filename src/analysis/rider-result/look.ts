import { StyleSheet } from 'react-native';
import { radius, space, text } from '@/components/design';
import { colors, font } from '@/core/theme';

export const look = StyleSheet.create({
  panel: { paddingVertical: space.xLarge, borderRadius: radius.card, backgroundColor: colors.velor.gray },
  title: { ...text.title, textAlign: 'center' },
  subtitle: { ...text.body, marginTop: space.xSmall, color: colors.velor.bodyText, textAlign: 'center' },
  bold: { fontFamily: font.BOLD, color: colors.richBlack },
});
