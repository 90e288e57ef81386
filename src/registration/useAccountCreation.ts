import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NewUser } from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import type { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { type CreationOptions, createAccount } from './createAccount';

const stay = () => undefined;

/** They outlast the screen: a trainer may look at the step before when no clear answer came, and sign up again. */
const keys = new WriteKeys();

/** Makes the account from a screen, which stays until it is clear how that has ended. */
export const useAccountCreation = (navigation: Pick<ScreenProps['navigation'], 'popTo'>) => {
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
    const outcome = await keys.during(() => createAccount(user, options));
    setStage(outcome === 'made' ? 'made' : 'asking');
  };

  return { isRegistering: stage === 'registering', register };
};
