import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Who comes back to a screen goes on from the control that led away. A text field would open a phone's keyboard. */
export const useKeptFocus = (screen: RefObject<View | null>, isInFront: boolean) => {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    if (document.activeElement === document.body) left.current?.focus({ preventScroll: true });
    const element: unknown = screen.current;
    return () => {
      const current = document.activeElement;
      const isControl = current instanceof HTMLElement && !current.matches('input, textarea');
      left.current = isControl && element instanceof HTMLElement && element.contains(current) ? current : null;
    };
  }, [screen, isInFront]);
};
