import { useMemo, useRef } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, type PanResponderGestureState } from 'react-native';
import { appWindow } from '@/platform/window';
import { DOUBLE_TAP_SCALE, FITTED, LARGEST_SCALE, type Point, settle, type View, zoomAround } from './zoomMath';

export type ZoomGestures = {
  /** The picture was pinched together well below its own size. */
  onCancel(): void;
  onSwipeDown(): void;
  swipeDownThreshold: number;
};

const DOUBLE_TAP_MILLISECONDS = 300;
const TAP_SLIP = 8;
const CANCEL_SCALE = 0.6;

type Pinch = { distance: number; center: Point; from: View };

const fromCenter = ({ pageX, pageY }: { pageX: number; pageY: number }): Point => {
  const { width, height } = appWindow.size();
  return { x: pageX - width / 2, y: pageY - height / 2 };
};

const fingersOf = ({ nativeEvent }: GestureResponderEvent): [Point, Point] | null => {
  const [first, second] = nativeEvent.touches;
  return first && second ? [fromCenter(first), fromCenter(second)] : null;
};

/** Pinch, drag, double tap and the swipe down that closes, for a picture that fills the window. */
export const useZoomGestures = (gestures: ZoomGestures) => {
  const latest = useRef(gestures);
  latest.current = gestures;

  return useMemo(() => {
    const place = new Animated.ValueXY();
    const scale = new Animated.Value(1);
    let rest = FITTED;
    let now = FITTED;
    let pinch: Pinch | null = null;
    let tappedAt = 0;

    const show = (view: View) => {
      now = view;
      place.setValue(view);
      scale.setValue(view.scale);
    };

    const glideTo = (view: View) => {
      rest = now = view;
      const spring = { bounciness: 0, useNativeDriver: false };
      Animated.parallel([
        Animated.spring(place, { ...spring, toValue: { x: view.x, y: view.y } }),
        Animated.spring(scale, { ...spring, toValue: view.scale }),
      ]).start();
    };

    const movePinch = ([first, second]: [Point, Point]) => {
      const distance = Math.hypot(first.x - second.x, first.y - second.y);
      const center = { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 };
      pinch ??= { distance, center, from: now };
      const wanted = (pinch.from.scale * distance) / pinch.distance;
      show(zoomAround(pinch.from, Math.min(LARGEST_SCALE, wanted), pinch.center, center));
    };

    const tap = (event: GestureResponderEvent) => {
      const isSecond = Date.now() - tappedAt < DOUBLE_TAP_MILLISECONDS;
      tappedAt = isSecond ? 0 : Date.now();
      if (!isSecond) return;
      const target = rest.scale > 1 ? FITTED : zoomAround(rest, DOUBLE_TAP_SCALE, fromCenter(event.nativeEvent));
      glideTo(settle(target, appWindow.size()));
    };

    const move = (event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
      const fingers = fingersOf(event);
      if (fingers) return movePinch(fingers);
      // The finger that stays after a pinch doesn't tear the picture away.
      if (pinch) return;
      show(rest.scale > 1 ? { ...rest, x: rest.x + dx, y: rest.y + dy } : { ...rest, y: Math.max(0, dy) });
    };

    const release = (event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
      const wasPinch = pinch !== null;
      pinch = null;
      if (wasPinch && now.scale < CANCEL_SCALE) return latest.current.onCancel();
      if (!wasPinch && rest.scale === 1 && dy > latest.current.swipeDownThreshold) return latest.current.onSwipeDown();
      glideTo(settle(now, appWindow.size()));
      if (!wasPinch && Math.hypot(dx, dy) < TAP_SLIP) tap(event);
    };

    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: move,
      onPanResponderRelease: release,
      onPanResponderTerminate: () => glideTo(settle(now, appWindow.size())),
    });
    return { panHandlers, transform: [...place.getTranslateTransform(), { scale }] };
  }, []);
};
