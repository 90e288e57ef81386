import { type ReactNode, useDeferredValue, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { CarouselArrow } from '@/components/lists/CarouselArrow';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import type { CarouselHandle } from '@/components/lists/useSnapping';

/** The slides of every angle's carousel. */
export const angleSlides = [
  { kind: 'Avg', name: 'Marnfeld.RESULT.HORSE.AVG_ANGLE' },
  { kind: 'Min', name: 'Marnfeld.RESULT.HORSE.MIN_ANGLE' },
  { kind: 'Max', name: 'Marnfeld.RESULT.HORSE.MAX_ANGLE' },
] as const;

type Props<Slide> = {
  data: readonly Slide[];
  renderItem(slide: Slide): ReactNode;
  itemWidth: number;
  style?: StyleProp<ViewStyle>;
};

export const HorseMetricsCarousel = <Slide,>({ data, renderItem, itemWidth, style }: Props<Slide>) => {
  const carousel = useRef<CarouselHandle>(null);
  const [index, setIndex] = useState(0);
  // The page opens with the slides that show; the others follow.
  const drawsAll = useDeferredValue(true, false);
  const snapTo = (slide: number) => carousel.current?.snapTo((data.length + slide) % data.length);
  return (
    <View style={style}>
      <SnapCarousel
        ref={carousel}
        data={data}
        renderItem={(slide) => (drawsAll || slide.index === 0) && renderItem(slide.item)}
        itemWidth={itemWidth}
        onSnap={setIndex}
      />
      <View style={styles.controls}>
        <CarouselArrow direction="left" size={ARROW_SIZE} onPress={() => snapTo(index - 1)} />
        <CarouselDots count={data.length} index={index} onPress={snapTo} />
        <CarouselArrow direction="right" size={ARROW_SIZE} onPress={() => snapTo(index + 1)} />
      </View>
    </View>
  );
};

const ARROW_SIZE = 55;

const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    left: space.medium,
    right: space.medium,
    bottom: space.large,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});
