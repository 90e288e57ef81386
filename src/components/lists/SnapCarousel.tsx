import { type ReactNode, type Ref, useMemo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '@/platform/key-grid';
import { homeSlot, isCopy, slotsOf, stepsBetween } from './carouselSlots';
import { type CarouselHandle, useSnapping } from './useSnapping';

type Props<Item> = {
  ref?: Ref<CarouselHandle>;
  /** At least one slide. */
  data: readonly Item[];
  renderItem(slide: { item: Item; index: number }): ReactNode;
  /** Of one slide, which fills the carousel. */
  itemWidth: number;
  /** After the last slide comes the first; by default where there is more than one. */
  loop?: boolean;
  /** The carousel has come to rest on another slide. */
  onSnap?(index: number): void;
  style?: StyleProp<ViewStyle>;
};

/** Up to this number all slides are drawn, so that the highest gives its height to all from the start. */
const ALWAYS_DRAWN = 10;

/** Slides as wide as the carousel, one at a time. */
export const SnapCarousel = <Item,>(props: Props<Item>) => {
  const { ref, data, renderItem, itemWidth, loop = true, onSnap, style } = props;
  const count = data.length;
  const loops = loop && count > 1;
  const slots = useMemo(() => slotsOf(count, loops), [count, loops]);
  const { list, shown, followScroll, stay } = useSnapping({ ref, slots, loops, width: itemWidth, onSnap });

  return (
    <ScrollView
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEnabled={count > 1}
      contentOffset={{ x: homeSlot(0, loops) * itemWidth, y: 0 }}
      scrollEventThrottle={16}
      onScroll={followScroll}
      onLayout={stay}
      style={[styles.list, { width: itemWidth }, style]}
    >
      {slots.map((index, slot) => {
        const item = data[index];
        const isDrawn = count <= ALWAYS_DRAWN || stepsBetween(index, shown, count) <= 1;
        const isStandIn = isCopy(slot, slots, loops);
        return (
          <View
            key={isStandIn ? `copy of ${index}` : index}
            {...outOfReach(isStandIn)}
            style={[styles.slide, { width: itemWidth }]}
          >
            {isDrawn && item !== undefined && renderItem({ item, index })}
          </View>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  slide: { flexGrow: 1 },
});
