import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { RiderProgressEntry } from '@/core/api/records/analyses';
import type { Orientation } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { RiderFigure } from '../../../RiderFigure';
import { GraphLegendItem, LEGEND_ITEM_WIDTH, type LegendItemProps } from '../../graph/GraphLegendItem';
import { GraphTitle } from '../../graph/GraphTitle';
import { ScrollableProgressGraph } from '../../graph/ScrollableProgressGraph';
import { useGraphSelection } from '../../graph/useGraphSelection';
import { PerformanceProgressGraphDetails } from './PerformanceProgressGraphDetails';
import { getGain, getScoreColor } from './scores';

type Props = {
  /** At least two, oldest first, each with a score in this view. */
  analyses: RiderProgressEntry[];
  orientation: Orientation;
  containerWidth: number;
};

export const PerformanceProgressGraph = memo(({ analyses, orientation, containerWidth }: Props) => {
  const { graph, selectedIndex, select, legendProps } = useGraphSelection(analyses);
  const { values, gain } = useMemo(() => {
    const scores = analyses.map(({ performance }) => performance[orientation] ?? 0);
    return { values: scores.map((value) => ({ value, color: getScoreColor(value) })), gain: getGain(scores) };
  }, [analyses, orientation]);

  return (
    <>
      <ScrollableProgressGraph
        ref={graph}
        containerWidth={containerWidth}
        values={values}
        legendItemWidth={LEGEND_ITEM_WIDTH}
        renderTitle={() => <GraphTitle title={t('Marnfeld.PROGRESS.IMPROVEMENT.TITLE', { value: gain })} />}
        renderLegendItem={(width, index) =>
          analyses[index] && (
            <RiderLegendItem analysis={analyses[index]} facing={orientation} width={width} {...legendProps(index)} />
          )
        }
      />
      <PerformanceProgressGraphDetails
        width={containerWidth}
        analyses={analyses}
        orientation={orientation}
        selectedIndex={selectedIndex}
        onSelect={select}
      />
    </>
  );
});

const RiderLegendItem = memo(({ facing, ...item }: LegendItemProps<RiderProgressEntry> & { facing: Orientation }) => (
  <GraphLegendItem {...item} style={styles.legendItem}>
    <RiderFigure
      facing={facing}
      metrics={item.analysis.metrics}
      width={LEGEND_ITEM_WIDTH}
      height={LEGEND_ITEM_WIDTH / RiderFigure.ASPECT_RATIO}
    />
  </GraphLegendItem>
));

const styles = StyleSheet.create({ legendItem: { paddingBottom: 10 } });
