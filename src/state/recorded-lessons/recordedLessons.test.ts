import { startTestServer } from '@/core/api/testServer';
import { createStore } from '../store';
import { allArchives, deleteArchive } from '.';

it('lists the recordings by id and loses one only when the server has deleted it', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  server.answer('GET /training-sessions/archive/all', { sessions: [{ id: 'a' }, { id: 'b' }] });
  await dispatch(allArchives());

  await expect(dispatch(deleteArchive('a'))).rejects.toThrow();
  expect(Object.keys(getState().archives.all)).toEqual(['a', 'b']);

  server.answer('POST /training-sessions/archive/a/delete', { id: 'a' });
  await dispatch(deleteArchive('a'));
  expect(getState().archives.all).toEqual({ b: { id: 'b' } });

  server.answer('GET /training-sessions/archive/all', { sessions: [] });
  await dispatch(allArchives());
  expect(getState().archives.all).toEqual({});
});
