import type { MomentumProps } from './contract';

/** A browser tells of no fling, so every scroll counts as one; so does the wheel where a list has no further to go. */
export const momentumProps = (onBegin: () => void): MomentumProps & { onWheel?: () => void } => ({
  onScroll: onBegin,
  onWheel: onBegin,
});
