import { StyleSheet } from 'react-native';
import { radius, space, text } from '@/components/design';
import { Input, type InputProps } from '@/components/inputs/Input';
import { colors } from '@/core/theme';

export const DialogTextBox = ({ style, ...input }: InputProps) => (
  <Input
    multiline
    autoCapitalize="sentences"
    placeholderTextColor={colors.steelGray}
    {...input}
    style={[styles.box, style]}
  />
);

const styles = StyleSheet.create({
  box: {
    ...text.body,
    height: 96,
    padding: space.medium,
    paddingTop: space.medium,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderBottomColor: colors.softGreen,
    borderRadius: radius.small,
    textAlignVertical: 'top',
  },
});
