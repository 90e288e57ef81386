import { type RefObject, useEffect } from 'react';
import { TextInput, type View } from 'react-native';
import { moveFocusTo } from '../move-focus';

/** What still fades in is out of a screen reader's reach. */
const ENTRANCE_MILLIS = 300;

/** Leads a screen reader into the modal: it would fall silent, for what it stood on is covered. */
export const useHeldFocus = (view: RefObject<View | null>, isHeld: boolean) => {
  useEffect(() => {
    if (!isHeld) return undefined;
    const timer = setTimeout(() => {
      // A field inside may have taken the focus already.
      if (view.current && !TextInput.State.currentlyFocusedInput()) moveFocusTo(view.current);
    }, ENTRANCE_MILLIS);
    return () => clearTimeout(timer);
  }, [view, isHeld]);
};
