import { StyleSheet } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { colors, font } from '@/core/theme';

const { style } = StyleSheet.create({
  style: {
    height: TOUCH_SIZE,
    borderBottomColor: 'rgba(255, 255, 255, 0.7)',
    fontFamily: font.BOLD,
    // A browser on an iPhone zooms into fields with smaller letters.
    fontSize: font.xNormal,
    color: colors.white,
    // The line and the cursor show where one writes.
    outlineWidth: 0,
  },
});

/** Text fields over the dark picture. */
export const fieldLook = { style, placeholderTextColor: 'rgba(255, 255, 255, 0.75)', selectionColor: colors.white };
