import dayjs from 'dayjs';
import { memo, useCallback, useMemo } from 'react';
import { CalendarMonthWeek, createDiaryCalendarMarkings } from '@/components/dates';
import type { DiaryCalendarData } from '@/core/api';
import type { DayKey } from '@/core/format';
import { useAppSelector } from '@/state/hooks';
import { getCompletePeriod, getHorseEventsError } from '@/state/training-diary';

export type EventsCalendarProps = {
  eventsAndAnalyses: DiaryCalendarData | null;
  isWeekView: boolean;
  today: DayKey;
  visibleDate: DayKey;
  onVisibleDateChange(date: DayKey): void;
  /** Hears the start of the day on the device. */
  onDayPress(day: Date): void;
};

/** The heaviest drawing of the diary. */
export const EventsCalendar = memo(function EventsCalendar(props: EventsCalendarProps) {
  const { eventsAndAnalyses, isWeekView, today, visibleDate, onVisibleDateChange, onDayPress } = props;
  const completePeriod = useAppSelector(getCompletePeriod);
  const hasLoadFailed = useAppSelector(getHorseEventsError);
  const markedDates = useMemo(
    () => createDiaryCalendarMarkings(eventsAndAnalyses?.events ?? [], eventsAndAnalyses?.analyses ?? [], today),
    [eventsAndAnalyses, today],
  );
  const pressDay = useCallback((day: DayKey) => onDayPress(dayjs(day).toDate()), [onDayPress]);
  return (
    <CalendarMonthWeek
      // The week names the day on which it was built, and would go on naming yesterday.
      key={today}
      isWeek={isWeekView}
      visibleDate={visibleDate}
      onVisibleDateChange={onVisibleDateChange}
      onDayPress={pressDay}
      markedDates={markedDates}
      loadedPeriod={completePeriod}
      displayLoadingAccordingToLoadedPeriod={!hasLoadFailed}
    />
  );
});
