import type { Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { useScrollEnabledByPanResponder } from '@/components/hooks';

type Props<Item, Section> = SectionListProps<Item, Section> & {
  ref?: Ref<SectionList<Item, Section>>;
};

/**
 * A section list for pages with a swipe area in their header, which holds the scrolling back while it has the touch.
 * Without sections the empty component stands between the list's header and footer.
 */
export const EmptyAwareSectionList = <Item, Section>({ scrollEnabled, ...list }: Props<Item, Section>) => (
  <SectionList {...list} scrollEnabled={useScrollEnabledByPanResponder(scrollEnabled)} />
);
