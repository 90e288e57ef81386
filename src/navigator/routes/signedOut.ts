import { registrationScreens } from '@/registration';
import { staticScreenHeader } from '../headers/withHeader';
import type { StackTable } from './route';
import { sharedWithSignedOut as shared } from './sharedWithSignedOut';

const termsOptions = staticScreenHeader('Profile.TERMS');

export const signedOut: StackTable = {
  hasTabBar: false,
  routes: [
    { name: 'Landing', load: () => import('@/landing/Landing') },
    { name: 'RegistrationRider', load: registrationScreens.RegistrationRider },
    { name: 'RegistrationTrainer', load: registrationScreens.RegistrationTrainer },
    { name: 'RegistrationTrainerStep2', load: registrationScreens.RegistrationTrainerStep2 },
    { name: 'RegistrationTrainerStep3', load: registrationScreens.RegistrationTrainerStep3 },
    { name: 'RegistrationTrainerStep4', load: registrationScreens.RegistrationTrainerStep4 },
    { ...shared.termsRider, options: termsOptions },
    { ...shared.termsTrainer, options: termsOptions },
    { ...shared.privacy, options: staticScreenHeader('Profile.PRIVACY') },
    shared.searchScreen,
    shared.languages,
  ],
};
