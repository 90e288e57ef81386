import { act, renderHook } from '@testing-library/react';
import { sendSignal } from '@/platform/browser/signals';
import { noProgress } from './trackPositions';
import { useShownProgress } from './useShownProgress';

test('a ride in a pocket is drawn once, at the return', () => {
  const onRender = jest.fn();
  const { result } = renderHook(() => {
    onRender();
    return useShownProgress();
  });
  const ride = (distanceKm: number) => act(() => result.current.showProgress({ ...noProgress, distanceKm }));
  act(() => sendSignal('appState', 'background'));
  onRender.mockClear();
  for (const km of [1, 2, 3]) ride(km);
  expect(onRender).not.toHaveBeenCalled();
  act(() => sendSignal('appState', 'active'));
  expect(result.current.shownProgress.distanceKm).toBe(3);
  ride(4);
  expect(result.current.shownProgress.distanceKm).toBe(4);
});
