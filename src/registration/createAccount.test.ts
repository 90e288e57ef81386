/*
 * Runs `createAccount` against a test server on which one path answers 500, so that the account is
 * made but the sign-in breaks off.
 */
import type { NewUser } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { UserRole } from '@/core/settings';
import { createStore } from '@/state/store';
import { createAccount } from './createAccount';

const tuva = { type: UserRole.TRAINER, email: 'tuva@example.com', password: 'hej' } as NewUser;

// `/token` fails before the photo's turn: 0 uploads, and the message is about the photo.
// `/users/me` fails after it: 1 upload, and the message is about signing in.
it.each([
  ['/token', 0, /your photo was not saved/],
  ['/users/me', 1, /we could not sign you in/],
])('tells a new trainer what is missing when %s fails after the registration', async (failing, uploads, told) => {
  serve(({ path }) => (path === failing ? { status: 500 } : { body: { access_token: 'a', refresh_token: 'r' } }));
  const store = createStore();
  const uploadPhoto = jest.fn(async () => undefined);
  expect(await createAccount(tuva, { uploadPhoto })).toBe('made');
  expect(uploadPhoto).toHaveBeenCalledTimes(uploads);
  expect(store.getState().login.error).toMatch(told);
});
