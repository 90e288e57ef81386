import type { YearlySummaryData } from '@/core/api';
import { formatDistanceKm } from '@/core/format';
import { t } from '@/core/i18n';

export type SharedSummary = Omit<YearlySummaryData, 'photos'>;

export type ShareItem = {
  kind: 'analyses' | 'logged' | 'planned' | 'digital' | 'gps';
  title: string;
  subtitle?: string;
};

type Place = number | null | undefined;

const minPlace = (a: Place, b: Place) => (a == null || b == null ? (a ?? b) : Math.min(a, b));

export const topPlaceOf = ({ eventsRanking, analyticsImprovement }: SharedSummary) =>
  minPlace(
    minPlace(eventsRanking?.topLoggedEventsPlace, eventsRanking?.topPlannedEventsPlace),
    analyticsImprovement?.topPlace,
  ) ?? null;

const percentOf = (fraction: number) => `${Math.sign(fraction) * Math.round(Math.abs(fraction) * 100)}%`;

const analysesItem = ({ analyses, analyticsImprovement }: SharedSummary): ShareItem => ({
  kind: 'analyses',
  title: t('YearlySummary.SHARE.ANALYSES', { count: analyses.paidCount }),
  subtitle: analyticsImprovement
    ? t('YearlySummary.SHARE.ANALYSES_IMPROVED', { percent: percentOf(analyticsImprovement.value) })
    : undefined,
});

const diaryItem = (ranking: NonNullable<SharedSummary['eventsRanking']>): ShareItem => {
  const isLogged = ranking.loggedEventsCount >= ranking.plannedEventsCount;
  const topPlace = isLogged ? ranking.topLoggedEventsPlace : ranking.topPlannedEventsPlace;
  return {
    kind: isLogged ? 'logged' : 'planned',
    title: isLogged
      ? t('YearlySummary.SHARE.LOGGED_ACTIVITIES', { count: ranking.loggedEventsCount })
      : t('YearlySummary.SHARE.PLANNED_ACTIVITIES', { count: ranking.plannedEventsCount }),
    subtitle: topPlace == null ? undefined : t('YearlySummary.SHARE.TOP_X_THIS_YEAR', { topPlace }),
  };
};

export const shareItemsOf = (summary: SharedSummary) => {
  const { analyses, eventsRanking, digitalTrainings, gps } = summary;
  const items: ShareItem[] = [];
  if (analyses.paidCount > 0) items.push(analysesItem(summary));
  if (eventsRanking) items.push(diaryItem(eventsRanking));
  if (digitalTrainings) {
    const { count } = digitalTrainings;
    items.push({
      kind: 'digital',
      title: String(count),
      subtitle: t('YearlySummary.SHARE.DIGITAL_TRAININGS', { count }),
    });
  }
  if (gps) {
    const distance = formatDistanceKm(gps.totalDistanceKm);
    items.push({ kind: 'gps', title: t('YearlySummary.SHARE.RIDDEN_TOTAL', { distance }) });
  }
  return items;
};
