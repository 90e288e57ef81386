import { useState } from 'react';
import { useReturn } from '@/components/hooks/useEachView';
import { formatLongDay } from '@/core/format';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getRequiredAction, refreshRequiredActions, resetRequiredActions } from '@/state/payout-account';
import { RequiredActionsItem } from './RequiredActionsItem';

/** The start loads the first one, so that it doesn't push the feed's cards down. */
export const RequiredActions = () => {
  const dispatch = useAppDispatch();
  const action = useAppSelector(getRequiredAction);
  // An answer may still be on its way when the cross is pressed.
  const [isClosed, setIsClosed] = useState(false);
  const isShown = action !== null && !isClosed;

  // Who comes back from paying must not be told that the invoice is unpaid.
  useReturn(() => {
    if (isShown) dispatch(refreshRequiredActions()).catch(logUnhandled('RequiredActions'));
  });
  if (!isShown) return null;

  const close = () => {
    setIsClosed(true);
    dispatch(resetRequiredActions());
  };
  const { type, deadline } = action;
  return (
    <RequiredActionsItem
      text={t(`RequiredActions.${type}`, deadline ? { date: formatLongDay(deadline) } : undefined)}
      onPress={() => NavigationService.navigate('Payments')}
      onClose={close}
    />
  );
};
