import { StackActions } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { BookingService } from '@/activity/BookingService';
import { useBookingNews } from '@/activity/useBookingNews';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { ActivityType, failureStatus } from '@/core/api';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import {
  getEventDetailsData,
  getEventDetailsError,
  getEventDetailsLoading,
  getGroupEventDetails,
  isBookingGone,
  loadEventDetails,
  refreshEventDetails,
  resetEventDetails,
} from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CalendarLoader } from '../CalendarLoader';

const logFailure = logUnhandled('EventDetails');

/** Loads the booking, and leaves the screen when it has been answered. */
export const useEventDetails = ({ navigation, route }: ScreenProps<'EventDetails'>) => {
  const { id, trainingType = ActivityType.DIGITAL_TRAINING } = route.params;
  const dispatch = useAppDispatch();
  const held = useAppSelector(getEventDetailsData);
  const isLoading = useAppSelector(getEventDetailsLoading);
  const hasFailed = useAppSelector(getEventDetailsError);
  const isGone = useAppSelector((state) => isBookingGone(state, id)) && hasFailed;
  // The same screen in another tab shares the slice.
  const activity = held?.id === id ? held : null;

  const load = useCallback(() => {
    dispatch(loadEventDetails(trainingType, id)).catch((failure) => {
      logFailure(failure);
      // The calendar still shows it.
      if (failureStatus(failure) === 404) CalendarLoader.reloadTrainerCalendar().catch(logFailure);
    });
  }, [dispatch, trainingType, id]);
  useEffect(() => {
    load();
    return () => dispatch(resetEventDetails());
  }, [dispatch, load]);

  const leftFor = useRef<'invoice' | 'other'>(undefined);
  useFocusBlur(
    () => {
      if (leftFor.current === 'invoice' || (leftFor.current && !activity)) load();
      leftFor.current = undefined;
    },
    () => {
      leftFor.current ??= 'other';
    },
  );

  useBookingNews({
    navigation,
    isShown: activity !== null,
    refresh: () => dispatch(refreshEventDetails(trainingType, id)),
    reload: load,
    logFailure,
  });

  /** Closes this screen and no other, wherever the person is by now; a group without riders goes with it. */
  const close = (isGroupGone: boolean) => {
    const { routes, key } = navigation.getState();
    const place = routes.findIndex((open) => open.key === route.key);
    if (place < 1) return;
    const count = isGroupGone && routes[place - 1]?.name === 'GroupEventDetails' ? 2 : 1;
    navigation.dispatch({ ...StackActions.pop(count), source: route.key, target: key });
  };

  const onAnswered = useEffectEvent(async () => {
    await CalendarLoader.reloadTrainerCalendar();
    const group = activity?.isGroupTraining ? await dispatch(getGroupEventDetails(activity.date)) : undefined;
    close(group?.length === 0);
  });
  const stayOpen = useEffectEvent((failure: unknown) => {
    logFailure(failure);
    // Or the answered booking would offer its answers again.
    if (navigation.isFocused()) load();
  });
  useEffect(
    () =>
      BookingService.addOperationCompleteListener(() => {
        onAnswered().catch(stayOpen);
      }),
    [],
  );

  const createInvoice = () => {
    leftFor.current = 'invoice';
    navigation.navigate('ActivityInvoice', { activityId: id });
  };

  return { activity: isLoading ? null : activity, isGone, hasFailed, load, createInvoice };
};
