import { StyleSheet, Text } from 'react-native';
import { font } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';

/** Keeps its height when there is nothing to say, so that the form doesn't jump. */
export const ErrorLine = ({ text }: { text?: string }) => {
  useAnnouncement(text);
  return (
    <Text accessibilityRole="alert" style={styles.line}>
      {text?.toLowerCase()}
    </Text>
  );
};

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
