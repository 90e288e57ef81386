import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors, font } from '@/core/theme';
import { useBlink } from './motion';

export const NeonText = ({ style, children }: { style?: StyleProp<TextStyle>; children: string }) => {
  const color = useBlink(600, 200) ? colors.velor.green : colors.richBlack;
  return <Text style={[styles.text, style, { color }]}>{children}</Text>;
};

const styles = StyleSheet.create({ text: { fontFamily: font.BOLD, fontSize: 40, textAlign: 'center' } });
