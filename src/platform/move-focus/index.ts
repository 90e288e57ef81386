import { AccessibilityInfo, type View } from 'react-native';

/** Leads a screen reader to what has just come into sight. */
export const moveFocusTo = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
