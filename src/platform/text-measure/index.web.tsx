import { useEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { MeasuredTextProps, TextLine } from './contract';

export type { MeasuredTextProps, TextLine } from './contract';

const add = (lines: TextLine[], character: string, box: DOMRect | undefined, corner: DOMRect) => {
  const last = lines.at(-1);
  // A line break has no box of its own and ends its line.
  if (!box) {
    if (last) last.text += character;
    return;
  }
  const [x, y] = [box.left - corner.left, box.top - corner.top];
  if (last && Math.abs(last.y - y) < box.height / 2) {
    last.text += character;
    last.width = Math.max(last.width, x + box.width - last.x);
  } else {
    lines.push({ text: character, x, y, width: box.width, height: box.height });
  }
};

/** Browsers report no lines, but they tell where each character lies. */
const linesOf = (element: HTMLElement, text: string): TextLine[] => {
  const lines: TextLine[] = [];
  const corner = element.getBoundingClientRect();
  const content = element.firstChild;
  if (!(content instanceof globalThis.Text)) return lines;
  const range = document.createRange();
  let index = 0;
  for (const character of text) {
    range.setStart(content, index);
    index += character.length;
    range.setEnd(content, index);
    add(lines, character, range.getClientRects()[0], corner);
  }
  return lines;
};

/** Draws a text and tells how its lines lie. */
export const MeasuredText = ({ text, style, onLines }: MeasuredTextProps) => {
  const view = useRef<Text>(null);
  const report = useRef(onLines);
  report.current = onLines;

  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return undefined;
    let isShown = true;
    const measure = async () => {
      // Before its font has come, a text is drawn in another one.
      await document.fonts.ready;
      if (isShown) report.current(linesOf(element, text));
    };
    // Reports once at the start, then whenever another width or style lays the lines differently.
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => {
      isShown = false;
      observer.disconnect();
    };
  }, [text]);

  return (
    <Text ref={view} style={style}>
      {text}
    </Text>
  );
};
