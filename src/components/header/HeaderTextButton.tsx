import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { colors, font } from '@/core/theme';

type Props = { text: string; onPress: () => void; textStyle?: StyleProp<TextStyle> };

export const HeaderTextButton = ({ text, onPress, textStyle }: Props) => (
  <Touchable onPress={onPress} hitSlop={12} style={styles.button}>
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minHeight: 40, justifyContent: 'center' },
  text: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.white },
});
