import { StyleSheet } from 'react-native';
import { radius } from '@/components/design';
import { colors } from '@/core/theme';

export const SLIDE_HEIGHT = 215;

export const slideLook = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: SLIDE_HEIGHT,
    borderRadius: radius.card,
    overflow: 'hidden',
    backgroundColor: colors.mintGreen,
  },
});
