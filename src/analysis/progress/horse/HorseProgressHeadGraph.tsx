/*
 * Shows the head metric as a scrollable graph with one point and one legend item per analysis.
 * getHeadValues prepares the values, and useGraphSelection holds the selected index that the
 * legend and the pills over the graph share. A press on a legend item travels through legendProps
 * to the hook, which scrolls the graph through its ref.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { text } from '@/components/design';
import type { HorseProgressEntry } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { HorseHeadFigure } from '../../HorseHeadFigure';
import { formatSignedAngle } from '../../horse-figures/angleTexts';
import { GraphLegendItem, LEGEND_ITEM_WIDTH, type LegendItemProps } from '../graph/GraphLegendItem';
import { GraphTitle } from '../graph/GraphTitle';
import type { GraphPoint } from '../graph/graphGeometry';
import { ScrollableProgressGraph } from '../graph/ScrollableProgressGraph';
import { useGraphSelection } from '../graph/useGraphSelection';
import { progressLook } from '../progressLook';
import { AnimatedAngleBox } from './AnimatedAngleBox';
import { getHeadValues, type HeadValue } from './headValues';

type Props = { analysesDateDesc: HorseProgressEntry[]; containerWidth: number };

export const HorseProgressHeadGraph = ({ analysesDateDesc, containerWidth }: Props) => {
  // The memo is needed for more than speed: useGraphSelection compares this array by identity, and
  // a new one on each render would drop the selection at once.
  const values = useMemo(() => getHeadValues(analysesDateDesc), [analysesDateDesc]);
  const { graph, selectedIndex, legendProps } = useGraphSelection(values);
  return (
    <ScrollableProgressGraph
      ref={graph}
      containerWidth={containerWidth}
      values={values}
      legendItemWidth={LEGEND_ITEM_WIDTH}
      renderTitle={() => <GraphTitle title={t('Marnfeld.PROGRESS.HORSE.TIME_IN_VERTICAL')} style={text.title} />}
      renderLegendItem={(width, index) =>
        values[index] && <HeadLegendItem analysis={values[index]} width={width} {...legendProps(index)} />
      }
      renderOverGraph={({ points, height }) =>
        selectedIndex !== null && <Pills head={values[selectedIndex]} point={points[selectedIndex]} height={height} />
      }
    />
  );
};

/**
 * Spared from rendering while the selection stands; a change of selection renews onPress, and with
 * it the items.
 */
const HeadLegendItem = memo((item: LegendItemProps<HeadValue>) => (
  <GraphLegendItem {...item} style={styles.legendItem}>
    <HorseHeadFigure headAngle={item.analysis.headAvg} width={LEGEND_ITEM_WIDTH} height={LEGEND_ITEM_WIDTH} />
  </GraphLegendItem>
));

/**
 * Shows the share next to the selected point and the mean angle 15 below the graph. Since y grows
 * downwards, a low point has its pill above and a high one below: by layOutGraph's measures, value
 * 0.3 lies at y 171 with its pill at 146, and 0.8 lies at 106 with its pill at 131. An index
 * without a value or point shows nothing.
 */
const Pills = ({ head, point, height }: { head?: HeadValue; point?: GraphPoint; height: number }) =>
  head &&
  point && (
    <>
      <AnimatedAngleBox x={point.x} y={point.y + (head.value < 0.5 ? -25 : 25)}>
        <Text style={progressLook.strong}>{head.share}</Text>
      </AnimatedAngleBox>
      <AnimatedAngleBox x={point.x} y={height + 15}>
        <Text style={[text.caption, styles.angle]}>
          {`${t('Marnfeld.RESULT.HORSE.AVG_ANGLE')}: `}
          <Text style={styles.strong}>{formatSignedAngle(head.headAvg)}</Text>
        </Text>
      </AnimatedAngleBox>
    </>
  );

const styles = StyleSheet.create({
  legendItem: { paddingTop: 20, paddingBottom: 18 },
  // Small enough for the pill to fit under the outermost points.
  angle: { fontSize: font.xxSmall },
  strong: { fontFamily: font.BOLD, color: colors.richBlack },
});
