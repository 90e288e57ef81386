/*
 * Runs the popup against a real store, with the version check and the links replaced by spies.
 * Each test first decides what the check answers, then draws the popup and looks for its title.
 * The spies are shared by the tests, so beforeEach restores their answers.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import { links } from '@/platform/links';
import { storeVersion } from '@/platform/store-version';
import { markOnboardingCompleted } from '@/state/profile';
import { logout } from '@/state/session';
import { createStore } from '@/state/store';
import { UpdateAppPopup } from './UpdateAppPopup';

const STORE_URL = 'https://apps.example/tovanik';

const check = jest.spyOn(storeVersion, 'check');
const open = jest.spyOn(links, 'open').mockResolvedValue();

beforeEach(() => {
  // Forgets earlier calls but keeps the resolved answer, so the count of 0 further down holds in
  // whatever order the tests run.
  open.mockClear();
  check.mockResolvedValue({ isNeeded: true, storeUrl: STORE_URL });
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
});

/**
 * The popup stays hidden until the profile counts as onboarded, which takes an answered PUT.
 */
const createOnboarded = async () => {
  const store = createStore();
  startTestServer().answer('PUT /users/me', { onboarded: true });
  await store.dispatch(markOnboardingCompleted());
  return store;
};

/**
 * The async act lets the check's promise settle before a test looks at the screen.
 */
const show = (store: ReturnType<typeof createStore>) => act(async () => drawScreen(<UpdateAppPopup />, store));

const isShown = () => screen.queryByText('New version available') !== null;
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));

test('opens the store once and stays away until the next person signs in', async () => {
  const store = await createOnboarded();
  const { unmount } = await show(store);
  await press('Update');
  expect(open).toHaveBeenCalledWith(STORE_URL);
  expect(isShown()).toBe(false);
  unmount();
  await show(store);
  expect(isShown()).toBe(false);
  await act(async () => store.dispatch(logout()));
  expect(store.getState().updateAppMessage.updateAppMessageClosed).toBe(false);
});

test('closes without opening anything when the update has gone meanwhile', async () => {
  await show(await createOnboarded());
  // Changed after drawing and before the press: the first check said yes, the second one says no.
  check.mockResolvedValue({ isNeeded: false, storeUrl: '' });
  await press('Update');
  expect([open.mock.calls.length, isShown()]).toEqual([0, false]);
});

test('nobody is asked during the onboarding or after a failed check', async () => {
  const { unmount } = await show(createStore());
  expect(isShown()).toBe(false);
  unmount();
  // Lasts until the next beforeEach, and makes the check on mounting fail for an onboarded user.
  check.mockRejectedValue(new Error('The app store answered 503.'));
  await show(await createOnboarded());
  expect(isShown()).toBe(false);
});
