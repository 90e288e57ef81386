import type { ComponentType } from 'react';
import { loadUntilItComes } from '../loadUntilItComes';

let Tabs: ComponentType | undefined;
let code: typeof import('./signedIn') | undefined;

/** The tabs with all that belongs to them are of no use to a person who isn't signed in. */
export const loadSignedInCode = () => loadUntilItComes(() => import('./signedIn'));

/** It is there from the first sign-in on. */
export const signedInCodeIfLoaded = () => code;

export const loadSignedInScreens = async () => {
  code = await loadSignedInCode();
  const { askForFeed, AuthenticatedNavigator, connectActivityOutcomes, fetchHome } = code;
  connectActivityOutcomes();
  askForFeed();
  await fetchHome();
  Tabs = AuthenticatedNavigator;
};

export const SignedInScreens = () => (Tabs ? <Tabs /> : null);
