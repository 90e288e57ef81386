import { type Ref, useEffect, useState } from 'react';
import { useLeavingRows } from '@/components/hooks/useLeavingRows';
import { FlashList, type FlashListProps, type FlashListRef, RowFrame } from '@/platform/recycler';

export type RecyclingListHandle<Item> = FlashListRef<Item>;

type Props<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent'> & {
  keyExtractor: (item: Item, index: number) => string;
  ref?: Ref<RecyclingListHandle<Item>>;
};

const STAYS_WHERE_SCROLLED = { disabled: true };

/** The package draws and measures in turn until a list's first screen is full, by itself only two rows at a time. */
const FILLS_SOONER = { initialDrawBatchSize: 8 };

/** An iPhone's list can be pulled only by its content, so that of a short one reaches down to the list's end. */
const REACHES_DOWN = { flexGrow: 1 };

/**
 * For a list that grows without bound. A row that leaves the screen is given the next item in place of being built
 * anew, so whatever in it holds state of its own needs a `key`; rows of different build need `getItemType`.
 * Not in the kit's index, so that its package loads only with the screens that have such a list.
 */
export const RecyclingList = <Item,>({ drawDistance = 250, contentContainerStyle, ...props }: Props<Item>) => {
  useLeavingRows(props.data?.length ?? 0);
  return (
    <FlashList
      drawDistance={useGrowingDistance(props, drawDistance)}
      maintainVisibleContentPosition={STAYS_WHERE_SCROLLED}
      CellRendererComponent={RowFrame}
      overrideProps={FILLS_SOONER}
      contentContainerStyle={[props.refreshControl && REACHES_DOWN, contentContainerStyle]}
      {...props}
    />
  );
};

type Rows<Item> = Pick<Props<Item>, 'data' | 'keyExtractor'>;

/** Where a row only changes, comes or goes, as in a chat, the rows around it are left alone. */
const isNewPage = <Item,>(before: Rows<Item>['data'], { data: now, keyExtractor }: Rows<Item>) => {
  const firstKeys = (data: Rows<Item>['data']) => (data ?? []).slice(0, 2).map(keyExtractor);
  const known = firstKeys(before);
  const growth = (now?.length ?? 0) - (before?.length ?? 0);
  return Math.abs(growth) > 1 || !firstKeys(now).some((key) => known.includes(key));
};

const DISTANCE_PER_FRAME = 60;

/** Taking in a page is work enough for one frame: its rows out of sight are drawn over the next few. */
const useGrowingDistance = <Item,>(rows: Rows<Item>, full: number) => {
  const [{ data, distance }, setDrawn] = useState({ data: rows.data, distance: 0 });
  if (data !== rows.data) setDrawn({ data: rows.data, distance: isNewPage(data, rows) ? 0 : distance });
  useEffect(() => {
    if (distance >= full) return undefined;
    const frame = requestAnimationFrame(() => setDrawn({ data, distance: distance + DISTANCE_PER_FRAME }));
    return () => cancelAnimationFrame(frame);
  }, [data, distance, full]);
  return Math.min(distance, full);
};
