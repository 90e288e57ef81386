/*
 * Moves a sheet by one animated offset, where 0 is fully open and the window's height is out of
 * sight below. Opening and closing slide that offset, and a drag sets it directly. On release the
 * sheet either springs back to 0 or asks its owner to cancel; it never closes itself.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';

const SLIDE_DURATION = 200;
const HIGHLIGHT_DURATION = 100;

const DISMISSING_DISTANCE = 150;
/** Points per millisecond. */
const DISMISSING_SPEED = 0.5;

/** Whether letting go of the sheet here, moving this fast (down is positive), dismisses it. */
export const isDismissed = (distance: number, speed: number) =>
  speed >= DISMISSING_SPEED || (distance > DISMISSING_DISTANCE && speed >= 0);

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver }).start();

export const useDraggedSheet = (windowHeight: number, onCancel: () => void) => {
  // The pan handlers are created once and would otherwise keep calling the `onCancel` of the first
  // render.
  const latestOnCancel = useRef(onCancel);
  useEffect(() => {
    latestOnCancel.current = onCancel;
  }, [onCancel]);

  // Built once, because the animated values and the gesture's state must outlive renders. The
  // offset starts at the window's height, so the sheet is hidden until `slideIn` runs.
  const [{ offset, sheet }] = useState(() => {
    const offset = new Animated.Value(windowHeight);
    const handleHighlight = new Animated.Value(0);
    const release = (distance: number, speed: number) => {
      move(handleHighlight, 0, HIGHLIGHT_DURATION);
      // The offset stays where the finger left it, so that a following `slideOut` goes on from
      // there.
      if (isDismissed(distance, speed)) return latestOnCancel.current();
      Animated.spring(offset, {
        toValue: 0,
        mass: 1,
        stiffness: 300,
        damping: 20,
        restSpeedThreshold: 0.1,
        useNativeDriver: hasNativeDriver,
      }).start();
    };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Another responder, such as a scroll view, can't take over a drag that has begun.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => move(handleHighlight, 1, HIGHLIGHT_DURATION),
      onPanResponderMove: (_, { dy }) => offset.setValue(dy),
      onPanResponderRelease: (_, { dy, vy }) => release(dy, vy),
      // A gesture taken away by the system counts as no movement: 0 and 0 dismiss nothing, so the
      // sheet springs back.
      onPanResponderTerminate: () => release(0, 0),
    });
    return { offset, sheet: { panHandlers, handleHighlight } };
  });

  return {
    offset,
    sheet,
    slideIn: () => move(offset, 0, SLIDE_DURATION),
    slideOut: () => move(offset, windowHeight, SLIDE_DURATION),
  };
};
