import { type Ref, useEffect, useState } from 'react';
import { FlashList, type FlashListProps, type FlashListRef, RowFrame } from '@/platform/recycler';

export type RecyclingListHandle<Item> = FlashListRef<Item>;

type Props<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent'> & {
  keyExtractor: (item: Item, index: number) => string;
  ref?: Ref<RecyclingListHandle<Item>>;
};

const STAYS_WHERE_SCROLLED = { disabled: true };

/**
 * For a list that grows without bound. A row that leaves the screen is given the next item in place of being built
 * anew, so whatever in it holds state of its own needs a `key`; rows of different build need `getItemType`.
 * Not in the kit's index, so that its package loads only with the screens that have such a list.
 */
export const RecyclingList = <Item,>({ drawDistance = 250, ...props }: Props<Item>) => (
  <FlashList
    drawDistance={useGrowingDistance(pagesOf(props), drawDistance)}
    maintainVisibleContentPosition={STAYS_WHERE_SCROLLED}
    CellRendererComponent={RowFrame}
    {...props}
  />
);

/** Stays the same when a row only changes, so that the rows around it are left alone. */
const pagesOf = <Item,>({ data, keyExtractor }: Pick<Props<Item>, 'data' | 'keyExtractor'>) =>
  data?.[0] === undefined ? '' : `${data.length} from ${keyExtractor(data[0], 0)}`;

const DISTANCE_PER_FRAME = 60;

/** Taking in a page is work enough for one frame: its rows out of sight are drawn over the next few. */
const useGrowingDistance = (pages: string, full: number) => {
  const [grown, setGrown] = useState({ pages, distance: full });
  const distance = grown.pages === pages ? grown.distance : 0;
  useEffect(() => {
    if (distance >= full) return undefined;
    const frame = requestAnimationFrame(() => setGrown({ pages, distance: distance + DISTANCE_PER_FRAME }));
    return () => cancelAnimationFrame(frame);
  }, [pages, distance, full]);
  return Math.min(distance, full);
};
