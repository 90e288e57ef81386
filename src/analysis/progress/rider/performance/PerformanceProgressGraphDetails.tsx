import { memo, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FastCollapsible } from '@/components/collapsible';
import { space } from '@/components/design';
import { SnapCarousel } from '@/components/lists/SnapCarousel';
import type { CarouselHandle } from '@/components/lists/useSnapping';
import type { RiderProgressEntry } from '@/core/api/records/analyses';
import type { Orientation } from '@/core/api/records/metrics';
import { RiderFigure } from '../../../RiderFigure';
import { IdealPositionProgressBar } from '../../../rider-result/pose/IdealPositionProgressBar';
import { MetricsBoxes } from '../../../rider-result/pose/MetricsBoxes';

type Props = {
  width: number;
  analyses: RiderProgressEntry[];
  orientation: Orientation;
  selectedIndex: number | null;
  onSelect: (index: number) => void;
};

export const PerformanceProgressGraphDetails = ({ width, analyses, orientation, selectedIndex, onSelect }: Props) => {
  const carousel = useRef<CarouselHandle>(null);
  /** The page that the carousel shows or is on its way to; none while the details are closed. */
  const shownIndex = useRef<number | null>(null);

  useEffect(() => {
    const before = shownIndex.current;
    shownIndex.current = selectedIndex;
    if (selectedIndex === null || selectedIndex === before) return undefined;
    const snap = setTimeout(() => carousel.current?.snapTo(selectedIndex, { animated: before !== null }));
    return () => clearTimeout(snap);
  }, [selectedIndex]);

  const followSwipe = (index: number) => {
    if (shownIndex.current === null || shownIndex.current === index) return;
    shownIndex.current = index;
    onSelect(index);
  };

  return (
    <FastCollapsible
      collapsed={selectedIndex === null}
      renderContent={() => (
        <SnapCarousel
          ref={carousel}
          data={analyses}
          itemWidth={width}
          onSnap={followSwipe}
          renderItem={({ item }) => <DetailsPage analysis={item} orientation={orientation} />}
        />
      )}
    />
  );
};

const DetailsPage = memo(({ analysis, orientation }: { analysis: RiderProgressEntry; orientation: Orientation }) => (
  <View testID="analysis-details" style={styles.page}>
    <RiderFigure facing={orientation} metrics={analysis.metrics} style={styles.figure} />
    <MetricsBoxes facing={orientation} metrics={analysis.metrics} />
    <IdealPositionProgressBar
      myPerformance={analysis.performance[orientation] ?? null}
      avgPerformance={analysis.averagePerformance[orientation] ?? null}
    />
  </View>
));

const styles = StyleSheet.create({ page: { paddingVertical: space.large }, figure: { alignSelf: 'center' } });
