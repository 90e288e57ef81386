import type { RefObject } from 'react';
import type { View } from 'react-native';
import { appWindow, type Frame } from '@/platform/window';

const PERIOD = 100;

const isSame = (a: Frame, b: Frame) => a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;

/**
 * Follows the view while it moves, as a screen slides in, and rests when two readings agree. A window of another size
 * starts it again. Gives the operation that ends it.
 */
export const measureHighlighted = (view: RefObject<View | null>, report: (bounds: Frame) => void) => {
  let last: Frame | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;
  let isEnded = false;

  const rest = () => clearInterval(timer);

  const measure = async () => {
    // A view that isn't there yet is read again in the next period.
    const reading = await appWindow.measureInWindow(view).catch(() => undefined);
    if (isEnded || !reading || (reading.width === 0 && reading.height === 0)) return;
    if (last && isSame(reading, last)) {
      rest();
      return;
    }
    last = reading;
    report(reading);
  };

  const start = () => {
    rest();
    measure();
    timer = setInterval(measure, PERIOD);
  };

  start();
  const stopListening = appWindow.onResize(start);
  return () => {
    isEnded = true;
    stopListening();
    rest();
  };
};
