import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureStatus, failureText } from '@/core/api';
import { t } from '@/core/i18n/first';
import { createLogger, logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import type { RouteParams } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { loginFailed } from '@/state/session';
import { completeSignIn } from './completeSignIn';
import type { ExternalSignIn } from './ExternalSignInResult';
import { showLoginErrorToast } from './LoginErrorToast';
import { takeInvitation } from './launchInvitation';
import type { LandingPanel, useLandingPanel } from './useLandingPanel';

const TAG = 'Landing';
const logger = createLogger(TAG);

const isUnknownAccount = (error: unknown) =>
  failureStatus(error) === 400 &&
  failureText(error, 'error_description')?.toLowerCase().includes('user does not exist') === true;

type Panels = Pick<ReturnType<typeof useLandingPanel>, 'openForm' | 'openRolePickerAsync'>;

/** The roads that lead over more than one panel. */
export const useSignInRoads = ({ openForm, openRolePickerAsync }: Panels) => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [isSigningIn, setSigningIn] = useState(false);
  const invitationToken = useRef<string>(undefined);

  const openRegistration = (role: UserRole, params: RouteParams['RegistrationRider']) =>
    navigation.navigate(role === UserRole.RIDER ? 'RegistrationRider' : 'RegistrationTrainer', params);

  const register = async () => {
    const role = await openRolePickerAsync();
    openForm('HOME');
    if (role) openRegistration(role, { invitationToken: invitationToken.current });
  };

  const signInOutside = async (signIn: ExternalSignIn, role: UserRole) => {
    const result = await signIn(role);
    if (result.isCanceled) return showLoginErrorToast(t('Landing.HOME.SIGN_IN_CANCELLED'));
    if (result.error) return showLoginErrorToast(t(result.error));
    const { signInAction, profilePrefill, method } = result;
    try {
      await completeSignIn(signInAction, method);
    } catch (error) {
      if (isUnknownAccount(error)) {
        logger.trace("SSO user doesn't exist, opening registration");
        // The session took the refusal for a wrong password, and the password panel would say so.
        dispatch(loginFailed(''));
        openRegistration(role, { socialProviderPrefill: profilePrefill, signInMethod: method });
      } else {
        logger.error('Unexpected SSO error', { error, method, profilePrefill });
        showLoginErrorToast(t('General.UNEXPECTED_ERROR'));
      }
    }
  };

  const takeSocialRoad = async (signIn: ExternalSignIn, origin: LandingPanel) => {
    const role = await openRolePickerAsync();
    openForm(origin);
    if (!role) return;
    setSigningIn(true);
    await signInOutside(signIn, role);
    setSigningIn(false);
  };

  const openRegister = () => {
    register().catch(logUnhandled(TAG));
  };

  const openSocialProviderSignIn = (signIn: ExternalSignIn, origin: LandingPanel) => () => {
    takeSocialRoad(signIn, origin).catch(logUnhandled(TAG));
  };

  const acceptInvitation = useEffectEvent((token: string) => {
    invitationToken.current = token;
    openRegister();
  });
  useEffect(() => {
    const followInvitation = async () => {
      const token = await takeInvitation();
      if (token) acceptInvitation(token);
    };
    followInvitation().catch(logUnhandled(TAG));
  }, []);

  return { isSigningIn, openRegister, openSocialProviderSignIn };
};
