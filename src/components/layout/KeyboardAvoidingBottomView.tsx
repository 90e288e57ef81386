import { type ReactNode, useMemo } from 'react';
import { Animated, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useKeyboardAnimatedHeight } from '@/components/dialogs/useKeyboardAnimatedHeight';

/** In a lower window the raised view would cover the field that is written in. */
const LEAST_WINDOW_HEIGHT = 500;

type Props = {
  /** Of the view's lower end, which stays behind the keyboard: the room for the phone's own inset. */
  hiddenHeight?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const KeyboardAvoidingBottomView = ({ hiddenHeight = 0, style, children }: Props) => {
  const keyboardHeight = useKeyboardAnimatedHeight();
  const { height } = useWindowDimensions();
  const bottom = useMemo(
    () =>
      keyboardHeight.interpolate({
        inputRange: [0, hiddenHeight, hiddenHeight + 1],
        outputRange: [0, 0, 1],
        extrapolateLeft: 'clamp',
      }),
    [keyboardHeight, hiddenHeight],
  );
  return <Animated.View style={[style, height > LEAST_WINDOW_HEIGHT && { bottom }]}>{children}</Animated.View>;
};
