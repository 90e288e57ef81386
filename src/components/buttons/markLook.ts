import { StyleSheet } from 'react-native';
import { space, TOUCH_SIZE, text } from '@/components/design';

export const markLook = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    minHeight: TOUCH_SIZE,
    paddingVertical: space.small,
  },
  label: { ...text.label, flexShrink: 1 },
});
