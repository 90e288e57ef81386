import type { Bounds, HighlightOptions } from '@/state/app-messages';

/** How far the hole reaches beyond the view on each side. */
export const wideningOf = (options: HighlightOptions | null) => {
  const { padding = 0, paddingHorizontal = padding, paddingVertical = padding } = options ?? {};
  return {
    left: options?.paddingLeft ?? paddingHorizontal,
    right: options?.paddingRight ?? paddingHorizontal,
    top: options?.paddingTop ?? paddingVertical,
    bottom: options?.paddingBottom ?? paddingVertical,
  };
};

export type Highlight = { bounds: Bounds; options: HighlightOptions | null };
