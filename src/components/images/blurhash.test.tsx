import { act, fireEvent, render } from '@testing-library/react';
import { BlurhashFastImage } from './BlurhashFastImage';
import { BlurhashVideo } from './BlurhashVideo';

beforeAll(() => {
  jest.useFakeTimers();
  HTMLMediaElement.prototype.play = () => Promise.resolve();
});

const find = (container: HTMLElement, selector: string) => {
  const element = container.querySelector(selector);
  if (!element) throw new Error(`No ${selector} was drawn.`);
  return element;
};

/** The sketch lies in the one layer above the picture or video. */
const hasSketch = (container: HTMLElement) => container.firstElementChild?.childElementCount === 2;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('takes the sketch from a video once its first picture is there, for good', () => {
  const { container, rerender } = render(<BlurhashVideo source="https://tovanik.test/a.mp4" />);
  wait(5000);
  expect(hasSketch(container)).toBe(true);
  fireEvent.loadedData(find(container, 'video'));
  wait(400);
  expect(hasSketch(container)).toBe(false);
  rerender(<BlurhashVideo source="https://tovanik.test/b.mp4" />);
  expect(hasSketch(container)).toBe(false);
});

it('takes the sketch from a picture also when the loading fails', () => {
  const onError = jest.fn();
  const { container } = render(<BlurhashFastImage source={{ uri: 'https://tovanik.test/a.png' }} onError={onError} />);
  expect(hasSketch(container)).toBe(true);
  fireEvent.error(find(container, 'img'));
  wait(400);
  expect(onError).toHaveBeenCalled();
  expect(hasSketch(container)).toBe(false);
});
