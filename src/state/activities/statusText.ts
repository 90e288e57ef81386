import { t } from '@/core/i18n/translate';

export const getActivityStatusText = (status: string) =>
  t(status, { scope: 'Activity.ACTIVITY_STATUS', defaultValue: 'N/A' });
