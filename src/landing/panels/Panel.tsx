import { useEffect } from 'react';
import { sleep } from '@/core/events';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import { withLazyLoading } from '@/navigator/withLazyLoading';
import { useAppleSignIn } from '../sign-in/useAppleSignIn';
import { useFacebookSignIn } from '../sign-in/useFacebookSignIn';
import { useGoogleSignIn } from '../sign-in/useGoogleSignIn';
import type { LandingPanel, useLandingPanel } from '../useLandingPanel';
import type { useSignInRoads } from '../useSignInRoads';
import { Home } from './Home';
import { RolePickerForm } from './RolePickerForm';
import { SignInLoading } from './SignInLoading';

// The forms bring a good deal of code along that the first panel does without.
const Login = withLazyLoading(async () => ({ default: (await import('./Login')).Login }), null);
const RestorePassword = withLazyLoading(
  async () => ({ default: (await import('./RestorePassword')).RestorePassword }),
  null,
);

/** Not before the first panel has been drawn; whoever is quicker waits a moment for the form. */
const fetchForms = async () => {
  await sleep(1000);
  await Promise.all([Login.fetch(), RestorePassword.fetch()]);
};

type Props = { panels: ReturnType<typeof useLandingPanel>; roads: ReturnType<typeof useSignInRoads> };

export const Panel = ({ panels: { panel, role, openForm, handleChooseRole }, roads }: Props) => {
  const [apple, google, facebook] = [useAppleSignIn(), useGoogleSignIn(), useFacebookSignIn()];
  const socialButtonsOf = (origin: LandingPanel) => ({
    onAppleSignIn: roads.openSocialProviderSignIn(apple, origin),
    onGoogleSignIn: roads.openSocialProviderSignIn(google, origin),
    onFacebookSignIn: roads.openSocialProviderSignIn(facebook, origin),
  });
  useEffect(() => {
    fetchForms().catch(logUnhandled('Landing'));
  }, []);

  if (roads.isSigningIn) return <SignInLoading />;
  switch (panel) {
    case 'HOME':
      return (
        <Home {...socialButtonsOf('HOME')} onSignUp={roads.openRegister} onPasswordSignIn={() => openForm('LOGIN')} />
      );
    case 'LOGIN':
      return (
        <Login
          // Also when the panel stood open behind the registration that leads here.
          key={role}
          role={role}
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
