import { type Ref, useEffect, useState } from 'react';
import { FlashList, type FlashListProps, type FlashListRef, RowFrame } from '@/platform/recycler';

export type RecyclingListHandle<Item> = FlashListRef<Item>;

type Props<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent'> & {
  keyExtractor: (item: Item) => string;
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
    drawDistance={useGrowingDistance(props.data, drawDistance)}
    maintainVisibleContentPosition={STAYS_WHERE_SCROLLED}
    CellRendererComponent={RowFrame}
    {...props}
  />
);

const DISTANCE_PER_FRAME = 60;

/** Taking in a page is work enough for one frame: its rows out of sight are drawn over the next few. */
const useGrowingDistance = (data: unknown, full: number) => {
  const [grown, setGrown] = useState({ data, distance: full });
  const distance = grown.data === data ? grown.distance : 0;
  useEffect(() => {
    if (distance >= full) return undefined;
    const frame = requestAnimationFrame(() => setGrown({ data, distance: distance + DISTANCE_PER_FRAME }));
    return () => cancelAnimationFrame(frame);
  }, [data, distance, full]);
  return Math.min(distance, full);
};
