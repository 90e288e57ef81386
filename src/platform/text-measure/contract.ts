import type { StyleProp, TextStyle } from 'react-native';

/** One line as it is laid out; its place counts from the text's own corner. */
export type TextLine = { text: string; x: number; y: number; width: number; height: number };

export type MeasuredTextProps = {
  text: string;
  style?: StyleProp<TextStyle>;
  onLines(lines: TextLine[]): void;
};
