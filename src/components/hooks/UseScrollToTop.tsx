import { useScrollToTop } from '@react-navigation/native';
import type { RefObject } from 'react';

type ScrollableHolder = Parameters<typeof useScrollToTop>[0];
type Scrollable = ScrollableHolder extends RefObject<infer Held> ? NonNullable<Held> : never;

const isHolder = (scrollable: ScrollableHolder | Scrollable): scrollable is ScrollableHolder => 'current' in scrollable;

/** A press of the active tab scrolls the scrollable to its top. */
export const UseScrollToTop = ({ scrollableRef }: { scrollableRef: ScrollableHolder | Scrollable }) => {
  useScrollToTop(isHolder(scrollableRef) ? scrollableRef : { current: scrollableRef });
  return null;
};
