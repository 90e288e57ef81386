import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { clampDay } from '@/components/dates/dayLimits';
import { type DayKey, getToday } from '@/core/format';
import { onReturnToApp } from '@/core/onReturnToApp';
import { onBookingPush } from '@/navigator/push/foregroundDecision';
import {
  expireCalendar,
  getAskedCalendar,
  getCalendarError,
  getSelectedDate,
  isCalendarUntouched,
  selectDate,
} from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CalendarLoader } from '../CalendarLoader';

/** The selected day, with the days around it loaded for as long as the screen is open. */
export const useCalendarDays = (isRider: boolean) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [today, setToday] = useState(getToday);
  const minDate = isRider ? today : null;
  const selectedDate = useAppSelector(getSelectedDate);
  const isUntouched = useAppSelector(isCalendarUntouched);
  const error = useAppSelector(getCalendarError);
  // A calendar in another tab shares the days, and takes them along when it closes; a changed booking makes them old.
  const isToBeAsked = useAppSelector((state) => !getAskedCalendar(state) && getCalendarError(state) === null);

  const select = useCallback(
    (day: DayKey) => {
      dispatch(selectDate(clampDay(day, { minDate })));
    },
    [dispatch, minDate],
  );

  const load = useEffectEvent((day: DayKey) => {
    // The app may have been open since yesterday.
    const firstDate = minDate ?? (isUntouched ? today : day);
    if (day < firstDate) select(firstDate);
    else CalendarLoader.loadCalendarForDate(day);
  });
  useEffect(() => {
    if (isFocused) load(selectedDate);
  }, [isFocused, selectedDate]);
  useEffect(() => {
    if (isFocused && isToBeAsked) load(selectedDate);
  }, [isFocused, isToBeAsked, selectedDate]);
  // Who left the app on today's lessons wants those of the new day. A slot opened from here still means the old one.
  const catchUp = useEffectEvent(() => {
    const newToday = getToday();
    if (isFocused && selectedDate === today) select(newToday);
    setToday(newToday);
    dispatch(expireCalendar());
  });
  useEffect(() => onReturnToApp(() => catchUp()), []);
  useEffect(() => onBookingPush(() => dispatch(expireCalendar())), [dispatch]);
  useEffect(() => CalendarLoader.cleanCalendar, []);

  return { selectedDate, minDate, select, error, retry: () => CalendarLoader.loadCalendarForDate(selectedDate) };
};
