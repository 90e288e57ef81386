import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { markLook } from './markLook';
import { TickBox } from './TickBox';
import { Touchable } from './Touchable';

type Props = {
  value: boolean;
  onChange: (value: boolean) => void;
  labelText?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  checkboxColor?: string;
};

export const Checkbox = ({ value, onChange, labelText, style, labelStyle, checkboxColor }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={value}
    onPress={() => onChange(!value)}
    style={[markLook.row, styles.row, style]}
  >
    <TickBox ticked={value} color={checkboxColor} />
    <Text style={[markLook.label, labelStyle]}>{labelText}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { width: '100%' },
});
