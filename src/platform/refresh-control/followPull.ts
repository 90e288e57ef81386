/** A move shorter than this has no direction yet. */
const SLOP = 8;

type Point = { clientX: number; clientY: number };

type PullListeners = { onPull(distance: number): void; onRelease(distance: number): void };

/**
 * Follows a finger or the mouse that draws a list down from its top. Fingers are followed by touch events, since the
 * browser cancels their pointer events as soon as they move. Gives the operation that ends it.
 */
export const followPull = (list: Element, { onPull, onRelease }: PullListeners) => {
  let start: Point | undefined;
  let distance = 0;

  const begin = (point: Point | undefined) => {
    start = list.scrollTop <= 0 ? point : undefined;
  };

  const move = (point: Point | undefined) => {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const sideways = Math.abs(point.clientX - start.clientX);
    if (distance === 0) {
      if (Math.hypot(down, sideways) < SLOP) return;
      if (down <= sideways) {
        start = undefined;
        return;
      }
    }
    distance = list.scrollTop > 0 ? 1 : Math.max(down, 1);
    getSelection()?.removeAllRanges();
    onPull(distance);
  };

  const end = (reached: number) => {
    if (distance > 0) onRelease(reached);
    start = undefined;
    distance = 0;
  };

  const listening = new AbortController();
  const options = { passive: true, capture: true, signal: listening.signal };
  const isInList = ({ target }: Event) => target instanceof Node && list.contains(target);
  addEventListener('touchstart', (event) => isInList(event) && begin(event.touches[0]), options);
  addEventListener('touchmove', (event) => move(event.touches[0]), options);
  addEventListener('touchend', () => end(distance), options);
  addEventListener('touchcancel', () => end(0), options);
  addEventListener('mousedown', (event) => isInList(event) && event.button === 0 && begin(event), options);
  addEventListener('mousemove', move, options);
  addEventListener('mouseup', () => end(distance), options);
  addEventListener('dragstart', () => end(0), options);
  return () => listening.abort();
};
