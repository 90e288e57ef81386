/**
 * A double click that begins in a modal presses nothing outside it, and the one that opens a modal presses nothing in
 * it. Gives the operation that ends this.
 */
export const catchSecondClicks = (): (() => void) | undefined => {
  let begunIn: Element | null = null;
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

export const useOpeningPressGuard = () => undefined;
