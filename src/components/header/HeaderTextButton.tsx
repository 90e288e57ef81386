import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { colors, font } from '@/core/theme';

type Props = { text: string; onPress: () => void };

export const HeaderTextButton = ({ text, onPress }: Props) => (
  <Touchable onPress={onPress} hitSlop={12} style={styles.button}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minHeight: 40, justifyContent: 'center' },
  text: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.white },
});
