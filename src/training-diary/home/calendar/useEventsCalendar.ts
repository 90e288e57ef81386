import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { covers, type DayKey, getToday, isInPeriod, monthOf, weekOf } from '@/core/format';
import { onReturnToApp } from '@/core/onReturnToApp';
import { useAppSelector } from '@/state/hooks';
import { getCompletePeriod, getHorseEventsAndAnalyses, getHorseEventsError } from '@/state/training-diary';
import { HorseEventCalendar } from '../../HorseEventCalendar';
import { UnfinishedGpsTracker } from '../../UnfinishedGpsTracker';
import { dayGroupsIn, groupByDay } from './dayGroups';

/** The week or the month that the diary shows, and its entries. */
export const useEventsCalendar = () => {
  const [today, setToday] = useState(getToday);
  const [visibleDate, setVisibleDate] = useState(today);
  const [isWeekView, onWeekViewChange] = useState(true);
  const horseEventsAndAnalyses = useAppSelector(getHorseEventsAndAnalyses);
  const completePeriod = useAppSelector(getCompletePeriod);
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

  const shownPeriod = useMemo(
    () => (isWeekView ? weekOf(visibleDate) : monthOf(visibleDate)),
    [isWeekView, visibleDate],
  );

  // Whoever shares the horse may have changed its days meanwhile, and the app may have been away since yesterday.
  const catchUp = useEffectEvent(() => {
    const newToday = getToday();
    const day = newToday !== today && isInPeriod(today, shownPeriod) ? newToday : visibleDate;
    setToday(newToday);
    setVisibleDate(day);
    // A phone that has just woken often has no network yet.
    HorseEventCalendar.loadEventsQuietly(day);
  });
  useEffect(() => onReturnToApp(() => catchUp()), []);
  useEffect(() => UnfinishedGpsTracker.completedEmitter.addListener(() => catchUp()), []);

  const entriesByDay = useMemo(() => groupByDay(horseEventsAndAnalyses), [horseEventsAndAnalyses]);
  const eventsForSelectedPeriod = useMemo(() => dayGroupsIn(shownPeriod, entriesByDay), [entriesByDay, shownPeriod]);

  return {
    today,
    visibleDate,
    onVisibleDateChange,
    isWeekView,
    onWeekViewChange,
    horseEventsAndAnalyses,
    /** Of all that is loaded: the month's grid also shows days of its neighbours. */
    entriesByDay,
    eventsForSelectedPeriod,
    hasLoadFailed,
    isPeriodLoaded: !hasLoadFailed && covers(completePeriod, shownPeriod),
    reload,
  };
};

export type EventsCalendarState = ReturnType<typeof useEventsCalendar>;
