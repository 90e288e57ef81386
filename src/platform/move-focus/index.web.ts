import type { View } from 'react-native';

/** Leads the keyboard and a screen reader to what has just come into sight, unless a field in there has the focus. */
export const moveFocusTo = (view: View) => {
  const element: unknown = view;
  if (!(element instanceof HTMLElement) || element.contains(document.activeElement)) return;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
};
