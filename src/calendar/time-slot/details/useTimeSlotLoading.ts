import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ErrorDialog } from '@/components/dialogs/ErrorDialog';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { logUnhandled } from '@/core/log';
import { forgetTimeSlot, getTimeSlotId, loadTimeSlot } from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Keeps this slot in the store while its screen is in front. Without it there is nothing to show: the screen closes. */
export const useTimeSlotLoading = (
  id: string,
  navigation: { isFocused(): boolean },
  onFailure: (error: unknown) => void,
) => {
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector(getTimeSlotId) === id;
  const isFocused = useIsFocused();
  const isMounted = useIsMounted();
  const close = useCloseScreen();
  const newestLoad = useRef<Promise<unknown>>(undefined);
  const [loadsDone, setLoadsDone] = useState(0);

  const fetchTimeSlot = async () => {
    const load = dispatch(loadTimeSlot(id));
    newestLoad.current = load;
    try {
      const answer = await load;
      // A write that ended meanwhile keeps this answer out of the store: then it is asked for again.
      if (newestLoad.current === load && answer.id === id) setLoadsDone((count) => count + 1);
    } catch (e) {
      onFailure(e);
      if (isMounted()) await promiseDialog(ErrorDialog);
      if (isMounted()) close();
      dispatch(forgetTimeSlot());
    }
  };

  const fetchInFront = useEffectEvent(() => {
    // The navigation knows sooner than this screen that it is being left.
    if (navigation.isFocused()) fetchTimeSlot().catch(logUnhandled('TimeSlotDetails'));
  });
  const neededLoad = isFocused && !isLoaded && `${id} ${loadsDone}`;
  useEffect(() => {
    if (neededLoad) fetchInFront();
  }, [neededLoad]);

  return { isLoaded, fetchTimeSlot };
};
