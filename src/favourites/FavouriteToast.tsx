import { useState } from 'react';
import { space } from '@/components/design';
import { ToastView } from '@/components/toasts/ToastView';
import { TrainerAddedPopup } from '@/components/toasts/TrainerAddedPopup';
import { logUnhandled } from '@/core/log';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getFavouriteToast, updateFavorites } from '@/state/trainers';

/** Lies over the bottom of every screen with a heart: tells of the last change, with its undo or its explanation. */
export const FavouriteToast = () => {
  const dispatch = useAppDispatch();
  const toast = useAppSelector(getFavouriteToast);
  const { bottom } = useSafeAreaInsets();
  const [isExplained, setExplained] = useState(false);

  const addAgain = (trainerId: string) =>
    dispatch(updateFavorites({ trainerId, isFavourite: false })).catch(logUnhandled('Favourites'));

  return (
    <>
      {toast && (
        <ToastView
          isFavourite={toast.isFavourite}
          onCancelPress={() => addAgain(toast.trainerId)}
          onDetailsPress={() => setExplained(true)}
          style={bottom > space.xLarge && { bottom }}
        />
      )}
      {isExplained && <TrainerAddedPopup onClose={() => setExplained(false)} />}
    </>
  );
};
