import { serve, settle } from '@/core/api/testServer';
import { UserRole } from '@/core/settings';
import { getUserId } from '@/state/profile';
import { logInWithApple } from '@/state/session';
import { createStore } from '@/state/store';
import { completeSignIn } from './completeSignIn';

it('leaves nothing of a sign-in whose data was still loading to the one that replaces it', async () => {
  const never = new Promise<never>(() => undefined);
  let grants = 0;
  serve(({ path }) => {
    if (path === '/training-sessions/archive/all') return never;
    if (path === '/token') grants += 1;
    return grants > 1 ? never : { body: { access_token: 'a', refresh_token: 'r', id: 'anna', type: 'Rider' } };
  });
  const { getState } = createStore();
  void completeSignIn(logInWithApple(UserRole.RIDER, 'of Anna'), 'Apple');
  await settle();
  expect(getUserId(getState())).toBe('anna');
  void completeSignIn(logInWithApple(UserRole.TRAINER, 'of Erik'), 'Apple');
  expect(getUserId(getState())).toBeUndefined();
  expect(getState().login.loading).toBe(true);
});
