import { StyleSheet, View } from 'react-native';
import { radius, space } from '@/components/design';
import { AlertText } from '@/components/screen-states/AlertText';
import { colors, font } from '@/core/theme';

export const ErrorBand = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <AlertText style={styles.text}>{text}</AlertText>
  </View>
);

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
