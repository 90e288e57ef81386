/** For a view that is dragged: keeps a browser from scrolling the page or marking texts under the finger. */
export const dragAreaStyle = { touchAction: 'none', userSelect: 'none', cursor: 'grab' };

/** For a view that is dragged sideways inside a page that scrolls up and down. */
export const sidewaysDragStyle = { touchAction: 'pan-y', userSelect: 'none' };

/** At the end of a drag: a button that has followed the mouse would still get the browser's click. */
export const cancelPressAfterDrag = (): void => {
  const swallow = (click: Event) => click.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
};
