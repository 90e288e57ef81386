import { settings } from '@/core/settings';
import { findMatchingDeepLink } from './findMatchingDeepLink';

const opened = (url: string) => {
  const { deepLink, params } = findMatchingDeepLink(url) ?? {};
  return deepLink && [deepLink.screen ?? deepLink.path, { ...params }];
};

const universal = (rest: string) => `${settings.universalLinkPrefix}${rest}`;

it.each([
  ['tovanik://feed', 'FeedHome', {}],
  ['tovanik://movie?id=42', 'TopicDetails', { id: '42' }],
  ['tovanik://mypage/profile?trainerId=a%2Fb&book=true', 'mypage/profile', { trainerId: 'a/b', book: 'true' }],
  ['tovanik://summary-2023', 'YearlySummary', { year: '2023' }],
  ['tovanik://my-summary-7?year=1999', 'YearlySummary', { year: '1999' }],
  ['tovanik://brovale-result?id=1&id=2&id_token=a==', 'brovale-result', { id: '2', id_token: 'a==' }],
  ['tovanik://feed?__proto__=1&toString=x+y&&flag', 'FeedHome', { ['__proto__']: '1', toString: 'x+y', flag: '' }],
  [universal('korvaneAnalyticsList?tab=2'), 'MyAnalytics', { tab: '2' }],
  [universal('korvaneAnalytics?').replace('https', 'http'), 'ToolsHome', {}],
])('%s opens %s', (url, place, params) => {
  expect(opened(url)).toEqual([place, params]);
});

it.each([
  '',
  'tovanik://',
  'tovanik://feed?',
  'tovanik://feed/',
  'TOVANIK://feed',
  'https://example.com/feed',
  universal('korvaneanalytics'),
  'tovanik://movie?id=%E0%A4%A',
])('%s leads nowhere', (url) => {
  expect(findMatchingDeepLink(url)).toBeUndefined();
});
