import { serve, settle } from '@/core/api/testServer';
import { UserRole } from '@/core/settings';
import { keyValueStore } from '@/platform/key-value';
import { push } from '@/platform/push';
import { store } from '@/state/store';
import { NotificationRationaleModal, Notifications, NotificationsSwitcher, NotNowModal } from '.';

const mockAsk = jest.fn();
jest.mock('@/components/dialogs', () => ({
  ...jest.requireActual('@/components/dialogs'),
  promiseDialog: (...call: unknown[]) => mockAsk(...call),
}));

const { OK, CANCEL } = NotificationRationaleModal.Result;
const { PERMISSION_PN_GENERAL, PERMISSION_PN_DIARY_REMINDER } = NotNowModal;
const KEY = `@TVK:NotNow:${PERMISSION_PN_GENERAL}`;
const HOUR = 3_600_000;
const now = Date.parse('2026-05-01T10:00:00Z');
const clock = jest.spyOn(Date, 'now');

const optIn = jest.spyOn(push, 'optIn').mockReturnValue();

const request = (notNowModal: NotNowModal = PERMISSION_PN_GENERAL) =>
  NotificationsSwitcher.displayContextualRequest({ notNowModal, delayHours: 168 });

const setEnabled = (inProfile: boolean, onPhone: boolean) => {
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', notifications: inProfile } });
  Notifications.pushNotificationsEnabledObservableValue.set(onPhone);
};

beforeEach(async () => {
  jest.clearAllMocks();
  clock.mockReturnValue(now);
  mockAsk.mockResolvedValue(CANCEL);
  setEnabled(false, false);
  await Promise.all(
    [PERMISSION_PN_GENERAL, PERMISSION_PN_DIARY_REMINDER].map((key) => keyValueStore.remove(`@TVK:NotNow:${key}`)),
  );
});

afterAll(() => clock.mockRestore());

it('asks again only when the time that was stored before the answer has come, each prompt for itself', async () => {
  let storedWhenAsked: string | null = null;
  mockAsk.mockImplementation(async () => {
    storedWhenAsked = await keyValueStore.get(KEY);
  });
  await request();
  expect(storedWhenAsked).toBe(String(now + 168 * HOUR));
  clock.mockReturnValue(now + 168 * HOUR - 1);
  await request();
  expect(mockAsk).toHaveBeenCalledTimes(1);
  await request(PERMISSION_PN_DIARY_REMINDER);
  expect(mockAsk).toHaveBeenCalledTimes(2);
  clock.mockReturnValue(now + 168 * HOUR);
  await request();
  expect(mockAsk).toHaveBeenCalledTimes(3);
});

it.each([
  [true, true, 0],
  [true, false, 1],
  [false, true, 1],
])('with notifications %s in the profile and %s on the phone asks %i times', async (inProfile, onPhone, times) => {
  setEnabled(inProfile, onPhone);
  await request();
  expect(mockAsk).toHaveBeenCalledTimes(times);
  expect(await keyValueStore.get(KEY)).toBe(times ? String(now + 168 * HOUR) : null);
});

it('turns notifications on for the phone and the profile, and a refusal by the server reaches only who waits for it', async () => {
  const asked = serve(({ body }) => ({ body }));
  mockAsk.mockResolvedValue(OK);
  await request();
  await settle();
  expect(optIn).toHaveBeenCalledTimes(1);
  expect(asked).toMatchObject([{ method: 'PUT', path: '/users/me', body: { notifications: true } }]);
  expect(store.getState().profile.data?.notifications).toBe(true);

  serve(() => ({ status: 500 }));
  await expect(NotificationsSwitcher.setNotificationsEnabled(true)).rejects.toThrow();
  await request(PERMISSION_PN_DIARY_REMINDER);
  await settle();
});

it('leaves no tag of the other role on the phone', () => {
  const tags: Record<string, string> = {};
  jest.spyOn(push, 'addTags').mockImplementation((added) => Object.assign(tags, added));
  jest.spyOn(push, 'removeTags').mockImplementation((keys) => {
    for (const key of keys) delete tags[key];
  });
  Notifications.setUserEmailAndTags({ id: 'r', type: UserRole.RIDER, email: 'r@a.se' });
  expect(tags).toEqual({ rider_id: 'r', email: 'r@a.se' });
  Notifications.setUserEmailAndTags({ id: 't', type: UserRole.TRAINER, email: 't@a.se' });
  expect(tags).toEqual({ trainer_id: 't', email: 't@a.se' });
});
