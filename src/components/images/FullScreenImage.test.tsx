import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { TestWindow } from '@/components/testWindow';
import { FullScreenImage } from './FullScreenImage';

type Finger = { x: number; y: number };

const show = () => {
  const onRequestClose = jest.fn();
  render(<FullScreenImage imageURL="https://tovanik.test/horse.png" onRequestClose={onRequestClose} />, {
    wrapper: TestWindow,
  });
  return onRequestClose;
};

const FRAME = 16;
let time = 0;

/** Each step lists the fingers that touch the picture. */
const touch = (...steps: Finger[][]) => {
  const target = screen.getByRole('progressbar');
  const touchesOf = (fingers: Finger[] = []) =>
    fingers.map(({ x, y }, identifier) => ({ identifier, target, pageX: x, pageY: y, clientX: x, clientY: y }));
  const send = (kind: 'touchStart' | 'touchMove' | 'touchEnd', touching: Finger[], changed: Finger[] = touching) => {
    const event = createEvent[kind](target, { touches: touchesOf(touching), changedTouches: touchesOf(changed) });
    // A screen reports once per frame; of two moves in one millisecond the second counts for nothing.
    time += FRAME;
    Object.defineProperty(event, 'timeStamp', { value: time });
    fireEvent(target, event);
  };
  const [first = [], ...moves] = steps;
  send('touchStart', first);
  for (const move of moves) send('touchMove', move);
  send('touchEnd', [], steps.at(-1));
};

it.each([
  [150, 0],
  [170, 1],
])('after a swipe of %i points down it has asked %i times to be closed', (distance, times) => {
  const onRequestClose = show();
  touch([{ x: 100, y: 100 }], [{ x: 100, y: 120 }], [{ x: 100, y: 100 + distance }]);
  expect(onRequestClose).toHaveBeenCalledTimes(times);
});

const near = [
  { x: 180, y: 300 },
  { x: 220, y: 300 },
];
const far = [
  { x: 50, y: 300 },
  { x: 350, y: 300 },
];

it('stays open while the picture is enlarged', () => {
  const onRequestClose = show();
  touch(near, near, far);
  expect(onRequestClose).not.toHaveBeenCalled();
});

it('closes when it is pinched together', () => {
  const onRequestClose = show();
  touch(far, far, near);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

it('closes by its button and by Escape', () => {
  const onRequestClose = show();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(onRequestClose).toHaveBeenCalledTimes(2);
});
