/*
 * Shows a horse moving at its measured stride duration, with that duration as text below, and
 * optionally a second horse to compare. `strideOf` first settles gait, seconds and text together,
 * so that the animation and the label agree on whether there was a measurement. `striding` then
 * wraps the seconds as metrics for the native view. Two horses run side by side, each at its own
 * pace, or overlaid at a shared one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { AnalysisSwitch } from '@/components/marnfeld/AnalysisSwitch';
import { Pace } from '@/core/api/records/analyses';
import { type HorseMetrics, Rein } from '@/core/api/records/metrics';
import { t } from '@/core/i18n';
import { formatStrideSeconds, NOT_MEASURED } from '../horse-figures/angleTexts';
import { HorseMovieNativeView } from '../horse-figures/HorseMovieNativeView';
import { reinMetricsOf } from '../horse-figures/reinMetrics';
import { isValidHorsedMovie, PLACEHOLDER_STRIDE_SECONDS } from '../horse-figures/strideData';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { HorseMetricValueComparison } from './HorseMetricValueComparison';
import { look, type MetricSectionProps } from './sectionLook';

/**
 * `text` is kept apart from `seconds` because an unmeasured stride still needs a duration to
 * animate, which must not be presented as a result.
 */
type Stride = { gait: Pace; seconds: number; text: string };

/** A horse whose stride was not measured walks. */
const strideOf = (metrics: HorseMetrics, gait: Pace | undefined): Stride => {
  // The 0 is never animated: a missing duration also fails `isValidHorsedMovie`, which leads to
  // the placeholder.
  const seconds = reinMetricsOf(metrics)?.strideSeconds ?? 0;
  return gait && isValidHorsedMovie(metrics, gait)
    ? { gait, seconds, text: formatStrideSeconds(seconds) }
    : { gait: Pace.WALK, seconds: PLACEHOLDER_STRIDE_SECONDS, text: NOT_MEASURED };
};

/**
 * The view takes whole metrics, so the duration is put on the left rein and that rein is named as
 * the analysed one, whichever rein it was measured on.
 */
const striding = (strideSeconds: number): HorseMetrics => ({ rein: Rein.LEFT, left: { strideSeconds } });

export const HorseMovie = (props: MetricSectionProps & { gait: Pace; compareGait?: Pace; isPaused?: boolean }) => {
  const { metrics, gait, horseName, compareMetrics, compareGait, compareHorseName, isPaused, style } = props;
  const current = strideOf(metrics, gait);
  // The compared metrics alone decide whether there is a second horse; a name without them is
  // dropped below.
  const compared = compareMetrics ? strideOf(compareMetrics, compareGait) : undefined;
  const title = t('Marnfeld.RESULT.HORSE.STRIDE.TITLE');
  return (
    <View style={style}>
      <HorseAnalysisSectionHeader title={title} message={t('Marnfeld.RESULT.HORSE.STRIDE.MESSAGE')} />
      <View style={[look.card, styles.card]}>
        {compared ? (
          <TwoHorsesMovie left={current} right={compared} isPaused={isPaused} />
        ) : (
          <HorseMovieNativeView
            metrics={striding(current.seconds)}
            gait={current.gait}
            isPaused={isPaused}
            style={styles.stage}
          />
        )}
        <HorseMetricValueComparison
          metricName={title}
          value={current.text}
          horseName={horseName}
          compareValue={compared?.text}
          compareHorseName={compared && compareHorseName}
        />
      </View>
    </View>
  );
};

type Mode = 'side-by-side' | 'overlay';

/**
 * Both views keep their places in the tree in either mode, so a switch changes their metrics and
 * styles without mounting them anew.
 */
const TwoHorsesMovie = ({ left, right, isPaused }: { left: Stride; right: Stride; isPaused?: boolean }) => {
  const [mode, setMode] = useState<Mode>('side-by-side');
  const isOverlay = mode === 'overlay';
  // Overlaid horses share the mean duration, or they would drift apart: 0.6 and 0.8 seconds both
  // run at 0.7. The values printed below the movie remain the horses' own.
  const paced = ({ seconds }: Stride) => striding(isOverlay ? (left.seconds + right.seconds) / 2 : seconds);
  return (
    <>
      <AnalysisSwitch
        options={[
          { label: t('Marnfeld.RESULT.HORSE.STRIDE.SIDE_BY_SIDE'), value: 'side-by-side' },
          { label: t('Marnfeld.RESULT.HORSE.STRIDE.OVERLAY'), value: 'overlay' },
        ]}
        value={mode}
        onPress={setMode}
        style={styles.modes}
      />
      <View style={styles.stage}>
        <HorseMovieNativeView
          metrics={paced(left)}
          gait={left.gait}
          isPaused={isPaused}
          style={isOverlay ? styles.over : styles.half}
        />
        <HorseMovieNativeView
          metrics={paced(right)}
          gait={right.gait}
          isPaused={isPaused}
          linesColor="#D7D7D7"
          style={isOverlay ? styles.under : styles.half}
        />
      </View>
    </>
  );
};

/** Two horses in one gait keep exactly in step, and the upper would hide the other. */
const STAGGER = 9;

/**
 * `over` needs its `zIndex` because the left horse comes first in the tree and would otherwise be
 * painted beneath the right one. The opposite shifts set the two 18 apart. `STAGGER` is read while
 * this object is built, so it has to be declared above it.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 29, gap: space.medium },
  modes: { marginHorizontal: space.xxLarge },
  stage: { height: 160, flexDirection: 'row' },
  half: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, zIndex: 1, transform: [{ translateX: -STAGGER }] },
  under: { ...StyleSheet.absoluteFill, transform: [{ translateX: STAGGER }] },
});
