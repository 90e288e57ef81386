import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

const ignore = (event: Event) => event.stopPropagation();

/** In a browser the children of a `box-none` view take presses, whatever `pointerEvents` stands further up. */
export const useIgnoredPresses = (view: RefObject<View | null>, areIgnored: boolean) => {
  useEffect(() => {
    const element: unknown = view.current;
    if (!areIgnored || !(element instanceof HTMLElement)) return undefined;
    element.addEventListener('click', ignore, true);
    return () => element.removeEventListener('click', ignore, true);
  }, [view, areIgnored]);
};
