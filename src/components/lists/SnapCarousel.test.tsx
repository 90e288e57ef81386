import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { nearestSlot, slotsOf, stepsBetween } from './carouselSlots';
import { SnapCarousel } from './SnapCarousel';
import type { CarouselHandle } from './useSnapping';

const WIDTH = 100;

/** The test window has no layout, but it keeps the offset of a scroll. */
const offsets: number[] = [];
beforeAll(() => {
  jest.useFakeTimers();
  Element.prototype.scroll = function scroll(this: Element, options?: ScrollToOptions | number) {
    if (typeof options !== 'object') return;
    this.scrollLeft = options.left ?? 0;
    offsets.push(this.scrollLeft);
  };
});

const show = (data: string[]) => {
  const ref = createRef<CarouselHandle>();
  const onSnap = jest.fn();
  const { container } = render(
    <SnapCarousel
      ref={ref}
      data={data}
      itemWidth={WIDTH}
      onSnap={onSnap}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  const list = container.firstElementChild;
  if (!list) throw new Error('No list was drawn.');
  const swipeTo = (left: number) => {
    list.scrollLeft = left;
    fireEvent.scroll(list);
    act(() => void jest.advanceTimersByTime(300));
  };
  return { ref, onSnap, list, swipeTo };
};

it('goes on from the last slide to the first, and back', () => {
  const { list, onSnap, swipeTo } = show(['a', 'b', 'c']);
  expect(list.scrollLeft).toBe(WIDTH);
  swipeTo(0);
  expect(onSnap).toHaveBeenLastCalledWith(2);
  expect(list.scrollLeft).toBe(3 * WIDTH);
  swipeTo(4 * WIDTH);
  expect(onSnap).toHaveBeenLastCalledWith(0);
  expect(list.scrollLeft).toBe(WIDTH);
});

it('reports a slide only when it has come to rest, and once', () => {
  const { onSnap, swipeTo } = show(['a', 'b', 'c']);
  swipeTo(1.6 * WIDTH);
  expect(onSnap).not.toHaveBeenCalled();
  swipeTo(2 * WIDTH);
  swipeTo(2 * WIDTH);
  expect(onSnap).toHaveBeenCalledTimes(1);
});

it('moves to a slide by the shortest way', () => {
  const { ref } = show(['a', 'b', 'c']);
  act(() => ref.current?.snapTo(2));
  expect(offsets.at(-1)).toBe(0);
});

it('does not loop with one slide', () => {
  const { list } = show(['a']);
  expect(list.scrollLeft).toBe(0);
  expect(screen.getAllByText('a')).toHaveLength(1);
});

it('finds its way around the ends', () => {
  expect(slotsOf(3, true)).toEqual([2, 0, 1, 2, 0]);
  expect(slotsOf(3, false)).toEqual([0, 1, 2]);
  expect(nearestSlot(0, 3, slotsOf(3, true))).toBe(4);
  expect(stepsBetween(0, 9, 10)).toBe(1);
});
