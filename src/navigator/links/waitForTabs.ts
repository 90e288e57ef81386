import { AuthEvents } from '@/state/session';
import { navigationRef } from '../NavigationService';

const doTabsStand = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.some(({ name, state }) => name === 'Auth' && state);

/** A sign-in is known a moment before its screens are drawn; until then nothing can be opened on them. */
export const waitForTabs = () =>
  new Promise<void>((resolve, reject) => {
    const stops: (() => void)[] = [];
    const end = (settle: () => void) => {
      for (const stop of stops) stop();
      settle();
    };
    const check = () => doTabsStand() && end(resolve);
    stops.push(
      navigationRef.addListener('state', check),
      AuthEvents.signedOut.addListener(() => end(() => reject(new Error('Signed out')))),
    );
    check();
  });
