import { t } from '@/core/i18n';
import type { StatisticsPeriod } from '@/core/settings';

export const periodTabs = (): { title: string; period: StatisticsPeriod }[] => [
  { title: t('PremiumCRM.DAY_7'), period: 'week' },
  { title: t('PremiumCRM.DAY_14'), period: 'two_weeks' },
  { title: t('PremiumCRM.MONTH'), period: 'month' },
  { title: t('PremiumCRM.YEAR'), period: 'year' },
];
