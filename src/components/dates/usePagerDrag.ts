import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';
import { scrollDisabledByPanResponder } from '@/components/hooks/scrollLock';
import { cancelPressAfterDrag } from '@/platform/drag-area';

/** So far a finger may slip on a button before the touch becomes a drag. */
const TAKE_OVER_DISTANCE = 15;

type Listeners = { onMove(dx: number): void; onEnd(dx: number): void };

/** Distances count from where the finger went down; a pan responder would count from where it took over. */
export const usePagerDrag = ({ onMove, onEnd }: Listeners): GestureResponderHandlers => {
  const touch = useRef({ x: 0, y: 0, dx: 0 }).current;

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    touch.dx = nativeEvent.pageX - touch.x;
    onMove(touch.dx);
  };
  const end = () => {
    scrollDisabledByPanResponder.set(false);
    onEnd(touch.dx);
  };

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY, touches } }) => {
      if (touches.length <= 1) Object.assign(touch, { x: pageX, y: pageY, dx: 0 });
      return false;
    },
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }) =>
      Math.max(Math.abs(pageX - touch.x), Math.abs(pageY - touch.y)) > TAKE_OVER_DISTANCE,
    onResponderGrant: () => {
      scrollDisabledByPanResponder.set(true);
      // Keeps an Android list around the pager from taking the touch.
      return true;
    },
    onResponderMove: follow,
    onResponderRelease: () => {
      cancelPressAfterDrag();
      end();
    },
    onResponderTerminate: end,
  };
};
