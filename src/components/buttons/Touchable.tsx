import '@/platform/press-keys';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { TouchReach } from '@/platform/touch-reach';

export type TouchableProps = TouchableOpacityProps;

/** A pressable area with the kit's one press feedback. */
export const Touchable = ({ children, ...rest }: TouchableProps) => (
  <TouchableOpacity activeOpacity={0.6} accessibilityRole="button" {...rest}>
    <TouchReach hitSlop={rest.hitSlop} />
    {children}
  </TouchableOpacity>
);
