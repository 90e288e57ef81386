import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { dragAreaStyle } from '@/platform/drag-area';
import { useZoomGestures, type ZoomGestures } from './useZoomGestures';

/** Fills the window with one picture that can be enlarged and moved. */
export const ZoomViewer = ({ children, ...gestures }: ZoomGestures & { children: ReactNode }) => {
  const { panHandlers, transform } = useZoomGestures(gestures);
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame, dragAreaStyle]} {...panHandlers}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>{children}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
