import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { markLook } from './markLook';
import { TickBox } from './TickBox';
import { Touchable } from './Touchable';

type Props = {
  selected: boolean;
  onSelected: () => void;
  labelText?: string;
  disabled?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

export const RadioButton = ({
  selected,
  onSelected,
  labelText,
  disabled = false,
  customContainerStyle,
  imageStyle,
  labelStyle,
}: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={selected}
    disabled={disabled}
    onPress={() => onSelected()}
    style={[markLook.row, customContainerStyle]}
  >
    <TickBox ticked={selected} style={[disabled && styles.disabled, imageStyle]} />
    <Text style={[markLook.label, labelStyle]}>{labelText}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
});
