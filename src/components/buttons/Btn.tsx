import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ButtonLabel } from './ButtonLabel';
import { buttonLook } from './buttonLook';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'children' | 'style'> & {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** `style` then replaces the kit's look instead of adding to it. */
  forceButtonStyle?: boolean;
};

export const Btn = ({ text, style, textStyle, forceButtonStyle = false, disabled = false, ...rest }: Props) => {
  const kind = disabled ? 'disabled' : 'primary';
  return (
    <Touchable {...rest} disabled={disabled} style={forceButtonStyle && style ? style : [buttonLook[kind], style]}>
      <ButtonLabel text={text} kind={kind} style={textStyle} />
    </Touchable>
  );
};
