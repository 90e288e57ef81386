import { createPager } from './createPager';

jest.mock('@/core/log', () => ({ logUnhandled: () => () => undefined }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

type Play = { answer?: (skip: number) => Promise<unknown>; hasMore?: () => boolean; onDrawn?: () => void };

const start = async ({ answer = async () => undefined, hasMore = () => true, onDrawn }: Play = {}) => {
  const skips: number[] = [];
  let isLoading = false;
  const load = async (_: number, skip: number) => {
    skips.push(skip);
    isLoading = true;
    await answer(skip).finally(() => {
      isLoading = false;
    });
    onDrawn?.();
  };
  const pager = createPager(load, { isLoading: () => isLoading, hasMore });
  await pass(0);
  return { ...pager, skips };
};

it('folds a burst into one page at once and one a second later, unless the list has started over', async () => {
  const { next, stop, skips } = await start();
  next();
  next();
  next();
  await pass(999);
  expect(skips).toEqual([0, 5]);
  await pass(1);
  expect(skips).toEqual([0, 5, 10]);
  next();
  stop();
  await pass(5000);
  expect(skips).toEqual([0, 5, 10]);
});

it.each([
  ['first', 0, [0, 0, 5, 10]],
  ['next', 5, [0, 5, 5, 10]],
])('asks for a failed %s page again', async (_, failing, expected) => {
  const toFail = new Set([failing]);
  const { next, skips } = await start({
    answer: async (skip) => {
      if (toFail.delete(skip)) throw new Error('Refused');
    },
  });
  for (let round = 0; round < 3; round += 1) {
    next();
    await pass(1000);
  }
  expect(skips).toEqual(expected);
});

it('asks for nothing while a page is on its way, nor after the last', async () => {
  let hasMore = true;
  const { next, skips } = await start({
    answer: (skip) => new Promise((resolve) => setTimeout(resolve, skip * 1000)),
    hasMore: () => hasMore,
  });
  next();
  next();
  await pass(5000);
  hasMore = false;
  next();
  await pass(5000);
  expect(skips).toEqual([0, 5]);
});

it('goes on when the page that has just come ends in sight', async () => {
  const list = { next: () => {} };
  const { next, skips } = await start({
    answer: () => new Promise((resolve) => setTimeout(resolve, 10)),
    onDrawn: () => list.next(),
  });
  list.next = next;
  await pass(10);
  expect(skips).toEqual([0, 5]);
});
