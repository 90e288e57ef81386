import { Children, type PropsWithChildren, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { cardLook, SIDE_MARGIN } from '../cardLook';

const Card = ({ children }: PropsWithChildren) => (
  <View style={[cardLook.place, cardLook.rounded, styles.card]}>{children}</View>
);

/** Each child is a slide. */
export const StatisticsCarousel = ({ children }: PropsWithChildren) => {
  const slides = Children.toArray(children);
  const [index, setIndex] = useState(0);
  const { width } = useWindowDimensions();
  if (slides.length === 0) return null;
  return (
    <Card>
      <SnapCarousel
        data={slides}
        renderItem={({ item }) => <View style={styles.slide}>{item}</View>}
        itemWidth={width - 2 * SIDE_MARGIN}
        onSnap={setIndex}
      />
      <CarouselDots
        count={slides.length}
        index={index}
        size={8}
        color={colors.white}
        inactiveColor={colors.white60}
        inactiveScale={0.8}
        style={styles.dots}
      />
    </Card>
  );
};

StatisticsCarousel.Loading = () => (
  <Card>
    <ActivityIndicator size="large" color={colors.white} style={styles.spinner} />
  </Card>
);

StatisticsCarousel.Error = () => (
  <Card>
    <Text style={styles.failure}>{t('General.SERVER_ERROR')}</Text>
  </Card>
);

/** Room for the highest slide, so that the card keeps its height from loading to loaded. */
const HEIGHT = 172;

const styles = StyleSheet.create({
  card: { minHeight: HEIGHT, backgroundColor: colors.deepGreen },
  slide: {
    flexGrow: 1,
    minHeight: HEIGHT,
    paddingTop: space.small,
    paddingHorizontal: space.large,
    paddingBottom: space.xxLarge,
  },
  dots: { position: 'absolute', left: 0, right: 0, bottom: space.medium },
  spinner: { flexGrow: 1 },
  failure: { ...text.subtitle, padding: space.large, color: colors.white, textAlign: 'center' },
});
