import type { Pace, RiderProgress, RiderProgressEntry } from '@/core/api/records/analyses';
import type { Orientation } from '@/core/api/records/metrics';
import { orientations } from '../../riderMetrics';

export const scoredIn = (analyses: readonly RiderProgressEntry[], orientation: Orientation) =>
  analyses.filter(({ performance }) => typeof performance[orientation] === 'number');

/** It takes two analyses to compare. Among equals the first wins. */
const findRichestView = (analyses: readonly RiderProgressEntry[]) =>
  orientations
    .map((orientation) => ({ orientation, count: scoredIn(analyses, orientation).length }))
    .filter(({ count }) => count >= 2)
    .sort((a, b) => b.count - a.count)[0];

export const findRichestPaceAndRichestOrientations = (performances: RiderProgress['performances']) => {
  const richestOrientations: Partial<Record<Pace, Orientation>> = {};
  let richest: { pace: Pace; rank: number } | undefined;
  for (const pace of Object.keys(performances) as Pace[]) {
    const view = findRichestView(performances[pace] ?? []);
    const rank = view?.count ?? 0;
    richestOrientations[pace] = view?.orientation;
    if (!richest || rank > richest.rank) richest = { pace, rank };
  }
  return { richestPace: richest?.pace, richestOrientations };
};
