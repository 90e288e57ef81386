/*
 * Sums up the hand and leg movement scores of one pace into the latest, the average and the
 * highest, and hands them to the view that draws them. The analyses come oldest first, so the
 * latest score is the last one.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import type { Pace, RiderProgressEntry } from '@/core/api/records/analyses';
import { HandLegMovement } from '../../rider-result/stability/HandLegMovement';
import { getHandMovementMetric, getLegMovementMetric } from '../../rider-result/stability/stabilityScores';
import { mean } from '../mean';

/** An older score never stands in for a newest one that is missing. */
const sumUp = (scores: (number | null)[]) => {
  // Missing scores are left out instead of counting as 0. For [2, 4, null] the average is 3 and
  // the maximum 4, while latest is null.
  const measured = scores.filter((score) => score !== null);
  // An empty list gives undefined here, which becomes null like a missing score.
  const latest = scores.at(-1) ?? null;
  // The check is needed because with no scores the mean would be NaN and Math.max would give
  // -Infinity.
  return measured.length > 0
    ? { latest, average: mean(measured), max: Math.max(...measured) }
    : { latest, average: null, max: null };
};

export const HandLegProgress = memo(({ analyses, pace }: { analyses?: RiderProgressEntry[]; pace: Pace }) => {
  if (!analyses?.length) return null;
  // The pace is passed along because the score is worked out for a pace as well as from the
  // metrics.
  const hand = sumUp(analyses.map(({ metrics }) => getHandMovementMetric(metrics, pace)));
  const leg = sumUp(analyses.map(({ metrics }) => getLegMovementMetric(metrics, pace)));
  return (
    <HandLegMovement
      latestHandScore={hand.latest}
      latestLegScore={leg.latest}
      progressData={{
        averageHandScore: hand.average,
        averageLegScore: leg.average,
        maxHandScore: hand.max,
        maxLegScore: leg.max,
      }}
      style={styles.section}
    />
  );
});

const styles = StyleSheet.create({ section: { marginTop: space.xLarge, marginHorizontal: space.large } });
