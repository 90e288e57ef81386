import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { styles as theme } from '@/core/theme';
import { fieldSettings } from './fieldSettings';

const { colors, font } = theme;

export type InputProps = Omit<TextInputProps, 'onChange' | 'onChangeText' | 'style'> & {
  ref?: Ref<TextInput>;
  onChange?: (text: string) => void;
  style?: StyleProp<TextStyle>;
  styleContainer?: StyleProp<ViewStyle>;
};

export const Input = ({ onChange, style, styleContainer, ...rest }: InputProps) => (
  <View style={[styles.container, styleContainer]}>
    <TextInput
      selectionColor={colors.empty}
      {...fieldSettings(rest)}
      {...rest}
      onChangeText={onChange}
      style={[styles.field, style]}
    />
  </View>
);

const styles = StyleSheet.create({
  container: { width: '100%' },
  field: {
    height: 38,
    padding: 0,
    // The browser's own frame around a field in use; the caret shows where one types.
    outlineStyle: 'solid',
    outlineWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.white,
    fontFamily: font.BOLD,
    fontSize: font.normal,
    color: colors.richBlack,
  },
});
