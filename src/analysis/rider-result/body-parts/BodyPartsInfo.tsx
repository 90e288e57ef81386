import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { space } from '@/components/design';
import type { RiderMetrics } from '@/core/api/records/metrics';
import { dottedDate } from '../../dottedDate';
import { look } from '../look';
import { AngleProgressBar } from './AngleProgressBar';
import { BodyPartsCarousel } from './BodyPartsCarousel';
import { getBodyPartsSlides } from './bodyPartsSlides';

export const BodyPartsInfo = memo(({ metrics, date }: { metrics: RiderMetrics; date: string }) => {
  const { width } = useWindowDimensions();
  const slides = getBodyPartsSlides(metrics);
  if (slides.length === 0) return null;

  const dateText = dottedDate(date).slice(2);
  return (
    <View testID="part by part" style={[look.panel, styles.panel]}>
      <BodyPartsCarousel
        slides={slides}
        width={width - 2 * space.large}
        renderBars={(slide) => <AngleProgressBar {...slide} dateText={dateText} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({ panel: { paddingBottom: space.medium } });
