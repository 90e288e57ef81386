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
import { colors } from '@/core/theme';
import { fieldLook, fieldSettings } from './fieldSettings';
import { hasNumberKeys, inLatinDigits } from './numberKeys';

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
      onChangeText={onChange && hasNumberKeys(rest) ? (typed) => onChange(inLatinDigits(typed)) : onChange}
      style={[styles.field, style]}
    />
  </View>
);

const styles = StyleSheet.create({
  container: { width: '100%' },
  field: { ...fieldLook, height: 38 },
});
