import { Fragment, type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { addDays, type DayKey, startOfWeek } from '@/core/format';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { cancelPressAfterDrag, sidewaysDragStyle } from '@/platform/drag-area';
import { KeyGrid } from '@/platform/key-grid';
import { monthTitle, WEEK_COLUMNS, weekdayName } from './calendarNames';

type Props = {
  /** The month's first day. */
  month: DayKey;
  role: 'radiogroup' | 'group';
  weekdayStyle?: StyleProp<TextStyle>;
  renderDay(day: DayKey): ReactNode;
  onSwipe(months: 1 | -1): void;
};

/** Always six, so that the calendar keeps its height from month to month. */
const ROWS = [0, 1, 2, 3, 4, 5];
const SWIPE_START = 10;
const SWIPE_DISTANCE = 40;

/** The weekdays' names over a month's weeks. A cell keeps its view when the month turns. */
export const MonthGrid = ({ month, role, weekdayStyle, renderDay, onSwipe }: Props) => {
  const monday = startOfWeek(month);
  const swipe = useSwipe(onSwipe);
  const motion = useSlideIn(month);
  return (
    <>
      <View style={styles.week} aria-hidden importantForAccessibility="no-hide-descendants">
        {WEEK_COLUMNS.map((column) => (
          <Text key={column} numberOfLines={1} style={[styles.weekday, weekdayStyle]}>
            {weekdayName(column)}
          </Text>
        ))}
      </View>
      <Animated.View {...swipe} role={role} aria-label={monthTitle(month)} style={[sidewaysDragStyle, motion]}>
        <KeyGrid columns={7}>
          {ROWS.map((row) => (
            <View key={row} style={styles.week}>
              {WEEK_COLUMNS.map((column) => (
                <Fragment key={column}>{renderDay(addDays(monday, row * 7 + column))}</Fragment>
              ))}
            </View>
          ))}
        </KeyGrid>
      </Animated.View>
    </>
  );
};

const useSwipe = (onSwipe: Props['onSwipe']) => {
  // A responder made anew in the middle of a swipe would forget how far the finger has come.
  const latest = useRef(onSwipe);
  latest.current = onSwipe;
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SWIPE_START && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderRelease: (_, { dx }) => {
        cancelPressAfterDrag();
        if (Math.abs(dx) > SWIPE_DISTANCE) latest.current(dx < 0 ? 1 : -1);
      },
    }),
  );
  return responder.panHandlers;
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

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    paddingVertical: 8,
    fontFamily: font.BOLD,
    fontSize: font.xSmall,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
