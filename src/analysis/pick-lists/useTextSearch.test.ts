import { act, renderHook } from '@testing-library/react';
import { useTextSearch } from './useTextSearch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const startSearching = () => {
  const ends: (() => void)[] = [];
  const search = jest.fn((_text: string) => new Promise<void>((resolve) => ends.push(resolve)));
  const { result, unmount } = renderHook(() => useTextSearch(search, 500));
  return {
    result,
    unmount,
    searched: () => search.mock.calls.flat(),
    type: (text: string) => act(() => result.current.onChangeText(text)),
    pass: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
    answer: () => act(async () => ends.shift()?.()),
  };
};

it('searches once for a burst of typing, and never while a search runs', async () => {
  const { result, searched, type, pass, answer } = startSearching();
  type('a');
  await pass(400);
  type('ann');
  await pass(100);
  expect(searched()).toEqual(['ann']);

  type('anna');
  await pass(2000);
  type('annas');
  expect(searched()).toEqual(['ann']);
  await answer();
  expect(searched()).toEqual(['ann', 'annas']);
  expect(result.current.isExecuting).toBe(true);
  await answer();
  expect(result.current.isExecuting).toBe(false);
});

it('drops the search that waits behind another one when its field goes away', async () => {
  const { unmount, searched, type, pass, answer } = startSearching();
  type('a');
  await pass(500);
  type('an');
  await pass(500);
  unmount();
  await answer();
  expect(searched()).toEqual(['a']);
});
