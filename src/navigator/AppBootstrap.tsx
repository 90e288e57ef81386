import { type PropsWithChildren, useEffect, useState } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';
import { useAppSelector } from '@/state/hooks';
import { BootstrapService, connectSessionServices, isAppInitializing } from '@/state/session';
import { fetchLanding } from './NotAuthenticatedNavigator';
import { sessionServices } from './sessionServices';
import { loadSignedInCode } from './tabs/SignedInScreens';

/** Holds the screens back until the start-up knows who is signed in. */
export const AppBootstrap = ({ children }: PropsWithChildren) => {
  const isInitializing = useAppSelector(isAppInitializing);
  const wasSignedIn = useFormerSignIn();
  useEffect(() => {
    connectSessionServices(sessionServices);
    BootstrapService.loadDataAfterAppStartup().catch(logUnhandled('AppBootstrap'));
  }, []);
  // Without a former sign-in the landing can draw itself behind the launch screen, while the server answers.
  if (!isInitializing || wasSignedIn === false) return children;
  return wasSignedIn ? <LoadingScreen size="large" /> : null;
};

/** Known once the code of the screen that will likely open is there. */
const useFormerSignIn = () => {
  const [wasSignedIn, setWasSignedIn] = useState<boolean>();
  useEffect(() => {
    const fetchLikelyScreen = async () => {
      const hadToken = Boolean(await AppStorage.getRefreshToken());
      await (hadToken ? (await loadSignedInCode()).fetchHome() : fetchLanding());
      setWasSignedIn(hadToken);
    };
    fetchLikelyScreen().catch(logUnhandled('AppBootstrap'));
  }, []);
  return wasSignedIn;
};
