import { StyleSheet } from 'react-native';
import { text } from '@/components/design';
import { colors, size } from '@/core/theme';

export const titleLook = StyleSheet.create({
  // On a narrow phone its last word would stand alone.
  text: { ...text.title, ...(size.isSmall && { fontSize: 20 }), textAlign: 'center' },
  highlight: { color: colors.tovanikGreen },
  circle: { width: '100%', height: '100%', color: colors.warmYellow },
});
