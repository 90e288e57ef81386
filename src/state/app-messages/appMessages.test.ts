import { startTestServer } from '@/core/api/testServer';
import { logout } from '../session';
import { createStore } from '../store';
import {
  getHeaderBanner,
  getHighlightedElementBounds,
  getHighlightedElementId,
  getShowBanner,
  hideAppBanner,
  highlightOnboardingView,
  loadAppHeaderBanner,
  measuredHighlightedViewBounds,
} from '.';

const bounds = { x: 1, y: 2, width: 3, height: 4 };

it('keeps the hole of the former coach mark until the next view has measured itself', () => {
  const { dispatch, getState } = createStore();
  dispatch(highlightOnboardingView('feedTab'));
  dispatch(measuredHighlightedViewBounds('feedTab', bounds));
  dispatch(highlightOnboardingView('activityTab'));
  dispatch(measuredHighlightedViewBounds('feedTab', { ...bounds, x: 9 }));
  expect(getHighlightedElementId(getState())).toBe('activityTab');
  expect(getHighlightedElementBounds(getState())).toEqual(bounds);

  const held = getState().onboardPopup;
  dispatch(highlightOnboardingView('activityTab'));
  expect(getState().onboardPopup).toBe(held);
});

it('shows a closed banner again to the next person', async () => {
  const { dispatch, getState } = createStore();
  const banner = { text: 'Hello', icon: 'info', screen: 'Info' };
  startTestServer().answer('GET /HeaderBanner/v2', { banner });
  await dispatch(loadAppHeaderBanner());
  dispatch(hideAppBanner());
  expect([getHeaderBanner(getState()), getShowBanner(getState())]).toEqual([banner, false]);
  dispatch(logout());
  expect([getHeaderBanner(getState()), getShowBanner(getState())]).toEqual([null, true]);
});
