import type { ComponentType } from 'react';
import { loadUntilItComes } from '../loadUntilItComes';

let Tabs: ComponentType | undefined;

/** The tabs with all that belongs to them are of no use to a person who isn't signed in. */
export const loadSignedInCode = () => loadUntilItComes(() => import('./signedIn'));

export const loadSignedInScreens = async () => {
  const { AuthenticatedNavigator, connectActivityOutcomes, fetchHome } = await loadSignedInCode();
  connectActivityOutcomes();
  await fetchHome();
  Tabs = AuthenticatedNavigator;
};

export const SignedInScreens = () => (Tabs ? <Tabs /> : null);
