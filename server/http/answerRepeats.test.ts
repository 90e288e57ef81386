import Fastify from 'fastify';
import type { Account } from '../database/people/records';
import { answerRepeats } from './answerRepeats';

const start = (work: () => Promise<unknown> = async () => {}) => {
  const app = Fastify();
  let made = 0;
  app.addHook('onRequest', async (request) => {
    request.account = request.headers.from ? ({ id: request.headers.from } as Account) : null;
  });
  answerRepeats(app);
  app.post('/:things', async () => {
    await work();
    made += 1;
    return { made };
  });
  return async (key?: string, { from = 'anna', url = '/events' } = {}) =>
    (await app.inject({ method: 'POST', url, headers: { from, ...(key && { 'idempotency-key': key }) } })).json().made;
};

it('carries out a write once for its key, its sender and its address', async () => {
  const post = start();
  expect([await post('a'), await post('a'), await post('b'), await post(), await post()]).toEqual([1, 1, 2, 3, 4]);
  expect([await post('a', { from: 'lisa' }), await post('a', { url: '/horses' }), await post('a')]).toEqual([5, 6, 1]);
  expect([await post('a', { from: '' }), await post('a', { from: '' })]).toEqual([7, 7]);
});

it('lets repeats wait for a write that still runs, and one of them try again when that fails', async () => {
  const work = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 10)));
  work.mockImplementationOnce(() => new Promise((_, reject) => setTimeout(reject, 10, new Error('Busy'))));
  const post = start(work);
  expect(await Promise.all([post('a'), post('a'), post('a')])).toEqual([undefined, 1, 1]);
});
