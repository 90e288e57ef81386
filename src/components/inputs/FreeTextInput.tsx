import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { colors } from '@/core/theme';
import { textBox } from '@/platform/text-box';
import { Input, type InputProps } from './Input';
import { LabelText } from './LabelText';

export type FreeTextInputProps = Pick<
  InputProps,
  'editable' | 'maxLength' | 'onBlur' | 'placeholderTextColor' | 'style'
> & {
  value: string;
  onValueChange?: (text: string) => void;
  onFocus?: () => void;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  placeholder?: string;
};

export const FreeTextInput = ({
  value,
  onValueChange,
  onFocus,
  label,
  labelStyle,
  style,
  ...rest
}: FreeTextInputProps) => (
  <View style={styles.field}>
    <LabelText text={label} style={labelStyle} />
    <Input
      multiline
      autoCapitalize="sentences"
      value={value}
      onChange={onValueChange}
      onFocus={onFocus}
      placeholderTextColor={colors.steelGray}
      accessibilityLabel={label}
      {...rest}
      styleContainer={styles.frame}
      style={[styles.box, style]}
    />
  </View>
);

const styles = StyleSheet.create({
  field: { gap: space.small },
  frame: textBox.frame,
  box: {
    ...text.body,
    ...textBox.field,
    height: 136,
    padding: space.medium,
    paddingTop: space.medium,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderBottomColor: colors.softGreen,
    borderRadius: radius.small,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
  },
});
