import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NewUser } from '@/core/api';
import type { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { type CreationOptions, createAccount } from './createAccount';

const stay = () => undefined;

/** Makes the account from a screen, which stays until it is clear how that has ended. */
export const useAccountCreation = (navigation: Pick<ScreenProps['navigation'], 'popTo'>) => {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState<'asking' | 'registering' | 'made'>('asking');
  const [role, setRole] = useState<UserRole>();
  // Whoever left now would be signed in a moment later, out of nowhere, and a trainer's photo would be gone.
  usePreventRemove(stage === 'registering', stay);

  // Not before the screen may be left again.
  useEffect(() => {
    if (stage === 'made') navigation.popTo('Landing', { panel: 'LOGIN', role });
  }, [stage, role, navigation]);

  const register = async (user: NewUser, options?: CreationOptions) => {
    setRole(user.type);
    setStage('registering');
    const outcome = await dispatch(() => createAccount(user, options));
    setStage(outcome === 'made' ? 'made' : 'asking');
  };

  return { isRegistering: stage === 'registering', register };
};
