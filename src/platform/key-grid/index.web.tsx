import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import type { KeyGridProps } from './contract';

const stepOf = (key: string, columns: number): number =>
  ({ ArrowLeft: -1, ArrowRight: 1, ArrowUp: -columns, ArrowDown: columns })[key] ?? 0;

const moveFocus = (grid: HTMLElement, step: number) => {
  const cells: Element[] = [...grid.querySelectorAll('[tabindex]')];
  const place = document.activeElement ? cells.indexOf(document.activeElement) : -1;
  const next = place < 0 ? undefined : cells[place + step];
  if (next instanceof HTMLElement) next.focus();
};

/** Cells between which the arrow keys move. */
export const KeyGrid = ({ columns, children }: KeyGridProps) => {
  const view = useRef<View>(null);
  useEffect(() => {
    const grid: unknown = view.current;
    if (!(grid instanceof HTMLElement)) return;
    const press = (event: KeyboardEvent) => {
      const step = stepOf(event.key, columns);
      if (step === 0) return;
      // Otherwise the page scrolls.
      event.preventDefault();
      moveFocus(grid, step);
    };
    grid.addEventListener('keydown', press);
    return () => grid.removeEventListener('keydown', press);
  }, [columns]);
  return <View ref={view}>{children}</View>;
};

/** For each cell: the tab key stops at one of them only. */
export const tabStop = (isStop: boolean): { tabIndex?: 0 | -1 } => ({ tabIndex: isStop ? 0 : -1 });

/** For a view that is drawn out of sight: neither keys nor screen readers reach what it holds. */
export const outOfReach = (isOut: boolean): ViewProps & { inert?: boolean } => ({ 'aria-hidden': isOut, inert: isOut });
