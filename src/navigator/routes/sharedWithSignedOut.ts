import type { Route } from '../route';

/** Screens of several stacks that people open before they sign in, too. */
export const sharedWithSignedOut = {
  searchScreen: { name: 'SearchScreen', load: () => import('@/components/searchable-list/SearchScreen') },
  languages: { name: 'Languages', load: () => import('@/components/pickers/Languages') },
  termsRider: { name: 'TermsRider', load: () => import('@/profile/info-pages/Terms') },
  termsTrainer: { name: 'TermsTrainer', load: () => import('@/profile/info-pages/Terms') },
  privacy: { name: 'Privacy', load: () => import('@/profile/info-pages/Privacy') },
} satisfies Record<string, Route>;
