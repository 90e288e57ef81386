import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { covers, type DayKey, type DayPeriod, monthOf, weekOf } from '@/core/format';
import type { CalendarTheme } from './calendarTheme';
import type { DayMarkings } from './DayDots';
import { DottedMonth } from './DottedMonth';
import { clampDay } from './dayLimits';
import { WeekCalendarCarousel } from './WeekCalendarCarousel';

type Props = {
  isWeek: boolean;
  visibleDate: DayKey;
  onVisibleDateChange(date: DayKey): void;
  /** Hears `minDate` for a day before it. */
  onDayPress(date: DayKey): void;
  markedDates: DayMarkings;
  /** For the month view. */
  theme?: Partial<CalendarTheme>;
  minDate?: DayKey | null;
  isLoading?: boolean;
  /** Also shows the indicator while the week or month reaches outside `loadedPeriod`. */
  displayLoadingAccordingToLoadedPeriod?: boolean;
  loadedPeriod?: DayPeriod | null;
};

/** A month grid or a carousel of weeks. The date is its owner's. */
export const CalendarMonthWeek = memo(function CalendarMonthWeek({
  isWeek,
  visibleDate,
  onVisibleDateChange,
  onDayPress,
  markedDates,
  theme,
  minDate,
  isLoading = false,
  displayLoadingAccordingToLoadedPeriod = false,
  loadedPeriod,
}: Props) {
  const pressDay = useCallback((day: DayKey) => onDayPress(clampDay(day, { minDate })), [onDayPress, minDate]);
  const isMissing =
    displayLoadingAccordingToLoadedPeriod && !covers(loadedPeriod, isWeek ? weekOf(visibleDate) : monthOf(visibleDate));
  const shared = { visibleDate, markedDates, minDate, onDayPress: pressDay, isLoading: isLoading || isMissing };
  return isWeek ? (
    <WeekCalendarCarousel {...shared} onWeekDateChange={onVisibleDateChange} style={styles.week} />
  ) : (
    <DottedMonth {...shared} onVisibleDateChange={onVisibleDateChange} theme={theme} />
  );
});

const styles = StyleSheet.create({ week: { marginTop: 12 } });
