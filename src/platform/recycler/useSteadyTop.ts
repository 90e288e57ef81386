import { type RefObject, useMemo, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type List = { scrollToOffset(place: { offset: number; animated: boolean }): void };

/** Keeps in place what is read in a list while what stands at its very top grows or shrinks. */
export const useSteadyTop = (list: RefObject<List | null>) => {
  const offset = useRef(0);
  const height = useRef<number>(undefined);
  return useMemo(
    () => ({
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
      onTopLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        const before = height.current ?? layout.height;
        height.current = layout.height;
        if (layout.height === before || offset.current < before) return;
        offset.current += layout.height - before;
        list.current?.scrollToOffset({ offset: offset.current, animated: false });
      },
    }),
    [list],
  );
};
