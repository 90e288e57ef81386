import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text as texts } from '@/components/design';
import { colors, font } from '@/core/theme';

/** Stands where a section has nothing to show. */
export const EmptyNote = ({ text }: { text: string }) => (
  <View style={styles.strip}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    minHeight: 40,
    justifyContent: 'center',
    padding: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.mintGreen,
  },
  text: { ...texts.body, fontFamily: font.BOLD, color: colors.slateGray, textAlign: 'center' },
});
