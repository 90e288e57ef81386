import { useCallback, useMemo, useState } from 'react';
import { type DayKey, getToday, monthOf, weekOf } from '@/core/format';
import { useAppSelector } from '@/state/hooks';
import { getHorseEventsAndAnalyses, getHorseEventsError } from '@/state/training-diary';
import { HorseEventCalendar } from '../../HorseEventCalendar';
import { dayGroupsIn, groupByDay } from './dayGroups';

/** The week or the month that the diary shows, and its entries. */
export const useEventsCalendar = () => {
  const [visibleDate, setVisibleDate] = useState(getToday);
  const [isWeekView, onWeekViewChange] = useState(true);
  const horseEventsAndAnalyses = useAppSelector(getHorseEventsAndAnalyses);
  const hasLoadFailed = useAppSelector(getHorseEventsError);

  const onVisibleDateChange = useCallback((date: DayKey) => {
    setVisibleDate(date);
    HorseEventCalendar.loadEventsForMonth(date);
  }, []);

  const reload = () => {
    HorseEventCalendar.loadEventsRefresh();
    // A refresh leaves out the days whose load has failed.
    HorseEventCalendar.loadEventsForMonth(visibleDate);
  };

  const entriesByDay = useMemo(() => groupByDay(horseEventsAndAnalyses), [horseEventsAndAnalyses]);
  const eventsForSelectedPeriod = useMemo(
    () => dayGroupsIn(isWeekView ? weekOf(visibleDate) : monthOf(visibleDate), entriesByDay),
    [entriesByDay, isWeekView, visibleDate],
  );

  return {
    visibleDate,
    onVisibleDateChange,
    isWeekView,
    onWeekViewChange,
    horseEventsAndAnalyses,
    /** Of all that is loaded: the month's grid also shows days of its neighbours. */
    entriesByDay,
    eventsForSelectedPeriod,
    hasLoadFailed,
    reload,
  };
};

export type EventsCalendarState = ReturnType<typeof useEventsCalendar>;
