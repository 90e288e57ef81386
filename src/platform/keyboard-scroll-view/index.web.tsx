import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { keyboard } from '../keyboard';
import type { KeyboardScrollViewProps } from './contract';

/** Touch areas reach over the edge. The browser would move the page there for a control that is still sliding in. */
const withinSides: object = { overflowX: 'clip' };

/** A browser itself keeps the focused field above the keyboard, but knows of no bar. */
export const KeyboardScrollView = ({ barHeight, contentContainerStyle, ...rest }: KeyboardScrollViewProps) => {
  const props = { ...rest, contentContainerStyle: [contentContainerStyle, withinSides] };
  return barHeight ? <ScrollViewUnderBar barHeight={barHeight} {...props} /> : <ScrollView {...props} />;
};

const ScrollViewUnderBar = ({ barHeight, children, ...rest }: KeyboardScrollViewProps & { barHeight: number }) => {
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const stops = [keyboard.onDidShow(({ height }) => setCovered(height)), keyboard.onDidHide(() => setCovered(0))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  const showField = useCallback(() => {
    const field = document.activeElement;
    if (covered === 0 || !(field instanceof HTMLElement)) return;
    field.style.scrollMarginBottom = `${covered + barHeight}px`;
    field.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [covered, barHeight]);
  useEffect(showField, [showField]);

  return (
    <ScrollView {...rest} onFocus={showField}>
      {children}
      {covered > 0 && <View style={{ height: covered }} />}
    </ScrollView>
  );
};
