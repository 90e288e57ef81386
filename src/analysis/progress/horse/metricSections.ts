/*
 * Decides what the horse progress screen can compare. One function finds the pace and rein with
 * the most analyses, and the other splits the analyses of a chosen pace and rein into a section
 * per metric. Both rely on the input being newest first and keep that order.
 */
import type { HorseProgressEntry, Pace } from '@/core/api/records/analyses';
import type { Rein } from '@/core/api/records/metrics';
import { type HorseMetricId, horseMetricTable } from '../../horse-figures/horseMetricTable';
import { reinMetricsOf } from '../../horse-figures/reinMetrics';
import { horseMetricIds } from './horseProgressMetrics';

type Filter<Metric> = { metric: Metric; pace: Pace; rein: Rein };

/** `analyses` are newest first and at least two, each with all the numbers of the metric. */
export type MetricSection = { metric: HorseMetricId; analyses: HorseProgressEntry[] };

/**
 * The numbers are read from the side of the entry's own rein, and a falsy result of read drops the
 * entry.
 */
const filterAnalyses = (analyses: readonly HorseProgressEntry[], { metric, pace, rein }: Filter<HorseMetricId>) =>
  analyses.filter(
    ({ pace: ownPace, metrics }) =>
      ownPace === pace && metrics.rein === rein && horseMetricTable[metric].read(reinMetricsOf(metrics)),
  );

/**
 * An unknown metric matches no id and gives an empty list, as does one with a single usable
 * analysis.
 */
export const createSections = (analyses: readonly HorseProgressEntry[], filter: Filter<string>): MetricSection[] =>
  horseMetricIds
    .filter((metric) => filter.metric === 'ALL' || filter.metric === metric)
    .map((metric) => ({ metric, analyses: filterAnalyses(analyses, { ...filter, metric }) }))
    .filter((section) => section.analyses.length >= 2);

/** Among equals the pair that comes first wins, which is that of the newest analysis. */
export const findRichestPaceAndRichestRein = (analyses: readonly HorseProgressEntry[]) => {
  const pairs = new Map<string, { pace: Pace; rein: Rein; count: number }>();
  for (const { pace, metrics } of analyses) {
    // An analysis without a rein belongs to no pair, so it must not be counted.
    if (!metrics.rein) continue;
    const key = `${pace}#${metrics.rein}`;
    // Setting a key again keeps its first place in the map, so the pairs stay in order of their
    // newest analysis.
    pairs.set(key, { pace, rein: metrics.rein, count: (pairs.get(key)?.count ?? 0) + 1 });
  }
  // The sort is stable, which is what lets the earlier pair win a tie. With no pairs, richest is
  // undefined and both results become null.
  const [richest] = [...pairs.values()].sort((a, b) => b.count - a.count);
  return { richestPace: richest?.pace ?? null, richestRein: richest?.rein ?? null };
};
