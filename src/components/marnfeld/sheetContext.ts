/*
 * Passes the drag handlers and the handle's highlight from the overlay to the headers anywhere
 * inside it.
 */
import { createContext, useContext } from 'react';
import type { Animated, GestureResponderHandlers } from 'react-native';

type Sheet = {
  panHandlers: GestureResponderHandlers;
  /** From 0 at rest to 1 while the sheet is dragged. */
  handleHighlight: Animated.Value;
};

export const SheetContext = createContext<Sheet | null>(null);

export const useSheet = () => {
  const sheet = useContext(SheetContext);
  // Failing here shows the misplaced header at once, instead of leaving one that can't be dragged.
  if (!sheet) throw new Error('A draggable header belongs into a FullScreenOverlay.');
  return sheet;
};
