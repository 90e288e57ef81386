/*
 * Turns the horse metric table into the choices of the progress screen, with 'ALL' added as the
 * last one.
 */
import { t } from '@/core/i18n';
import { NOT_MEASURED } from '../../horse-figures/angleTexts';
import { type HorseMetricId, horseMetricTable } from '../../horse-figures/horseMetricTable';

type HorseProgressMetric = HorseMetricId | 'ALL';

export const DEFAULT_METRIC = 'HEAD';

/**
 * The order of the table's keys is also the order of the choices and of the sections.
 */
export const horseMetricIds = Object.keys(horseMetricTable) as HorseMetricId[];

export const horseProgressMetricsList: { id: HorseProgressMetric; name: string }[] = [
  ...horseMetricIds.map((id) => ({ id, name: t(`${horseMetricTable[id].texts}.TITLE`) })),
  { id: 'ALL', name: t('Marnfeld.PROGRESS.HORSE.ALL_METRICS') },
];

/**
 * An id that is not in the list, such as one from a route, gives the NOT_MEASURED text.
 */
export const getMetricName = (metric: string) =>
  horseProgressMetricsList.find(({ id }) => id === metric)?.name ?? NOT_MEASURED;
