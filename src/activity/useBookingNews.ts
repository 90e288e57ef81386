import { useEffect, useEffectEvent } from 'react';
import { failureStatus } from '@/core/api';
import { onReturnToApp } from '@/core/onReturnToApp';
import { onBookingPush } from '@/navigator/push/foregroundDecision';
import { getChangeCount } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';

type Page = {
  navigation: { isFocused(): boolean };
  /** Whether the booking is in sight. */
  isShown: boolean;
  refresh(): Promise<unknown>;
  /** Also tells when the booking is gone. */
  reload(): void;
  logFailure(error: unknown): void;
};

/** The rider may call the lesson off while its page is open, also with the phone put away. */
export const useBookingNews = ({ navigation, isShown, refresh, reload, logFailure }: Page) => {
  const catchUp = useEffectEvent(() => {
    if (!isShown || !navigation.isFocused()) return;
    refresh().catch((failure) => {
      if (failureStatus(failure) === 404 && navigation.isFocused()) reload();
      else logFailure(failure);
    });
  });
  // What the person has changed on another page may be saved only after the return to this one.
  const changeCount = useAppSelector(getChangeCount);
  useEffect(() => {
    if (changeCount > 0) catchUp();
  }, [changeCount]);
  useEffect(() => onReturnToApp(() => catchUp()), []);
  useEffect(() => onBookingPush(() => catchUp()), []);
};
