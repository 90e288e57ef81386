import { useEffect, useEffectEvent } from 'react';
import { failureStatus } from '@/core/api';
import { onReturnToApp } from '@/core/onReturnToApp';

type Page = {
  navigation: { isFocused(): boolean };
  /** Whether the booking is in sight. */
  isShown: boolean;
  refresh(): Promise<unknown>;
  /** Also tells when the booking is gone. */
  reload(): void;
  logFailure(error: unknown): void;
};

/** The rider may have called the lesson off since the trainer put the phone away. */
export const useBookingNews = ({ navigation, isShown, refresh, reload, logFailure }: Page) => {
  const catchUp = useEffectEvent(() => {
    if (!isShown || !navigation.isFocused()) return;
    refresh().catch((failure) => {
      if (failureStatus(failure) === 404 && navigation.isFocused()) reload();
      else logFailure(failure);
    });
  });
  useEffect(() => onReturnToApp(() => catchUp()), []);
};
