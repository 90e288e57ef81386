/** The modal in which the last single click was. Nothing once what lay under that click has gone. */
let begunIn: Element | null | undefined;

/**
 * A double click that begins in a modal presses nothing outside it, and the one that opens a modal presses nothing in
 * it. Gives the operation that ends this.
 */
export const catchSecondClicks = (): (() => void) | undefined => {
  const onClick = (click: MouseEvent) => {
    const modal = click.target instanceof Element ? click.target.closest('dialog, [role=dialog]') : null;
    if (click.detail < 2) begunIn = modal;
    else if (begunIn !== modal) {
      click.stopPropagation();
      click.preventDefault();
    }
  };
  document.addEventListener('click', onClick, true);
  return () => document.removeEventListener('click', onClick, true);
};

/** For what comes under the pointer at a click, as a new screen or the next row of a list: the second half presses nothing there. */
export const endDoubleClick = () => {
  begunIn = undefined;
};

export const newScreenPressGuard = undefined;

export const useOpeningPressGuard = () => undefined;
