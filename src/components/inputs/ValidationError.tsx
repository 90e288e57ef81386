import { StyleSheet, Text, type TextProps } from 'react-native';
import { styles as theme } from '@/core/theme';

type Props = Omit<TextProps, 'children'> & { text?: string };

export const ValidationError = ({ text, style, ...rest }: Props) => (
  <Text accessibilityRole="alert" {...rest} style={[styles.text, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  text: { fontFamily: theme.font.BOLD, fontSize: theme.font.xSmall, lineHeight: 16, color: theme.colors.red },
});
