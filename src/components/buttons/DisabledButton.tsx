import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { ButtonLabel } from './ButtonLabel';
import { buttonLook } from './buttonLook';

type Props = Omit<ViewProps, 'children' | 'style'> & {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  forceButtonStyle?: boolean;
};

export const DisabledButton = ({ text, style, textStyle, forceButtonStyle = false, ...rest }: Props) => (
  <View
    accessibilityRole="button"
    aria-disabled
    {...rest}
    style={forceButtonStyle && style ? style : [buttonLook.disabled, style]}
  >
    <ButtonLabel text={text} kind="disabled" style={textStyle} />
  </View>
);
