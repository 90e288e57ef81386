/*
 * Turns a progress fraction and the remaining milliseconds into the texts that a row shows.
 */
import { formatDurationSecondsToHhMmSs } from '@/core/format';
import { t } from '@/core/i18n';

export const percentOf = (progress: number) => `${Math.round(progress * 100)}%`;

const ALMOST_A_DAY_SECONDS = 24 * 3600 - 1;

/** 0:45, 12:05, 1:02:05 */
const formatTimeLeft = (millis: number) =>
  formatDurationSecondsToHhMmSs(Math.min(Math.round(millis / 1000), ALMOST_A_DAY_SECONDS)).replace(/^(00:)?0?/, '');

/** Nothing can be said of the time before anything is done. */
export const timeLeftText = (progress: number, millisLeft: number) => {
  // Comes first because the estimate may be NaN at zero progress; NaN < 1000 is false, so it would
  // otherwise reach the formatter.
  if (progress === 0) return t('Marnfeld.LIST.UNPAID_ANALYSIS.ESTIMATING_TIME');
  if (millisLeft < 1000) return t('General.JUST_A_MOMENT');
  return t('Marnfeld.LIST.UNPAID_ANALYSIS.TIME_LEFT', { time: formatTimeLeft(millisLeft) });
};
