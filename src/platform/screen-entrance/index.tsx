import type { PropsWithChildren } from 'react';

/** The phone's own stacks move their screens. */
export const ScreenEntrance = ({ children }: PropsWithChildren<{ isFirst: boolean }>) => children;
