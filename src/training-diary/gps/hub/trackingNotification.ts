/*
 * Looks up the tracking notification's translated title and text at each call, not once on import.
 */
import { t } from '@/core/i18n';
import type { TrackingNotification } from '@/platform/location';

export const trackingNotification = (): TrackingNotification => ({
  title: t('TrainingDiary.GPS_TRACKER.ANDROID_NOTIFICATION_TITLE'),
  text: t('TrainingDiary.GPS_TRACKER.ANDROID_NOTIFICATION_TEXT'),
});
