import '@/platform/press-keys';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

export type TouchableProps = TouchableOpacityProps;

/** A pressable area with the kit's one press feedback. */
export const Touchable = (props: TouchableProps) => (
  <TouchableOpacity activeOpacity={0.6} accessibilityRole="button" {...props} />
);
