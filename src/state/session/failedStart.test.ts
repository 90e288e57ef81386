import { getProfileData } from '@/core/api';
import { type Asked, serve, settle } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { UserRole } from '@/core/settings';
import { keyValueStore } from '@/platform/key-value';
import { createStore } from '../store';
import { BootstrapService, getIsSignedIn, logInWithPassword, loginCompleted } from '.';

it('renews tokens and notices a refused renewal also after a start that failed early', async () => {
  let grants: object[] = [{ status: 500 }];
  const refusesOld = ({ headers }: Asked) => headers.Authorization === 'Bearer old';
  serve((request) => {
    if (request.path === '/token') return grants.shift() ?? { status: 500 };
    return refusesOld(request) ? { status: 401 } : { body: { id: 'anna' } };
  });
  TokenStore.clearTokens();
  await settle();
  jest.spyOn(keyValueStore, 'get').mockRejectedValueOnce(new Error('Unreadable'));
  const store = createStore();
  await BootstrapService.loadDataAfterAppStartup();

  grants = ['old', 'new'].map((access_token) => ({ body: { access_token, refresh_token: `with ${access_token}` } }));
  await store.dispatch(logInWithPassword(UserRole.RIDER, 'anna@example.com', 'x'));
  expect(await getProfileData()).toEqual({ id: 'anna' });

  grants = [
    { body: { access_token: 'old', refresh_token: 'ended' } },
    { status: 400, body: { error: 'invalid_grant' } },
  ];
  await store.dispatch(logInWithPassword(UserRole.RIDER, 'anna@example.com', 'x'));
  store.dispatch(loginCompleted());
  await expect(getProfileData()).rejects.toMatchObject({ response: { status: 401 } });
  expect(getIsSignedIn(store.getState())).toBe(false);
});
