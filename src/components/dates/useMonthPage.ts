import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';
import { addMonths, type DayKey, type DayLimits, isInMonth, monthOf } from './monthGrid';

const SWIPE_START = 10;
const SWIPE_DISTANCE = 40;

const isReachable = (month: DayKey, { minDate, maxDate }: DayLimits) =>
  (!minDate || month >= monthOf(minDate)) && (!maxDate || month <= monthOf(maxDate));

/** The month shown: turned by arrows and swipes, and by `current` whenever that moves to another month. */
export const useMonthPage = (current: DayKey, { minDate, maxDate }: DayLimits) => {
  const [month, setMonth] = useState(monthOf(current));
  const [followed, setFollowed] = useState(current);
  if (followed !== current) {
    setFollowed(current);
    if (!isInMonth(current, month)) setMonth(monthOf(current));
  }

  const turn = useCallback(
    (count: 1 | -1) =>
      setMonth((shown) => {
        const next = addMonths(shown, count);
        // Back from outside the limits it is always allowed.
        return isReachable(next, count > 0 ? { maxDate } : { minDate }) ? next : shown;
      }),
    [minDate, maxDate],
  );

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SWIPE_START && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderRelease: (_, { dx }) => {
          if (Math.abs(dx) > SWIPE_DISTANCE) turn(dx < 0 ? 1 : -1);
        },
      }).panHandlers,
    [turn],
  );

  return {
    month,
    turn,
    canTurnBack: isReachable(addMonths(month, -1), { minDate }),
    canTurnForward: isReachable(addMonths(month, 1), { maxDate }),
    swipe,
    motion: useSlideIn(month),
  };
};

/** A later month comes in from the right, an earlier one from the left. */
const useSlideIn = (month: DayKey) => {
  const [place] = useState(() => new Animated.Value(0));
  const last = useRef(month);
  useLayoutEffect(() => {
    if (last.current === month) return;
    place.setValue(month > last.current ? 1 : -1);
    last.current = month;
    Animated.timing(place, {
      toValue: 0,
      duration: 220,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    }).start();
  }, [month, place]);
  return useMemo(
    () => ({
      opacity: place.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
      transform: [{ translateX: place.interpolate({ inputRange: [-1, 1], outputRange: [-48, 48] }) }],
    }),
    [place],
  );
};
