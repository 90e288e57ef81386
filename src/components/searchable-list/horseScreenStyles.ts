import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { colors, font } from '@/core/theme';

/** Shared by the screens around one horse. */
export const horseScreenStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.deepGreen },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.xLarge },
  errorText: { fontFamily: font.BOLD, fontSize: font.xxLarge, color: colors.red, textAlign: 'center' },
});
