import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** `onLayout` goes to a child of the scroll view that gets `onScroll`. */
export const useIsScrolledPast = () => {
  const bottom = useRef(Number.POSITIVE_INFINITY);
  const [isPast, setIsPast] = useState(false);
  return {
    isPast,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      bottom.current = layout.y + layout.height;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsPast(nativeEvent.contentOffset.y > bottom.current),
  };
};
