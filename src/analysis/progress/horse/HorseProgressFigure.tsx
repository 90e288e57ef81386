/*
 * Draws the figure of one metric section. HEAD gets a graph over time; the other metrics get a
 * horse drawn at the mean of their angles, with the reading as text. The table entry of the metric
 * steers this second path: its fields are averaged over the analyses, read turns the means into a
 * reading, and figureType and kind choose the drawing and the labels.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import type { HorseReinMetricKey } from '@/core/api/records/metrics';
import { type TextKey, t } from '@/core/i18n';
import { formatSignedAngle } from '../../horse-figures/angleTexts';
import { HorseNeckFigure } from '../../horse-figures/HorseNeckFigure';
import { type HorseMetricId, horseMetricTable } from '../../horse-figures/horseMetricTable';
import { reinMetricsOf } from '../../horse-figures/reinMetrics';
import { HorseLegFigure } from '../../horse-result/HorseLegFigure';
import { mean } from '../mean';
import { progressLook } from '../progressLook';
import { HorseProgressHeadGraph } from './HorseProgressHeadGraph';
import type { MetricSection } from './metricSections';

type Props = MetricSection & { width: number };

/**
 * memo compares the props one by one, so a section that keeps its analyses array, metric and width
 * is not drawn again.
 */
export const HorseProgressFigure = memo(({ metric, analyses, width }: Props) =>
  metric === 'HEAD' ? (
    <HorseProgressHeadGraph analysesDateDesc={analyses} containerWidth={width} />
  ) : (
    <MeanFigure metric={metric} analyses={analyses} width={width} />
  ),
);

/**
 * HEAD is branched off before MeanFigure, which lets the types below leave it out.
 */
type FigureMetric = Exclude<HorseMetricId, 'HEAD'>;
type Means = Partial<Record<HorseReinMetricKey, number>>;

const Drawing = ({ metric, means, width }: { metric: FigureMetric; means: Means; width: number }) => {
  const { figureType } = horseMetricTable[metric];
  if (figureType === 'neck' || figureType === 'jowl') {
    // Both figure types share one component, which receives both angles whichever of them the
    // metric is about.
    const current = { neckAngle: means.neckAvg, jowlAngle: means.jowlAvg };
    return <HorseNeckFigure figureType={figureType} current={current} width={width} />;
  }
  // The front leg swings straight.
  const lowerLeg = { kneeFetlockExtension: means.elbowKneeExtension, kneeFetlockFlexion: means.elbowKneeFlexion };
  // lowerLeg is spread last so that its two angles, taken from the elbow and knee, win over fields
  // of the same name in means.
  return <HorseLegFigure figureType={figureType} measured={{ ...means, ...lowerLeg }} width={width} />;
};

/** The horse at the mean of the section's angles, with that mean in words. */
const MeanFigure = ({ metric, analyses, width }: Props & { metric: FigureMetric }) => {
  const { kind, fields, read, format } = horseMetricTable[metric];
  // Builds one mean per field of the metric, over the section's analyses. A missing reading enters
  // as 0, so mean is given numbers only.
  const means: Means = Object.fromEntries(
    fields.map((field) => [field, mean(analyses.map(({ metrics }) => reinMetricsOf(metrics)?.[field] ?? 0))]),
  );
  // Which of the three gets used depends on kind: a range shows min and max, anything else shows
  // value. The zeros stand in where read returns nothing or leaves a part out.
  const { value = 0, min = 0, max = 0 } = read(means) ?? {};

  return (
    <View>
      <Drawing metric={metric} means={means} width={width} />
      {kind === 'range' ? (
        <View style={[styles.twoLabels, metric === 'STIFLE_HOCK' && styles.raised]}>
          <Reading label="Marnfeld.PROGRESS.HORSE.AVG_FLEXION" value={formatSignedAngle(min)} style={styles.half} />
          <Reading label="Marnfeld.PROGRESS.HORSE.AVG_EXTENSION" value={formatSignedAngle(max)} style={styles.half} />
        </View>
      ) : (
        <Reading
          label="Marnfeld.RESULT.HORSE.AVG_ANGLE"
          value={format(value)}
          style={[styles.overFigure, metric === 'HOCK_BEND' && styles.centered]}
        />
      )}
    </View>
  );
};

/**
 * Being accessible as a whole, the label and its value are announced by a screen reader as one
 * element.
 */
const Reading = ({ label, value, style }: { label: TextKey; value: string; style: StyleProp<ViewStyle> }) => (
  <View accessible style={[styles.reading, style]}>
    <Text style={progressLook.message}>{t(label)}</Text>
    <Text style={text.title}>{value}</Text>
  </View>
);

/**
 * overFigure hangs in the lower right corner over the drawing. With centered, it is also tied to
 * the left by the same distance, so it stretches and its texts move to the middle.
 */
const styles = StyleSheet.create({
  reading: { alignItems: 'center' },
  twoLabels: { flexDirection: 'row', paddingBottom: space.small },
  raised: { marginTop: -18 },
  half: { flex: 1 },
  overFigure: { position: 'absolute', right: space.xLarge, bottom: space.large },
  centered: { left: space.xLarge },
});
