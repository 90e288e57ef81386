import { renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSteadyTop } from '@/platform/recycler';

const scrolledTo = (y: number) =>
  ({ nativeEvent: { contentOffset: { y } } }) as NativeSyntheticEvent<NativeScrollEvent>;
const ofHeight = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;

test.each([
  ['moves along further down, with each change', 500, [570, 640, 570]],
  ['shows a new banner to who is at the top', 40, []],
])('a list %s', (_, place, expected) => {
  const scrollToOffset = jest.fn();
  const { onScroll, onTopLayout } = renderHook(() => useSteadyTop({ current: { scrollToOffset } })).result.current;
  onTopLayout?.(ofHeight(100));
  onScroll?.(scrolledTo(place));
  for (const height of [170, 240, 170]) onTopLayout?.(ofHeight(height));
  expect(scrollToOffset.mock.calls.map(([{ offset }]) => offset)).toEqual(expected);
});
