import { startTestServer } from '@/core/api/testServer';
import { createStore } from '../store';
import { refreshProfile, updateUserData } from '.';

it('keeps a change that was saved while an older profile was on its way', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerOlder = server.hold('GET /users/me');
  const refreshed = dispatch(refreshProfile());
  server.answer('PUT /users/me', { city: 'Uppsala' });
  await dispatch(updateUserData({ city: 'Uppsala' }));
  server.answer('GET /users/me', { city: 'Uppsala' });
  answerOlder({ city: 'Visby' });
  await refreshed;
  expect(getState().profile.data?.city).toBe('Uppsala');
});
