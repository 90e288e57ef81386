import { type ReactNode, useRef } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import type { CarouselHandle } from '@/components/lists/useSnapping';
import { colors, font } from '@/core/theme';
import { SIDE_MARGIN } from './AnalyticsPage';

type Props = {
  title?: string;
  slides: readonly unknown[];
  renderSlide(index: number): ReactNode;
  height: number;
  activeSlide: number;
  changeSlide(index: number): void;
  dotCount: number;
  /** The first and the last day or month of the slide on show. */
  span: (string | number)[];
};

const FAINT_GREY = 'rgba(211, 211, 211, 0.4)';

/** Opens on its first slide. */
export const ChartCarousel = (props: Props) => {
  const { title, slides, renderSlide, height, activeSlide, changeSlide, dotCount, span } = props;
  const carousel = useRef<CarouselHandle>(null);
  const itemWidth = useWindowDimensions().width - 2 * SIDE_MARGIN;
  if (slides.length === 0) return null;
  return (
    <>
      {!!title && <Text style={[styles.caption, styles.title]}>{title}</Text>}
      <SnapCarousel
        ref={carousel}
        data={slides}
        loop={false}
        itemWidth={itemWidth}
        onSnap={changeSlide}
        renderItem={({ index }) => (
          <View aria-hidden={index !== activeSlide} style={{ height }}>
            {renderSlide(index)}
          </View>
        )}
      />
      <View style={styles.footer}>
        <Text style={[styles.caption, styles.span]}>{span.join(' - ').toUpperCase()}</Text>
        <CarouselDots
          count={dotCount}
          index={activeSlide}
          onPress={(index) => carousel.current?.snapTo(Math.min(index, slides.length - 1))}
          color={colors.white}
          inactiveColor={FAINT_GREY}
          inactiveScale={0.7}
          style={styles.dots}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  caption: { ...text.caption, fontFamily: font.BOLD, color: colors.white },
  title: { marginTop: space.large, marginHorizontal: space.large, textTransform: 'uppercase' },
  footer: {
    flexGrow: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: space.large,
    paddingRight: space.small,
  },
  span: { flexShrink: 0 },
  dots: { flexShrink: 1 },
});
