import { StyleSheet } from 'react-native';
import { text } from '@/components/design';
import { styles as theme } from '@/core/theme';

const { colors } = theme;

export const titleLook = StyleSheet.create({
  text: { ...text.title, textAlign: 'center' },
  highlight: { color: colors.tovanikGreen },
  circle: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', color: colors.warmYellow },
});
