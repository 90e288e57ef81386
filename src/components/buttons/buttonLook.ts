import { StyleSheet } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { styles as theme } from '@/core/theme';

const { colors } = theme;

export type ButtonKind = 'primary' | 'secondary' | 'disabled';

const pill = {
  width: '100%',
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 16,
  borderRadius: 25,
} as const;

export const buttonLook = StyleSheet.create({
  primary: { ...pill, height: TOUCH_SIZE, backgroundColor: colors.tovanikGreen },
  disabled: { ...pill, height: TOUCH_SIZE, backgroundColor: colors.empty },
  secondary: {
    ...pill,
    minHeight: TOUCH_SIZE,
    borderWidth: 1,
    borderColor: colors.deepGreen,
    backgroundColor: colors.white,
  },
});
