import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ButtonLabel } from './ButtonLabel';
import { buttonLook } from './buttonLook';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'children' | 'style'> & {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Together with `style`: that style alone is the button's look. */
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
