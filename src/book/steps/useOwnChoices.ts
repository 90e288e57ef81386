import { useState } from 'react';
import { useFocusBlur } from '@/components/hooks';
import { selectBookingDuration, selectBookingType } from '@/state/booking';
import { getStore } from '@/state/getStore';

/**
 * The store holds the choices of one booking, and another may have been begun since. A step that comes to the front puts
 * back those with which it was opened; `onPutBack` runs after that.
 */
export const useOwnChoices = (onPutBack?: () => void) => {
  const [choices] = useState(() => {
    const { riderBookingType, riderBookingDuration } = getStore().getState();
    return { ...riderBookingType, ...riderBookingDuration };
  });
  const { bookingType, bookingDuration } = choices;
  useFocusBlur(() => {
    const { dispatch } = getStore();
    if (bookingType) dispatch(selectBookingType(bookingType));
    if (bookingDuration) dispatch(selectBookingDuration(bookingDuration));
    onPutBack?.();
  });
  return choices;
};
