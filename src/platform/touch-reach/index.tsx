import type { ReactNode } from 'react';
import type { TouchReachProps } from './contract';

/** The phone widens a pressable area by its `hitSlop` itself. */
export const TouchReach = (_: TouchReachProps): ReactNode => null;
