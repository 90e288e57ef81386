import { StyleSheet } from 'react-native';
import { space, text } from '@/components/design';
import { colors, font } from '@/core/theme';

/** Shared by the screens around one horse. */
export const horseScreenStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.deepGreen },
  sheet: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  top: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.large, paddingVertical: space.medium },
  backButton: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  photoAndName: { flex: 1, alignItems: 'center', gap: space.small },
  name: { ...text.subtitle, color: colors.white, textAlign: 'center' },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.xLarge },
  errorText: { fontFamily: font.BOLD, fontSize: font.xxLarge, color: colors.red, textAlign: 'center' },
});
