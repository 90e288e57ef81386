import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';

/**
 * For a mark that lies under one of several equally wide places: it always stands where it belongs, and this lets it
 * glide there from where it stood before.
 */
export const useSlide = (index: number) => {
  const [offset] = useState(() => new Animated.Value(0));
  const width = useRef(0);
  const previous = useRef(index);

  useLayoutEffect(() => {
    const distance = (previous.current - index) * width.current;
    previous.current = index;
    if (distance === 0) return undefined;
    offset.setValue(distance);
    const glide = Animated.timing(offset, {
      toValue: 0,
      duration: 180,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    glide.start();
    return () => glide.stop();
  }, [index, offset]);

  return {
    slideStyle: { transform: [{ translateX: offset }] },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      width.current = nativeEvent.layout.width;
    },
  };
};
