import { StyleSheet, type TextProps } from 'react-native';
import { colors, font } from '@/core/theme';
import { AlertText } from '../screen-states/AlertText';

type Props = Omit<TextProps, 'children'> & { text?: string };

export const ValidationError = ({ text, style, ...rest }: Props) => (
  <AlertText {...rest} style={[styles.text, style]}>
    {text}
  </AlertText>
);

const styles = StyleSheet.create({
  text: { fontFamily: font.BOLD, fontSize: font.xSmall, lineHeight: 16, color: colors.red },
});
