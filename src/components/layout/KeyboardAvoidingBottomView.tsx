import type { ReactNode } from 'react';
import { Animated, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useKeyboardAnimatedHeight } from '@/components/dialogs/useKeyboardAnimatedHeight';

/** In a lower window the raised view would cover the field that is written in. */
const LEAST_WINDOW_HEIGHT = 500;

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode };

export const KeyboardAvoidingBottomView = ({ style, children }: Props) => {
  const bottom = useKeyboardAnimatedHeight();
  const { height } = useWindowDimensions();
  return <Animated.View style={[style, height > LEAST_WINDOW_HEIGHT && { bottom }]}>{children}</Animated.View>;
};
