import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useBookingNews } from '@/activity/useBookingNews';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import type { ActivityRecord } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { getGroupEventDetails, getGroupEvents, holdsGroup, refreshGroupEventDetails } from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CalendarLoader } from '../CalendarLoader';

const logFailure = logUnhandled('GroupEventDetails');

/** The calendar still shows a group that is gone. */
const reloadCalendarIfGone = (bookings: ActivityRecord[]) => {
  if (bookings.length === 0) CalendarLoader.reloadTrainerCalendar().catch(logFailure);
};

/** The bookings of the group lesson that begins at this UTC moment; nothing until this screen's own load is answered. */
export const useGroupEvents = (start: string) => {
  const dispatch = useAppDispatch();
  const events = useAppSelector(getGroupEvents);
  const isHeld = useAppSelector((state) => holdsGroup(state, start));
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = useCallback(() => {
    setStatus('loading');
    dispatch(getGroupEventDetails(start)).then(
      (bookings) => {
        setStatus('loaded');
        reloadCalendarIfGone(bookings);
      },
      (failure) => {
        logFailure(failure);
        setStatus('failed');
      },
    );
  }, [dispatch, start]);
  useEffect(load, [load]);

  const refresh = () => dispatch(refreshGroupEventDetails(start)).then(reloadCalendarIfGone);

  // The return from another app is heard by `useBookingNews` below.
  const hasLeft = useRef(false);
  useFocusBlur(
    () => {
      if (!hasLeft.current) return;
      // A rider may have called the lesson off while the page of a booking was in front.
      if (isHeld) refresh().catch(logFailure);
      // Another tab has opened another group meanwhile.
      else load();
    },
    () => {
      hasLeft.current = true;
    },
  );

  const isShown = status === 'loaded' && isHeld;
  useBookingNews({
    navigation: useNavigation(),
    isShown,
    refresh,
    reload: load,
    logFailure,
  });

  return { events: isShown ? events : null, hasFailed: status === 'failed', load };
};
