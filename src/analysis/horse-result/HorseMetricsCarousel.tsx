/*
 * A swipeable row of slides with arrows and dots laid over its lower edge. `useCarouselPlace`
 * holds the current index: swipes report to it through `onSnap`, while arrows and dots go through
 * `moveTo`. At first only the current slide gets content, and the others are filled in shortly
 * after.
 */
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { CarouselArrow } from '@/components/lists/CarouselArrow';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import { useCarouselPlace } from '@/components/lists/useCarouselPlace';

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
  const { carousel, index, onSnap, moveTo } = useCarouselPlace(data.length);
  // Slides out of sight follow when there is time, or a touch. A deferred value wouldn't wait in a deferred page.
  const [drawsAll, setDrawsAll] = useState(false);
  // Effects run after the first commit, so that commit holds just the current slide. The
  // transition lets more urgent updates interrupt the drawing of the rest, whereas `onTouchStart`
  // sets the same state urgently, before a swipe can uncover an empty slide.
  useEffect(() => startTransition(() => setDrawsAll(true)), []);
  return (
    <View style={style} onTouchStart={() => setDrawsAll(true)}>
      <SnapCarousel
        ref={carousel}
        data={data}
        renderItem={(slide) => (drawsAll || slide.index === index) && renderItem(slide.item)}
        itemWidth={itemWidth}
        onSnap={onSnap}
      />
      <View style={styles.controls}>
        <CarouselArrow direction="left" size={ARROW_SIZE} onPress={() => moveTo(index - 1)} />
        <CarouselDots count={data.length} index={index} onPress={moveTo} />
        <CarouselArrow direction="right" size={ARROW_SIZE} onPress={() => moveTo(index + 1)} />
      </View>
    </View>
  );
};

const ARROW_SIZE = 55;

/**
 * With `box-none` the strip itself takes no touches, so swipes between the buttons still reach the
 * slides beneath.
 */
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
