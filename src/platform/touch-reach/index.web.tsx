import { View } from 'react-native';
import type { TouchReachProps } from './contract';

const sidesOf = (hitSlop: TouchReachProps['hitSlop']) => {
  if (typeof hitSlop === 'number') return { top: -hitSlop, right: -hitSlop, bottom: -hitSlop, left: -hitSlop };
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop ?? {};
  return { top: -top, right: -right, bottom: -bottom, left: -left };
};

/**
 * Lies in a pressable area and makes it as wide as its `hitSlop`, which the view library leaves out in the browser.
 * Stands before the content, or it would take the presses of what is pressable in there.
 */
export const TouchReach = ({ hitSlop }: TouchReachProps) =>
  hitSlop ? <View aria-hidden style={[{ position: 'absolute' }, sidesOf(hitSlop)]} /> : null;
