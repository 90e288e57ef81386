import { type PropsWithChildren, useEffect } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';
import { useAppSelector } from '@/state/hooks';
import { BootstrapService, connectSessionServices, isAppInitializing } from '@/state/session';
import { fetchLanding } from './NotAuthenticatedNavigator';
import { sessionServices } from './sessionServices';
import { loadSignedInCode } from './tabs/SignedInScreens';

/** For the time while the start-up finds out whether the former sign-in still holds. */
const fetchLikelyScreen = async () => {
  const wasSignedIn = Boolean(await AppStorage.getRefreshToken());
  await (wasSignedIn ? (await loadSignedInCode()).fetchHome() : fetchLanding());
};

/** Holds the screens back until the start-up knows who is signed in. */
export const AppBootstrap = ({ children }: PropsWithChildren) => {
  const isInitializing = useAppSelector(isAppInitializing);
  useEffect(() => {
    connectSessionServices(sessionServices);
    BootstrapService.loadDataAfterAppStartup().catch(logUnhandled('AppBootstrap'));
    fetchLikelyScreen().catch(logUnhandled('AppBootstrap'));
  }, []);
  return isInitializing ? <LoadingScreen size="large" /> : children;
};
