import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useMayMove } from '@/components/hooks/useMayMove';
import { hasNativeDriver } from '@/platform/animation';

export const MOVE_MILLISECONDS = 300;

export const animateTo = (value: Animated.Value, toValue: number, duration = MOVE_MILLISECONDS) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver, isInteraction: false });

/** Of a value that runs from 0 to 1. */
export const between = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** Runs from 0 to 1 when the component appears. */
export const useEntrance = () => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = animateTo(progress, 1);
    entrance.start();
    return entrance.stop;
  }, [progress]);
  return progress;
};

/** A style that lets a panel grow from its bottom edge. */
export const useGrowingPanel = () => ({ transformOrigin: 'center bottom', transform: [{ scaleY: useEntrance() }] });

export const useAdvanceAfter = (milliseconds: number, onNextSlide: () => void) => {
  const advance = useEffectEvent(onNextSlide);
  useEffect(() => {
    const timer = setTimeout(() => advance(), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
};

/** Whether the light is on. It stays off for people who ask for reduced motion: flashes can make them ill. */
export const useBlink = (offMilliseconds: number, onMilliseconds: number, isEnabled = true) => {
  const mayMove = useMayMove() && isEnabled;
  const [isLit, setLit] = useState(false);
  useEffect(() => {
    if (!mayMove) return undefined;
    const timer = setTimeout(() => setLit(!isLit), isLit ? onMilliseconds : offMilliseconds);
    return () => clearTimeout(timer);
  }, [mayMove, isLit, offMilliseconds, onMilliseconds]);
  return mayMove && isLit;
};
