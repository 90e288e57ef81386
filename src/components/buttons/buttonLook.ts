import { StyleSheet } from 'react-native';
import { space, TOUCH_SIZE } from '@/components/design';
import { colors } from '@/core/theme';

export type ButtonKind = 'primary' | 'secondary' | 'disabled';

const pill = {
  width: '100%',
  // A label of two lines makes it higher.
  minHeight: TOUCH_SIZE,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: space.large,
  paddingVertical: space.small,
  borderRadius: 25,
} as const;

export const buttonLook = StyleSheet.create({
  primary: { ...pill, backgroundColor: colors.tovanikGreen },
  disabled: { ...pill, backgroundColor: colors.empty },
  secondary: { ...pill, borderWidth: 1, borderColor: colors.deepGreen, backgroundColor: colors.white },
});
