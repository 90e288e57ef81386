/*
 * Runs the slideshow hook with three slides on fake timers and reads from the opacities which
 * slide is fully visible.
 */
import { act, renderHook } from '@testing-library/react';
import { useSlideshow } from './useSlideshow';

/**
 * Slightly longer than the hook's fade of 300 ms, so a slide has settled when it is looked at.
 */
const FADE = 350;

const open = () => {
  const { result, unmount } = renderHook(() => useSlideshow(3));
  // Counts slides from 1, and gives 0 while a fade is under way, since no opacity is exactly 1
  // then.
  const shownAfter = (millis: number) => {
    act(() => jest.advanceTimersByTime(millis));
    const opacities = result.current.opacities as unknown as { __getValue(): number }[];
    return opacities.findIndex((opacity) => opacity.__getValue() === 1) + 1;
  };
  return { tap: result.current.onTap, shownAfter, unmount };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('goes round by itself', () => {
  const { shownAfter } = open();
  expect([FADE, 5000, 5000, 5000, 5000].map(shownAfter)).toEqual([1, 2, 3, 1, 2]);
});

// The first tap acts at 4900 ms. The second, at 5100, is held back until 5500 and restarts the
// interval there, so the third slide stays until 10,500.
it('moves on for each of two quick taps, and gives the last slide its whole time', () => {
  const { tap, shownAfter } = open();
  shownAfter(4900);
  tap();
  shownAfter(200);
  tap();
  expect([150, 250 + FADE, 4600, 50 + FADE].map(shownAfter)).toEqual([2, 3, 3, 1]);
});

it('leaves no timer behind when it goes with a tap still waiting', () => {
  const { tap, shownAfter, unmount } = open();
  tap();
  tap();
  unmount();
  shownAfter(1000);
  expect(jest.getTimerCount()).toBe(0);
});
