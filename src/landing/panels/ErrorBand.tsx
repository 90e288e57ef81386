import { StyleSheet, Text, View } from 'react-native';
import { radius, space } from '@/components/design';
import { colors, font } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';

export const ErrorBand = ({ text }: { text: string }) => {
  useAnnouncement(text);
  return (
    <View style={styles.band}>
      <Text accessibilityRole="alert" style={styles.text}>
        {text}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    width: '100%',
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    borderRadius: radius.small,
    backgroundColor: 'rgba(217, 0, 27, 0.6)',
  },
  text: {
    fontFamily: font.BOLD,
    fontSize: font.small,
    lineHeight: 20,
    color: colors.white,
    textAlign: 'center',
  },
});
