import type { ReactNode } from 'react';

export type KeyGridProps = {
  /** So many cells stand in each row. */
  columns: number;
  children?: ReactNode;
};
