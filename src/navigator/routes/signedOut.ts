import type { StackTable } from '../route';
import { staticScreenHeader } from '../withHeader';
import { sharedWithSignedOut as shared } from './sharedWithSignedOut';

const termsOptions = staticScreenHeader('Profile.TERMS');

export const signedOut: StackTable = {
  hasTabBar: false,
  routes: [
    { name: 'Landing', load: () => import('@/landing/Landing') },
    { name: 'RegistrationRider', load: () => import('@/registration/RegistrationRider') },
    { name: 'RegistrationTrainer', load: () => import('@/registration/RegistrationTrainer') },
    { name: 'RegistrationTrainerStep2', load: () => import('@/registration/trainer/RegistrationTrainerStep2') },
    { name: 'RegistrationTrainerStep3', load: () => import('@/registration/trainer/RegistrationTrainerStep3') },
    { name: 'RegistrationTrainerStep4', load: () => import('@/registration/trainer/RegistrationTrainerStep4') },
    { ...shared.termsRider, options: termsOptions },
    { ...shared.termsTrainer, options: termsOptions },
    { ...shared.privacy, options: staticScreenHeader('Profile.PRIVACY') },
    shared.searchScreen,
    shared.languages,
  ],
};
