import { StyleSheet, Text, type TextProps } from 'react-native';
import { colors, font } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';

type Props = Omit<TextProps, 'children'> & { text?: string };

export const ValidationError = ({ text, style, ...rest }: Props) => {
  useAnnouncement(text);
  return (
    <Text accessibilityRole="alert" {...rest} style={[styles.text, style]}>
      {text}
    </Text>
  );
};

const styles = StyleSheet.create({
  text: { fontFamily: font.BOLD, fontSize: font.xSmall, lineHeight: 16, color: colors.red },
});
