import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { CarouselArrow } from '@/components/lists/CarouselArrow';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import { useCarouselPlace } from '@/components/lists/useCarouselPlace';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { ChartHeading } from '../ChartHeading';

type Props<Slide> = {
  /** At least one. */
  slides: readonly Slide[];
  width: number;
  /** What stands under a body part's name. */
  renderBars: (slide: Slide) => ReactNode;
};

/** "Part by Part": its title, and one body part at a time. */
export const BodyPartsCarousel = <Slide extends { name: string }>({ slides, width, renderBars }: Props<Slide>) => {
  const count = slides.length;
  const { carousel, index, onSnap, moveTo } = useCarouselPlace(count);

  return (
    <View>
      <ChartHeading title={t('Marnfeld.RESULT.BODY_PART_DETAILS.TITLE')} />
      <View>
        <SnapCarousel
          ref={carousel}
          data={slides}
          itemWidth={width}
          onSnap={onSnap}
          renderItem={({ item }) => (
            <View style={styles.slide}>
              <View style={styles.nameRow}>
                <Text style={styles.name}>{item.name}</Text>
              </View>
              {renderBars(item)}
            </View>
          )}
        />
        <CarouselArrow direction="left" onPress={() => moveTo(index - 1)} style={[styles.arrow, styles.left]} />
        <CarouselArrow direction="right" onPress={() => moveTo(index + 1)} style={[styles.arrow, styles.right]} />
      </View>
      {count > 1 && (
        <CarouselDots
          count={count}
          index={index}
          onPress={moveTo}
          inactiveColor={colors.lightgray}
          style={styles.dots}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // Leaves room for half a bubble beyond each end of a bar.
  slide: { gap: space.small, paddingHorizontal: space.xxLarge },
  nameRow: { minHeight: TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: space.xxLarge },
  name: { ...text.subtitle, textAlign: 'center' },
  arrow: { position: 'absolute', top: 0 },
  dots: { marginHorizontal: space.large },
  left: { left: space.large },
  right: { right: space.large },
});
