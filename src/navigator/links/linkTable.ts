import { settings } from '@/core/settings';
import type { DeepLink, DeepLinkMatch } from './deepLink';

const universalLink = (name: string) => `${settings.universalLinkPrefix}${name}`;

const handleProfileDeepLink = async (match: DeepLinkMatch) =>
  (await import('./handleProfileDeepLink')).handleProfileDeepLink(match);

const handleBrovaleResultDeepLink = async (match: DeepLinkMatch) =>
  (await import('./handleBrovaleResultDeepLink')).handleBrovaleResultDeepLink(match);

/** The first row that fits a link wins. */
export const linkTable: readonly DeepLink[] = [
  { path: 'feed', screen: 'FeedHome' },
  { path: 'home', screen: 'FeedHome' },
  { path: 'movie', screen: 'TopicDetails' },
  { path: 'myactivities', screen: 'ActivityHome' },
  { path: 'searchtrainers/trainers', screen: 'TrainersHome' },
  { path: 'diary', screen: 'TrainingDiaryHome' },
  { path: 'mypage/profile', handlerFunction: handleProfileDeepLink },
  { path: 'mypayments', screen: 'Payments' },
  // The payment provider sends trainers back to these two; the payments screen listens for them.
  { path: 'mypayments/connect/success', screen: 'Payments' },
  { path: 'mypayments/connect/expired', screen: 'Payments' },
  { path: 'tovanik-club', screen: 'TovanikClubPartners' },
  { path: /summary-(?<year>\d+)/, screen: 'YearlySummary' },
  { path: 'korvane-analytics', link: universalLink('korvaneAnalytics'), screen: 'ToolsHome' },
  { path: 'korvane-analytics/list', link: universalLink('korvaneAnalyticsList'), screen: 'MyAnalytics' },
  {
    path: 'brovale-result',
    link: universalLink('brovaleResult'),
    handlerFunction: handleBrovaleResultDeepLink,
    isAnonymous: true,
  },
];
