import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useKeyboardAnimatedHeight } from '@/components/dialogs/useKeyboardAnimatedHeight';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { usePortraitOrientation } from '@/components/hooks/usePortraitOrientation';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { BackgroundVideo } from './BackgroundVideo';
import { LoginErrorToast } from './LoginErrorToast';
import { Home } from './panels/Home';
import { Login } from './panels/Login';
import { RestorePassword } from './panels/RestorePassword';
import { RolePickerForm } from './panels/RolePickerForm';
import { SignInLoading } from './SignInLoading';
import { useAppleSignIn } from './sign-in/useAppleSignIn';
import { useFacebookSignIn } from './sign-in/useFacebookSignIn';
import { useGoogleSignIn } from './sign-in/useGoogleSignIn';
import { type LandingPanel, useLandingPanel } from './useLandingPanel';
import { useSignInRoads } from './useSignInRoads';

/** Where everybody begins who isn't signed in. */
export default function Landing({ navigation, route }: ScreenProps<'Landing'>) {
  const bottom = useKeyboardAnimatedHeight();
  usePortraitOrientation();
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <BackgroundVideo />
      <SyncSafeAreaView edges={TOP} style={styles.screen}>
        <Animated.View style={[styles.panel, { marginBottom: bottom }]}>
          <Panel askedFor={route.params?.panel} forgetAsked={() => navigation.setParams({ panel: undefined })} />
        </Animated.View>
      </SyncSafeAreaView>
      <LoginErrorToast />
    </View>
  );
}

type PanelProps = { askedFor?: LandingPanel; forgetAsked: () => void };

const Panel = ({ askedFor, forgetAsked }: PanelProps) => {
  const { panel, openForm, openRolePickerAsync, handleChooseRole } = useLandingPanel();
  const { isSigningIn, openRegister, openSocialProviderSignIn } = useSignInRoads({ openForm, openRolePickerAsync });
  const [apple, google, facebook] = [useAppleSignIn(), useGoogleSignIn(), useFacebookSignIn()];
  const socialButtonsOf = (origin: LandingPanel) => ({
    onAppleSignIn: openSocialProviderSignIn(apple, origin),
    onGoogleSignIn: openSocialProviderSignIn(google, origin),
    onFacebookSignIn: openSocialProviderSignIn(facebook, origin),
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each wish is followed once
  useEffect(() => {
    if (!askedFor) return;
    openForm(askedFor);
    forgetAsked();
  }, [askedFor]);

  if (isSigningIn) return <SignInLoading />;
  switch (panel) {
    case 'HOME':
      return <Home {...socialButtonsOf('HOME')} onSignUp={openRegister} onPasswordSignIn={() => openForm('LOGIN')} />;
    case 'LOGIN':
      return (
        <Login
          {...socialButtonsOf('LOGIN')}
          onBackPress={() => openForm('HOME')}
          onRestorePassword={() => openForm('RESTORE')}
        />
      );
    case 'RESTORE':
      return <RestorePassword handleBackPress={() => openForm('LOGIN')} />;
    case 'ROLE_PICKER':
      return (
        <RolePickerForm
          onRiderPress={() => handleChooseRole(UserRole.RIDER)}
          onTrainerPress={() => handleChooseRole(UserRole.TRAINER)}
          onBackPress={() => handleChooseRole(undefined)}
        />
      );
  }
};

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  panel: { flex: 1 },
});
