import { act } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { settle, startTestServer } from '@/core/api/testServer';
import { sendSignal } from '@/platform/browser/signals';
import { createStore } from '@/state/store';
import PremiumCRM from './PremiumCRM';

const mockNavigation = { isFocused: () => true, addListener: () => () => undefined };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
  useScrollToTop: () => undefined,
}));

it('brings all its figures up to date when the app comes back to it', async () => {
  const server = startTestServer();
  drawScreen(<PremiumCRM />, createStore());
  await act(settle);
  const loads = [...server.requests].sort();
  expect(loads).toContain('GET /statistics/activities/monthly');

  server.requests.length = 0;
  await act(async () => {
    sendSignal('appState', 'background');
    sendSignal('appState', 'active');
    await settle();
  });
  expect([...server.requests].sort()).toEqual(loads);
});
