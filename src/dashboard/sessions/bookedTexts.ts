import { ActivityType, type TrainingTypeFilter } from '@/core/api';
import { t } from '@/core/i18n';
import { formatTime } from '../statisticsTexts';

/** Feedback is counted in videos, everything else in minutes. */
export const countsVideos = (type: TrainingTypeFilter) => type === ActivityType.FEEDBACK;

/** "1h 30min" or "3". */
export const formatBooked = (value: number, type: TrainingTypeFilter) =>
  countsVideos(type) ? String(value) : formatTime(value);

/** "1h 30min" or "3 Videos". */
export const formatBookedWithUnit = (value: number, type: TrainingTypeFilter) =>
  countsVideos(type) ? `${value} ${t('PremiumCRM.VIDEOS')}` : formatTime(value);
