import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { ClearCross } from './ClearCross';
import { Input, type InputProps } from './Input';
import { lineFieldLook } from './lineFieldLook';

export type ClearableTextInputProps = Omit<InputProps, 'value' | 'style' | 'styleContainer'> & {
  value?: string | null;
  onClear: () => void;
  isReadOnly?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const ClearableTextInput = ({ value, onClear, isReadOnly = false, style, ...rest }: ClearableTextInputProps) => (
  <View style={style}>
    <Input
      placeholderTextColor={colors.lightgray}
      selectionColor={colors.tovanikGreen}
      {...rest}
      value={value ?? ''}
      editable={!isReadOnly}
      style={[lineFieldLook.box, lineFieldLook.text, isReadOnly && styles.withoutCross]}
    />
    {!isReadOnly && <ClearCross field={rest.accessibilityLabel ?? rest.placeholder} onPress={onClear} />}
  </View>
);

const styles = StyleSheet.create({ withoutCross: { paddingRight: 0 } });
