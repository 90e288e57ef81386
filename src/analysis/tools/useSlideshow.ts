/*
 * Drives a slideshow with one animated position, from which the opacity of each slide is derived.
 * The interval and the taps both move that position on, and the hook starts the interval on
 * mounting and stops it on unmounting.
 */
import { useEffect, useMemo } from 'react';
import { Animated, Easing } from 'react-native';
import { throttle } from '@/core/events';
import { hasNativeDriver } from '@/platform/animation';

const SLIDE_MILLIS = 5000;
const FADE_MILLIS = 300;
const TAP_MILLIS = 600;

const createShow = (count: number) => {
  // Runs from 0 to `count`, where the first slide shows again.
  const position = new Animated.Value(0);
  const stops = Array.from({ length: count + 1 }, (_, stop) => stop);
  let target = 0;
  let timer: ReturnType<typeof setInterval> | undefined;

  const showNextSlide = () => {
    // Position `count` looks the same as 0, so this jump can't be seen. With three slides the
    // targets run 1, 2, 3, 1.
    if (target === count) position.setValue(0);
    target = (target % count) + 1;
    Animated.timing(position, {
      toValue: target,
      duration: FADE_MILLIS,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    }).start();
  };
  const start = () => {
    // Starting afresh after a tap gives the new slide its full five seconds.
    clearInterval(timer);
    timer = setInterval(showNextSlide, SLIDE_MILLIS);
  };
  const onTap = throttle(() => {
    showNextSlide();
    start();
  }, TAP_MILLIS);
  const stop = () => {
    // A tap that the throttle still holds back would otherwise start a new interval after the
    // stop.
    onTap.cancel();
    clearInterval(timer);
  };

  // With three slides the first gets the outputs 1, 0, 0, 1 at the stops 0 to 3, and the second 0,
  // 1, 0, 0.
  const opacities = stops
    .slice(0, count)
    .map((slide) =>
      position.interpolate({ inputRange: stops, outputRange: stops.map((at) => Number(at % count === slide)) }),
    );
  return { opacities, onTap, start, stop };
};

/** Fades from slide to slide, by itself and when tapped, without drawing anything anew. */
export const useSlideshow = (count: number) => {
  const show = useMemo(() => createShow(count), [count]);
  useEffect(() => {
    show.start();
    return show.stop;
  }, [show]);
  return show;
};
