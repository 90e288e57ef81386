import { fromNow } from '@/core/format';
import { t } from '@/core/i18n';

/** When `fromNow` changes from seconds to minutes; the date library doesn't export the figure. */
export const JUST_NOW_MS = 45_000;

export const formatTimeAgoText = (elapsedMs: number) =>
  elapsedMs < JUST_NOW_MS ? t('General.JUST_NOW') : fromNow(Date.now() - elapsedMs);

export const formatRideDuration = (elapsedMs: number) => {
  // The start is by the server's clock and the last update by the phone's, which may be behind.
  const seconds = Math.max(0, elapsedMs / 1000);
  if (seconds < 60) return `${Math.round(seconds)}s`;
  const minutes = Math.round(seconds / 60);
  return seconds < 3600 ? `${minutes}m` : `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
};
