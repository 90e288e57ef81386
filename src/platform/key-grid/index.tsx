import { View, type ViewProps } from 'react-native';
import type { KeyGridProps } from './contract';

/** Cells between which the arrow keys move where there is a keyboard. */
export const KeyGrid = ({ children }: KeyGridProps) => <View>{children}</View>;

/** For each cell: the tab key stops at one of them only. */
export const tabStop = (_isStop: boolean): { tabIndex?: 0 | -1 } => ({});

/** For a view that is drawn out of sight: neither keys nor screen readers reach what it holds. */
export const outOfReach = (isOut: boolean): ViewProps => ({ 'aria-hidden': isOut });
