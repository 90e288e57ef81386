import { useEffect } from 'react';
import { strftime, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getRequiredAction, loadRequiredActions, resetRequiredActions } from '@/state/payout-account';
import { RequiredActionsItem } from './RequiredActionsItem';

export const RequiredActions = () => {
  const dispatch = useAppDispatch();
  const action = useAppSelector(getRequiredAction);
  useEffect(() => {
    dispatch(loadRequiredActions()).catch(logUnhandled('RequiredActions'));
  }, [dispatch]);
  if (!action) return null;

  const { type, deadline } = action;
  return (
    <RequiredActionsItem
      text={t(`RequiredActions.${type}`, deadline ? { date: strftime(deadline, '%B %d') } : undefined)}
      onPress={() => NavigationService.navigate('Payments')}
      onClose={() => dispatch(resetRequiredActions())}
    />
  );
};
