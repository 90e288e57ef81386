import { withHeader } from '../headers/withHeader';
import { notBuilt } from './notBuilt';
import type { StackTable } from './route';
import { shared } from './shared';

const termsOptions = withHeader('Profile.TERMS', 'General.END');

export const signedOut: StackTable = {
  hasTabBar: false,
  routes: [
    { name: 'Landing', load: () => import('@/landing/Landing') },
    { name: 'RegistrationRider', load: notBuilt },
    { name: 'RegistrationTrainer', load: notBuilt },
    { name: 'RegistrationTrainerStep2', load: notBuilt },
    { name: 'RegistrationTrainerStep3', load: notBuilt },
    { name: 'RegistrationTrainerStep4', load: notBuilt },
    { ...shared.termsRider, options: termsOptions },
    { ...shared.termsTrainer, options: termsOptions },
    { ...shared.privacy, options: withHeader('Profile.PRIVACY', 'General.END') },
    shared.searchScreen,
    shared.languages,
  ],
};
