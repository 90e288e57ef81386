import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, useEffect } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { colors } from '@/core/theme';
import { backButton } from '@/platform/back-button';
import { useAppSelector } from '@/state/hooks';
import { getIsSignedIn } from '@/state/session';
import { DeepLinkService } from './links';
import { NavigationService, navigationRef } from './NavigationService';
import { NotAuthenticatedNavigator } from './NotAuthenticatedNavigator';
import { openInOtherTab } from './routeResolution';
import { SignedInScreens } from './tabs/SignedInScreens';

const RootStack = createNativeStackNavigator();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

/** One route at a time, so that a sign-in or sign-out leaves nothing of the former screens behind. */
export const Navigator = () => {
  /** Null while the start-up still finds out. */
  const isSignedIn = useAppSelector(getIsSignedIn);
  useEffect(() => {
    if (isSignedIn) DeepLinkService.onSignIn();
    else if (isSignedIn === false) DeepLinkService.onSignOut();
  }, [isSignedIn]);
  useEffect(() => backButton.setGoBack(NavigationService.back), []);

  return (
    <Suspense fallback={<LoadingScreen />}>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        documentTitle={NO_TITLE}
        onReady={NavigationService.handleNavigationReady}
        onStateChange={NavigationService.handleNavigationStateChange}
        onUnhandledAction={openInOtherTab}
      >
        <RootStack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          {isSignedIn ? (
            <RootStack.Screen name="Auth" component={SignedInScreens} />
          ) : (
            <RootStack.Screen name="NonAuth" component={NotAuthenticatedNavigator} />
          )}
        </RootStack.Navigator>
      </NavigationContainer>
    </Suspense>
  );
};

/** The page's own title stays. */
const NO_TITLE = { enabled: false };
