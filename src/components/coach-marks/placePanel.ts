import type { Size } from '@/platform/window';
import { type Highlight, wideningOf } from './holeOf';

const COMPACT_HEIGHT = 170;
const GAP = 16;

/**
 * The hint stands at the bottom of the window and makes room for a view that it would cover. One that lies at the very
 * bottom, as the tab bar does, shows through it instead.
 */
export const placePanel = ({ bounds, options }: Highlight, { height }: Size, hintAreaHeight: number) => {
  const top = height - hintAreaHeight;
  const isCovered = bounds.y + bounds.height > top && bounds.y - top <= COMPACT_HEIGHT;
  return isCovered
    ? { top: bounds.y - COMPACT_HEIGHT - wideningOf(options).top - GAP, height: COMPACT_HEIGHT, isCompact: true }
    : { top, height: hintAreaHeight, isCompact: false };
};
