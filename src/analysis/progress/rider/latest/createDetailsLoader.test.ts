/*
 * Drives the loader with fake time against a test server, to check how ids are grouped and how a
 * failure spreads.
 */
import { serve } from '@/core/api/testServer';
import { createDetailsLoader } from './createDetailsLoader';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('sends the ids of half a second together, and fails only the batch whose request failed', async () => {
  // The first request gets the error and the second the details, which leave out 'd' on purpose.
  const answers = [{ status: 500 }, { body: { details: [{ id: 'c', deviations: [] }] } }];
  const asked = serve(() => answers.shift() ?? {});
  const load = createDetailsLoader();

  // Settling the promises right away keeps the rejections handled while the clock moves on.
  const first = Promise.allSettled([load('a'), load('b')]);
  await jest.advanceTimersByTimeAsync(499);
  // At 499 ms the batch is still open, so 'a' joins it. The wait counts from the first id and is
  // not extended: 1 ms later the request goes out.
  const repeated = Promise.allSettled([load('a')]);
  await jest.advanceTimersByTimeAsync(1);
  const second = Promise.all([load('c'), load('d')]);
  await jest.advanceTimersByTimeAsync(500);

  expect([...(await first), ...(await repeated)].map(({ status }) => status)).toEqual(Array(3).fill('rejected'));
  // An id that the answer lacks gives undefined instead of an error.
  expect(await second).toEqual([{ id: 'c', deviations: [] }, undefined]);
  // Repeated ids are sent as they came, without merging.
  expect(asked.map(({ body }) => body)).toEqual([{ analysesIds: ['a', 'b', 'a'] }, { analysesIds: ['c', 'd'] }]);
});
