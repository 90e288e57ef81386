import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { Touchable, type TouchableProps } from './Touchable';

export type IconButtonProps = Omit<TouchableProps, 'children' | 'style'> & {
  path: string;
  /** What the button does, for screen readers. */
  accessibilityLabel: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export const IconButton = ({ path, size, color, style, disabled, ...rest }: IconButtonProps) => (
  <Touchable {...rest} disabled={disabled} style={[styles.button, disabled && styles.disabled, style]}>
    <Icon path={path} size={size} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});
