import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { styles as theme } from '@/core/theme';
import { GrowingTextInput } from '@/platform/growing-text-input';
import { fieldSettings } from './fieldSettings';

const { colors, font } = theme;

const LINE_HEIGHT = 23;

export type AutoExpandingTextInputProps = Omit<TextInputProps, 'onChange' | 'onChangeText' | 'style'> & {
  ref?: Ref<TextInput>;
  onChange?: (text: string) => void;
  /** The field grows up to so many lines and scrolls from there on. */
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

export const AutoExpandingTextInput = ({ numberOfLines, onChange, style, ...rest }: AutoExpandingTextInputProps) => (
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
  field: {
    padding: 0,
    // The browser's own frame around a field in use; the caret shows where one types.
    outlineStyle: 'solid',
    outlineWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.white,
    fontFamily: font.BOLD,
    fontSize: font.normal,
    lineHeight: LINE_HEIGHT,
    color: colors.richBlack,
    textAlignVertical: 'top',
  },
});
