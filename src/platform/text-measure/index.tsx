import { Text } from 'react-native';
import type { MeasuredTextProps } from './contract';

export type { MeasuredTextProps, TextLine } from './contract';

/** Draws a text and tells how its lines lie. */
export const MeasuredText = ({ text, style, onLines }: MeasuredTextProps) => (
  <Text
    style={style}
    onTextLayout={({ nativeEvent }) =>
      onLines(nativeEvent.lines.map(({ text: line, x, y, width, height }) => ({ text: line, x, y, width, height })))
    }
  >
    {text}
  </Text>
);
