import type { TextStyle, ViewStyle } from 'react-native';

/** For a text field of a fixed height, and for the view that holds it alone. */
export const textBox: { field: TextStyle; frame: ViewStyle } = { field: {}, frame: {} };
