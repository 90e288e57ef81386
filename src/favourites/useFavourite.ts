import { useCallback } from 'react';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isFavourite as selectIsFavourite, toggleToast, updateFavorites } from '@/state/trainers';

/** A trainer's heart. It changes at the press, and back again when the server refuses. */
export const useFavourite = (trainerId: string) => {
  const dispatch = useAppDispatch();
  const isFavourite = useAppSelector(selectIsFavourite(trainerId));
  const change = useCallback(
    (wasFavourite: boolean) => {
      const toggle = { trainerId, isFavourite: wasFavourite };
      dispatch(toggleToast(toggle)).catch(logUnhandled('Favourites'));
      dispatch(updateFavorites(toggle)).catch(logUnhandled('Favourites'));
    },
    [dispatch, trainerId],
  );
  const toggle = useCallback(() => change(isFavourite), [change, isFavourite]);
  return { isFavourite, toggle, remove: () => change(true) };
};
