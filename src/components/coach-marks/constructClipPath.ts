import type { Size } from '@/platform/window';
import { type Highlight, wideningOf } from './holeOf';

const CORNER = 9;

/** The whole window without the highlighted view; to be filled by the even-odd rule. */
export const constructClipPath = ({ bounds, options }: Highlight, { width, height }: Size) => {
  const widening = wideningOf(options);
  const left = bounds.x - widening.left;
  const top = bounds.y - widening.top;
  const innerWidth = bounds.width + widening.left + widening.right - 2 * CORNER;
  const innerHeight = bounds.height + widening.top + widening.bottom - 2 * CORNER;
  const corner = (dx: number, dy: number) => `a${CORNER} ${CORNER} 0 0 1 ${dx} ${dy}`;
  return [
    `M0 0H${width}V${height}H0Z`,
    `M${left + CORNER} ${top}`,
    `h${innerWidth}${corner(CORNER, CORNER)}`,
    `v${innerHeight}${corner(-CORNER, CORNER)}`,
    `h${-innerWidth}${corner(-CORNER, -CORNER)}`,
    `v${-innerHeight}${corner(CORNER, -CORNER)}Z`,
  ].join('');
};
