import { StyleSheet } from 'react-native';
import { colors } from '@/core/theme';

export const transactionsStyles = StyleSheet.create({
  /** Also frames the list where it fills a screen alone. */
  screen: { flex: 1, backgroundColor: colors.white },
  rows: { flex: 1 },
});
