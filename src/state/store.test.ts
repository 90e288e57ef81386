import { startTestServer } from '@/core/api/testServer';
import { getStore } from './getStore';
import { loadProfile } from './profile';
import { rootReducer } from './rootReducer';
import { getCompetences, logout } from './session';
import { createStore } from './store';

it('keeps what a former person still gets from the server out of the next one’s sight', async () => {
  const server = startTestServer();
  const answerProfile = server.hold('GET /users/me');
  const answerCompetences = server.hold('GET /competences');
  const store = createStore();
  const requests = [store.dispatch(loadProfile()), store.dispatch(getCompetences())];
  store.dispatch(logout());
  answerProfile({ id: 'anna', type: 'Rider' });
  answerCompetences([{ id: 1, name: 'Dressage' }]);
  expect(await Promise.all(requests)).toEqual([{ id: 'anna', type: 'Rider' }, [{ id: 1, name: 'Dressage' }]]);
  const { shared, login, ...others } = store.getState();
  const { shared: _, login: __, ...empty } = rootReducer(undefined, { type: 'START' });
  expect(others).toEqual(empty);
  expect(shared.competences).toEqual([{ id: 1, name: 'Dressage' }]);
});

it('gives back what a function returns and a plain action itself', () => {
  const store = createStore();
  expect(store.dispatch((_, getState) => getState().login.loading)).toBe(false);
  const action = { type: 'SOMETHING' };
  expect(store.dispatch(action)).toBe(action);
  expect(getStore()).toBe(store);
});
