import { UserRole } from '@/core/settings';
import { favouritesListNavigationOptions } from '@/favourites/headers';
import { recordingNavigationOptions } from '@/live-lesson/headers';
import type { Route, StackTable } from '../route';
import { withDynamicHeader, withHeader, withWhiteHeader } from '../withHeader';
import { shared } from './shared';

const forEveryone: [Route, ...Route[]] = [
  { name: 'FeedHome', load: () => import('@/feed/Feed'), waitsForFocus: true, hasTabBar: true },
  shared.video,
  { ...shared.viewTrainer, hasTabBar: true },
  shared.chat,
  { name: 'Inbox', load: () => import('@/chat/inbox/Inbox'), hasTabBar: true },
  {
    name: 'Achievements',
    load: () => import('@/achievements/Achievements'),
    options: withWhiteHeader('Feed.MY_ACHIEVEMENTS'),
  },
  {
    name: 'TopicDetails',
    load: () => import('@/topics/screens/TopicDetails'),
    getId: ({ params }) => String(params.id),
    options: withDynamicHeader(),
  },
  {
    name: 'TopicsSeries',
    load: () => import('@/topics/screens/TopicsSeries'),
    getId: ({ params }) => String(params.id),
    options: withWhiteHeader('Feed.TOPICS_SERIES'),
  },
  {
    name: 'TopicsSaved',
    load: () => import('@/topics/screens/TopicsSaved'),
    options: withHeader('Profile.SAVED_TOPICS'),
  },
  {
    name: 'UpdatePassword',
    load: () => import('@/profile/password/UpdatePassword'),
    options: withHeader('Profile.CHANGE_PASSWORD'),
    hasTabBar: true,
  },
  { ...shared.privacy, options: withHeader('Profile.PRIVACY'), hasTabBar: true },
  {
    name: 'Report',
    load: () => import('@/profile/info-pages/Report'),
    options: withHeader('Profile.FEEDBACK'),
    hasTabBar: true,
  },
  {
    name: 'About',
    load: () => import('@/profile/info-pages/About'),
    options: withHeader('Profile.ABOUT'),
    hasTabBar: true,
  },
  shared.searchScreen,
  { ...shared.payments, hasTabBar: true },
  { ...shared.history, hasTabBar: true },
  { ...shared.unpaidInvoice, hasTabBar: true },
  { ...shared.receipt, hasTabBar: true },
  {
    name: 'FAQ',
    load: () => import('@/profile/info-pages/FAQ'),
    options: withHeader('Profile.COMMON_QUESTIONS'),
    hasTabBar: true,
  },
];

const forRiders: Route[] = [
  shared.book,
  shared.bookDuration,
  shared.bookCalendar,
  shared.feedback,
  shared.bookConfirmation,
  {
    name: 'FavouritesList',
    load: () => import('@/favourites/FavouritesList'),
    options: favouritesListNavigationOptions(),
  },
  {
    name: 'MostViewedTrainers',
    load: () => import('@/trainers/lists/MostViewedTrainersScreen'),
    options: withHeader('Feed.MOST_VIEWED_TRAINERS', 'Feed.FEED'),
  },
  {
    name: 'MostBookedTrainers',
    load: () => import('@/trainers/lists/MostBookedTrainersScreen'),
    options: withHeader('Feed.MOST_BOOKED_TRAINERS', 'Feed.FEED'),
  },
  {
    name: 'OnboardingRiderFlow',
    load: () => import('@/onboarding/OnboardingRiderFlow'),
    options: { gestureEnabled: false },
  },
  {
    name: 'AllSuggestedTrainers',
    load: () => import('@/trainers/lists/AllSuggestedTrainers'),
    options: withWhiteHeader('Feed.SUGGESTED_TRAINERS_HEADER'),
  },
  {
    name: 'ChangeRiderInterests',
    load: () => import('@/onboarding/interests/ChangeRiderInterests'),
    options: withWhiteHeader('Profile.CHANGE_INTERESTS'),
  },
  {
    name: 'DisciplinesList',
    load: () => import('@/suggestions/disciplines/DisciplinesList'),
    options: withWhiteHeader('Feed.DISCIPLINES'),
  },
  {
    name: 'DisciplineDetails',
    load: () => import('@/suggestions/disciplines/DisciplineDetails'),
    options: withDynamicHeader(),
  },
  {
    name: 'TopicsForPremium',
    load: () => import('@/topics/screens/TopicsForPremiumScreen'),
    options: withWhiteHeader('Feed.PREMIUM_VIDEOS'),
  },
  { name: 'TovanikClubPartners', load: () => import('@/partner-club/TovanikClubPartners') },
  {
    name: 'YearlySummary',
    load: () => import('@/yearly-summary/YearlySummary'),
    getId: ({ params }) => String(params?.year),
  },
  {
    name: 'RiderProfile',
    load: () => import('@/profile/own-profile/RiderProfile'),
    waitsForFocus: true,
    hasTabBar: true,
  },
  { name: 'EditRiderProfile', load: () => import('@/profile/editor/EditRiderProfile'), hasTabBar: true },
  { ...shared.termsRider, options: withHeader('Profile.TERMS'), hasTabBar: true },
  { name: 'Recordings', load: () => import('@/live-lesson/recordings/List'), options: recordingNavigationOptions },
  { ...shared.streamingQuality, hasTabBar: true },
];

const forTrainers: Route[] = [
  {
    name: 'TrainerProfile',
    load: () => import('@/profile/own-profile/TrainerProfile'),
    waitsForFocus: true,
    hasTabBar: true,
  },
  { name: 'EditTrainerProfile', load: () => import('@/profile/editor/EditTrainerProfile'), hasTabBar: true },
  {
    name: 'TrainerProfileSettings',
    load: () => import('@/profile/settings/TrainerProfileSettings'),
    options: withHeader('Profile.SETTINGS'),
    hasTabBar: true,
  },
  { ...shared.termsTrainer, options: withHeader('Profile.TERMS'), hasTabBar: true },
  {
    name: 'MarketingMaterial',
    load: () => import('@/profile/info-pages/MarketingMaterial'),
    options: withHeader('Profile.MARKETING_MATERIAL'),
    hasTabBar: true,
  },
  { name: 'StripeInfo', load: () => import('@/payments/account-info/StripeInfo') },
  shared.addBank,
  shared.stripeCountriesList,
  shared.payouts,
  shared.productInvoice,
  // A draft opens above the list that it was chosen in, and leads back to it.
  shared.activityInvoice,
  shared.collectiveInvoices,
  shared.riderSearchList,
  shared.languages,
  { name: 'TrainingDurationsList', load: () => import('@/components/pickers/TrainingDurationsList') },
];

export const feed: StackTable = {
  hasTabBar: false,
  routes: [
    ...forEveryone,
    ...forRiders.map((route) => ({ ...route, role: UserRole.RIDER })),
    ...forTrainers.map((route) => ({ ...route, role: UserRole.TRAINER })),
  ],
};
