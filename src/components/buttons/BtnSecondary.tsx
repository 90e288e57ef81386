import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ButtonLabel } from './ButtonLabel';
import { buttonLook } from './buttonLook';
import { Touchable } from './Touchable';

type Props = {
  text: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
};

export const BtnSecondary = ({ text, onPress, style, textStyle, disabled = false }: Props) => (
  <Touchable onPress={onPress} disabled={disabled} style={[buttonLook.secondary, style, disabled && styles.disabled]}>
    <ButtonLabel text={text} kind="secondary" style={textStyle} />
  </Touchable>
);

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
});
