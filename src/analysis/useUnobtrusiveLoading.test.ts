import { act, renderHook } from '@testing-library/react';
import { sleep } from '@/core/events';
import { useUnobtrusiveLoading } from './useUnobtrusiveLoading';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  [499, [false, false, false]],
  [700, [false, true, false]],
])('shows a job of %i ms as loading only after half a second, also one that fails', async (millis, expected) => {
  const { result } = renderHook(() => useUnobtrusiveLoading());
  const job = result.current[1](() => sleep(millis).then(() => Promise.reject(new Error('refused'))));
  const failure = expect(job).rejects.toThrow('refused');
  const seen = [];
  for (const step of [400, 200, 200]) {
    await act(() => jest.advanceTimersByTimeAsync(step));
    seen.push(result.current[0]);
  }
  await failure;
  expect(seen).toEqual(expected);
});
