import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
  if (isInitializing && wasSignedIn !== false) return wasSignedIn ? <LoadingScreen size="large" /> : null;
  return (
    // An alert about the connection takes Android's launch screen away early: no sign-in may run into the start.
    <View collapsable={false} style={[styles.screens, isInitializing && styles.untouchable]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ screens: { flex: 1 }, untouchable: { pointerEvents: 'none' } });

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
