import '@/platform/press-keys';
import { use } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { TouchReach } from '@/platform/touch-reach';
import { ReadOnlyArea } from '../readOnlyArea';

export type TouchableProps = TouchableOpacityProps;

/** A pressable area with the kit's one press feedback. */
export const Touchable = ({ children, ...rest }: TouchableProps) => {
  const isReadOnly = use(ReadOnlyArea);
  return (
    <TouchableOpacity activeOpacity={0.6} accessibilityRole="button" {...rest} disabled={isReadOnly || rest.disabled}>
      <TouchReach hitSlop={rest.hitSlop} />
      {children}
    </TouchableOpacity>
  );
};
