import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';

const FADE_MILLISECONDS = 600;

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Fades in the first time it holds something, and stays visible from then on. */
export const FadeInAnimation = ({ children, style }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const hasBegun = useRef(false);
  const hasContent = Children.toArray(children).length > 0;

  useEffect(() => {
    if (!hasContent || hasBegun.current) return;
    hasBegun.current = true;
    Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_MILLISECONDS,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    }).start();
  }, [hasContent, opacity]);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
