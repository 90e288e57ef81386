import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

const SLIDE = [
  { opacity: 0, transform: 'translateX(32px)' },
  { opacity: 1, transform: 'none' },
];

const slideIn = (element: unknown) => {
  const isWanted = !window.matchMedia?.('(prefers-reduced-motion: reduce)').matches;
  if (isWanted && element instanceof HTMLElement) {
    element.animate?.(SLIDE, { duration: 220, easing: 'cubic-bezier(0.2, 0, 0, 1)' });
  }
};

/** Lets a screen that opens over another one slide in, as a phone does. */
export const ScreenEntrance = ({ isFirst, children }: PropsWithChildren<{ isFirst: boolean }>) => {
  const view = useRef<View>(null);
  const isFirstAtStart = useRef(isFirst);
  useLayoutEffect(() => {
    if (!isFirstAtStart.current) slideIn(view.current);
  }, []);
  return (
    <View ref={view} style={styles.screen}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
