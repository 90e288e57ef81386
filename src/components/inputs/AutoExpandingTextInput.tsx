import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { colors } from '@/core/theme';
import { GrowingTextInput } from '@/platform/growing-text-input';
import { fieldLook, fieldSettings } from './fieldSettings';

const LINE_HEIGHT = 23;

type Props = Omit<TextInputProps, 'onChange' | 'onChangeText' | 'style'> & {
  ref?: Ref<TextInput>;
  onChange?: (text: string) => void;
  /** The field grows up to so many lines and scrolls from there on. */
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

export const AutoExpandingTextInput = ({ numberOfLines, onChange, style, ...rest }: Props) => (
  <GrowingTextInput
    multiline
    selectionColor={colors.slateGray}
    {...fieldSettings(rest)}
    {...rest}
    onChangeText={onChange}
    style={[styles.field, style, { maxHeight: LINE_HEIGHT * (numberOfLines || 1) }]}
  />
);

const styles = StyleSheet.create({
  field: { ...fieldLook, lineHeight: LINE_HEIGHT, textAlignVertical: 'top' },
});
