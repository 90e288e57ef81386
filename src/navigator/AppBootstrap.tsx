import { type PropsWithChildren, useEffect } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { logUnhandled } from '@/core/log';
import { useAppSelector } from '@/state/hooks';
import { BootstrapService, connectSessionServices, isAppInitializing } from '@/state/session';
import { fetchLanding } from './NotAuthenticatedNavigator';
import { sessionServices } from './sessionServices';

/** Holds the screens back until the start-up knows who is signed in. */
export const AppBootstrap = ({ children }: PropsWithChildren) => {
  const isInitializing = useAppSelector(isAppInitializing);
  useEffect(() => {
    connectSessionServices(sessionServices);
    BootstrapService.loadDataAfterAppStartup().catch(logUnhandled('AppBootstrap'));
    fetchLanding().catch(logUnhandled('AppBootstrap'));
  }, []);
  return isInitializing ? <LoadingScreen size="large" /> : children;
};
