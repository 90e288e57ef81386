import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { addWeeks, type DayKey, isoWeekNumber, startOfWeek, weeksBetween } from '@/core/format';
import { shortMonthName } from './calendarNames';
import type { DayMarkings } from './DayDots';
import { FastWeekCalendar, FastWeekCalendarDaysTitle } from './FastWeekCalendar';
import { InfinitePager, type InfinitePagerHandle } from './InfinitePager';
import { PagingArrow } from './PagingArrow';
import { WeekViewHeader, weekTitle } from './WeekViewHeader';

type Props = {
  visibleDate: DayKey;
  /** Hears the Monday of each week that the carousel turns to. */
  onWeekDateChange(date: DayKey): void;
  onDayPress(date: DayKey): void;
  markedDates: DayMarkings;
  minDate?: DayKey | null;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

const FOLLOW_DELAY = 500;

export const WeekCalendarCarousel = ({ visibleDate, onWeekDateChange, ...days }: Props) => (
  <Weeks {...useWeekPaging(visibleDate, onWeekDateChange)} {...days} />
);

type WeeksProps = ReturnType<typeof useWeekPaging> & Omit<Props, 'visibleDate' | 'onWeekDateChange'>;

/** Isn't drawn again when the owner's date follows the week shown. */
const Weeks = memo(function Weeks({
  pager,
  anchor,
  week,
  onWeekChange,
  onDayPress,
  markedDates,
  minDate,
  isLoading,
  style,
}: WeeksProps) {
  const windowWidth = useWindowDimensions().width;
  const [ownWidth, setOwnWidth] = useState(0);
  const minWeek = minDate ? weeksBetween(anchor, minDate) : undefined;

  const arrowTo = (step: 1 | -1) => {
    const day = addWeeks(anchor, week + step);
    return {
      label: `${isoWeekNumber(day)} (${shortMonthName(day)})`,
      accessibilityLabel: weekTitle(day),
      onPress: () => pager.current?.scrollToItem(pager.current.getCurrentItem() + step),
    };
  };

  const renderWeek = (item: number) => {
    const date = item === 0 ? anchor : startOfWeek(addWeeks(anchor, item));
    return (
      <View style={styles.page}>
        <WeekViewHeader currentDate={date} isLoading={isLoading} />
        <FastWeekCalendarDaysTitle style={styles.dayNames} />
        <FastWeekCalendar date={date} onDayPress={onDayPress} markedDates={markedDates} minDate={minDate} />
      </View>
    );
  };

  return (
    <View
      // A hidden screen measures nothing in a browser.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setOwnWidth(layout.width)}
      style={[styles.carousel, style]}
    >
      <InfinitePager
        ref={pager}
        initialItem={0}
        itemWidth={ownWidth || windowWidth}
        minItem={minWeek}
        renderItem={renderWeek}
        onItemChange={onWeekChange}
      />
      <PagingArrow
        {...arrowTo(-1)}
        direction="left"
        disabled={minWeek !== undefined && week <= minWeek}
        style={[styles.arrow, styles.left]}
      />
      <PagingArrow {...arrowTo(1)} direction="right" style={[styles.arrow, styles.right]} />
    </View>
  );
});

/** Weeks are counted from the one in which the carousel opened. */
const useWeekPaging = (visibleDate: DayKey, onWeekDateChange: Props['onWeekDateChange']) => {
  const pager = useRef<InfinitePagerHandle>(null);
  const [anchor] = useState(visibleDate);
  const [week, setWeek] = useState(0);
  const followTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const report = useRef(onWeekDateChange);
  report.current = onWeekDateChange;

  const onWeekChange = useCallback(
    (item: number) => {
      // Otherwise the owner's date, still the one from before this turn, could turn the page back.
      clearTimeout(followTimer.current);
      setWeek(item);
      report.current(startOfWeek(addWeeks(anchor, item)));
    },
    [anchor],
  );

  useEffect(() => {
    followTimer.current = setTimeout(() => {
      const item = weeksBetween(anchor, visibleDate);
      if (item !== pager.current?.getCurrentItem()) pager.current?.scrollToItem(item);
    }, FOLLOW_DELAY);
    return () => clearTimeout(followTimer.current);
  }, [anchor, visibleDate]);

  return { pager, anchor, week, onWeekChange };
};

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden' },
  page: { paddingTop: 5, paddingBottom: space.small, paddingHorizontal: space.xLarge },
  dayNames: { marginTop: space.medium },
  arrow: { position: 'absolute', top: 0, backgroundColor: 'white' },
  left: { left: 0 },
  right: { right: 0 },
});
