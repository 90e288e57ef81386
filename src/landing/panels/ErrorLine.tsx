import { StyleSheet } from 'react-native';
import { AlertText } from '@/components/screen-states/AlertText';
import { font } from '@/core/theme';

/** Keeps its height when there is nothing to say, so that the form doesn't jump. */
export const ErrorLine = ({ text }: { text?: string }) => (
  <AlertText style={styles.line}>{text?.toLowerCase()}</AlertText>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 24,
    paddingTop: 4,
    fontFamily: font.BOLD,
    fontSize: font.xSmall,
    lineHeight: 16,
    color: '#FFB59E',
  },
});
