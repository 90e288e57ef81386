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

/** A browser scrolls by wheel and keys as if the list stood upright, and so the wrong way. Gives the undoing. */
export const followInvertedScrolling = (list: unknown): (() => void) | undefined => {
  if (!(list instanceof HTMLElement)) return undefined;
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
