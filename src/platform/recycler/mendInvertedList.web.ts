const LINE = 40;

/** How far down on the screen a key leads. */
const distanceOf = (key: string, { clientHeight, scrollHeight }: HTMLElement) =>
  ({
    ArrowDown: LINE,
    ArrowUp: -LINE,
    PageDown: clientHeight - LINE,
    PageUp: LINE - clientHeight,
    End: scrollHeight,
    Home: -scrollHeight,
  })[key];

/**
 * The package finds where the rows begin as "first row's top - frame's top + scrolled distance". Upside down they begin
 * at the frame's bottom and move the other way, and it would draw rows that are out of sight in place of those in it.
 */
const measureAsUpright = (list: HTMLElement, frame: HTMLElement) => {
  frame.getBoundingClientRect = () => {
    const { x, bottom, width, height } = HTMLElement.prototype.getBoundingClientRect.call(frame);
    return new DOMRect(x, bottom + 2 * list.scrollTop, width, height);
  };
};

/**
 * A browser scrolls by wheel and keys as if the list stood upright, and so the wrong way. The list must have nothing
 * before its first row. Gives the undoing.
 */
export const mendInvertedList = (list: unknown): (() => void) | undefined => {
  if (!(list instanceof HTMLElement) || !list.parentElement) return undefined;
  measureAsUpright(list, list.parentElement);
  const scrollDown = (event: Event, distance: number | undefined) => {
    if (distance === undefined) return;
    event.preventDefault();
    list.scrollTop -= distance;
  };
  const onWheel = (event: WheelEvent) => {
    // With the control key the wheel zooms.
    if (!event.ctrlKey) scrollDown(event, event.deltaY * (event.deltaMode === event.DOM_DELTA_PIXEL ? 1 : LINE));
  };
  const onKey = (event: KeyboardEvent) => scrollDown(event, distanceOf(event.key, list));
  list.tabIndex = 0;
  list.addEventListener('wheel', onWheel, { passive: false });
  list.addEventListener('keydown', onKey);
  return () => {
    list.removeEventListener('wheel', onWheel);
    list.removeEventListener('keydown', onKey);
  };
};
