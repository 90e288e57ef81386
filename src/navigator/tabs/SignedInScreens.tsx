import type { ComponentType } from 'react';
import { connectSessionServices } from '@/state/session';
import { loadUntilItComes } from '../loadUntilItComes';

let Tabs: ComponentType | undefined;

/** The tabs with all that belongs to them are of no use to a person who isn't signed in. */
export const loadSignedInScreens = async () => {
  const { AuthenticatedNavigator, fetchHome } = await loadUntilItComes(() => import('./AuthenticatedNavigator'));
  await fetchHome();
  Tabs = AuthenticatedNavigator;
};

connectSessionServices({ loadScreens: loadSignedInScreens });

export const SignedInScreens = () => (Tabs ? <Tabs /> : null);
