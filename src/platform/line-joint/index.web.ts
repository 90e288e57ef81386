import { Children, createElement } from 'react';

/** Nobody sees the phone's sign for it, but who copies an address from the page would get it too. */
export const joinBreakably = (parts: string[]) =>
  Children.toArray(parts.flatMap((part, index) => (index > 0 ? [createElement('wbr', { key: index }), part] : part)));
