import { type ReactElement, useMemo, useState } from 'react';
import { Animated, FlatList, type ListRenderItemInfo, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { snapInsetStyle } from '@/platform/scroll-snap';

type Props<Item> = {
  /** At least one item. */
  data: readonly Item[];
  itemWidth: number;
  carouselWidth: number;
  renderItem(slide: Pick<ListRenderItemInfo<Item>, 'item' | 'index'>): ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
  inactiveScale?: number;
  inactiveOpacity?: number;
};

/** The item at the list's start stands out; its neighbours are smaller and paler. */
export const CarouselWithFocusAnimation = <Item,>(props: Props<Item>) => {
  const { data, itemWidth, carouselWidth, renderItem, contentContainerStyle } = props;
  const { inactiveScale = 0.9, inactiveOpacity = 0.7 } = props;
  const [offset] = useState(() => new Animated.Value(0));
  const count = data.length;
  const snapOffsets = useMemo(() => Array.from({ length: count }, (_, index) => index * itemWidth), [count, itemWidth]);
  const followScroll = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: false }),
    [offset],
  );

  const focused = (index: number, inactive: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map((place) => place * itemWidth),
      outputRange: [inactive, 1, inactive],
      extrapolate: 'clamp',
    });

  return (
    <FlatList
      data={data}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToOffsets={snapOffsets}
      scrollEventThrottle={16}
      onScroll={followScroll}
      getItemLayout={(_, index) => ({ index, length: itemWidth, offset: index * itemWidth })}
      style={snapInsetStyle(startInset(contentContainerStyle))}
      contentContainerStyle={[contentContainerStyle, { width: itemWidth * (count - 1) + carouselWidth }]}
      renderItem={({ item, index }) => (
        <Animated.View
          style={{
            width: itemWidth,
            opacity: focused(index, inactiveOpacity),
            transform: [{ scale: focused(index, inactiveScale) }],
          }}
        >
          {renderItem({ item, index })}
        </Animated.View>
      )}
    />
  );
};

const startInset = (style: StyleProp<ViewStyle>): number => {
  const { paddingLeft, paddingStart, paddingHorizontal, padding } = StyleSheet.flatten(style) ?? {};
  const inset = paddingLeft ?? paddingStart ?? paddingHorizontal ?? padding;
  return typeof inset === 'number' ? inset : 0;
};
