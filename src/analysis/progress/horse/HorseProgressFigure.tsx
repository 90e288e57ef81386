import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import type { HorseReinMetricKey } from '@/core/api/records/metrics';
import { type TextKey, t } from '@/core/i18n';
import { SvgText } from '../../figures/SvgText';
import { getSvgViewboxSize } from '../../figures/svgEditing';
import { formatSignedAngle } from '../../horse-figures/angleTexts';
import { createHorseForelegSvg } from '../../horse-figures/createHorseForelegSvg';
import { createHorseHindlegSvg } from '../../horse-figures/createHorseHindlegSvg';
import { createHorseNeckSvg } from '../../horse-figures/createHorseNeckSvg';
import { type HorseMetricId, horseMetricTable } from '../../horse-figures/horseMetricTable';
import { reinMetricsOf } from '../../horse-figures/reinMetrics';
import { mean } from '../mean';
import { progressLook } from '../progressLook';
import { HorseProgressHeadGraph } from './HorseProgressHeadGraph';
import type { MetricSection } from './metricSections';

type Props = MetricSection & { width: number };

export const HorseProgressFigure = memo(({ metric, analyses, width }: Props) =>
  metric === 'HEAD' ? (
    <HorseProgressHeadGraph analysesDateDesc={analyses} containerWidth={width} />
  ) : (
    <MeanFigure metric={metric} analyses={analyses} width={width} />
  ),
);

type FigureMetric = Exclude<HorseMetricId, 'HEAD'>;
type Means = Partial<Record<HorseReinMetricKey, number>>;

const drawAt: Record<FigureMetric, (means: Means) => string> = {
  NECK: ({ neckAvg }) => createHorseNeckSvg({ figureType: 'neck', current: { neckAngle: neckAvg } }),
  JOWL: ({ jowlAvg }) => createHorseNeckSvg({ figureType: 'jowl', current: { jowlAngle: jowlAvg } }),
  ELBOW_KNEE: (means) =>
    createHorseForelegSvg({
      figureType: 'elbow-knee',
      current: { ...means, kneeFetlockExtension: means.elbowKneeExtension, kneeFetlockFlexion: means.elbowKneeFlexion },
    }),
  KNEE_BEND: (current) => createHorseForelegSvg({ figureType: 'knee-bend', current }),
  STIFLE_HOCK: (current) => createHorseHindlegSvg({ figureType: 'stifle-hock', current }),
  HOCK_BEND: (current) => createHorseHindlegSvg({ figureType: 'hock-bend', current }),
};

/** The horse at the mean of the section's angles, with that mean in words. */
const MeanFigure = ({ metric, analyses, width }: Props & { metric: FigureMetric }) => {
  const { kind, fields, read, format } = horseMetricTable[metric];
  const means: Means = Object.fromEntries(
    fields.map((field) => [field, mean(analyses.map(({ metrics }) => reinMetricsOf(metrics)?.[field] ?? 0))]),
  );
  const { value = 0, min = 0, max = 0 } = read(means) ?? {};
  const xml = drawAt[metric](means);
  const viewBox = getSvgViewboxSize(xml);

  return (
    <View>
      <SvgText xml={xml} width={width} height={(width * viewBox.height) / viewBox.width} />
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

const Reading = ({ label, value, style }: { label: TextKey; value: string; style: StyleProp<ViewStyle> }) => (
  <View accessible style={[styles.reading, style]}>
    <Text style={progressLook.message}>{t(label)}</Text>
    <Text style={text.title}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  reading: { alignItems: 'center' },
  twoLabels: { flexDirection: 'row', paddingBottom: space.small },
  raised: { marginTop: -18 },
  half: { flex: 1 },
  overFigure: { position: 'absolute', right: space.xLarge, bottom: space.large },
  centered: { left: space.xLarge },
});
