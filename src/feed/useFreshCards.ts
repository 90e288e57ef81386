import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { logUnhandled } from '@/core/log';
import { onReturnToApp } from '@/core/onReturnToApp';
import { refreshUserStats } from '@/state/feed';
import { useAppDispatch } from '@/state/hooks';
import { refreshMyHorses } from '@/state/training-diary';

/** For what others changed while the app was away, and for a "today" that is over. */
export const useFreshCards = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(
    () =>
      onReturnToApp(() => {
        if (!navigation.isFocused()) return;
        dispatch(refreshUserStats()).catch(logUnhandled('Feed'));
        dispatch(refreshMyHorses()).catch(logUnhandled('Feed'));
      }),
    [dispatch, navigation],
  );
};
