import type { WeeklySessionStatistics } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { getChartData, getStatistics, getTotalBookedThisWeek, loadStatistics } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { formatTime } from '../../statisticsTexts';
import { Cell } from './Cell';
import { WeekBars } from './WeekBars';

export const SessionsChart = ({ onOpen }: { onOpen(): void }) => {
  const statistics = useAppSelector(getStatistics);
  return (
    <Cell title={t('PremiumCRM.SESSIONS')} color={colors.purpleWine} onOpen={onOpen} request={loadStatistics}>
      {statistics && <LastWeek statistics={statistics} onOpen={onOpen} />}
    </Cell>
  );
};

const LastWeek = ({ statistics, onOpen }: { statistics: WeeklySessionStatistics; onOpen(): void }) => {
  const week = statistics.dailyStatistics.length - 1;
  const spoken = `${t('PremiumCRM.THIS_WEEK')}: ${formatTime(getTotalBookedThisWeek(statistics, week))}`;
  return <WeekBars values={getChartData(statistics, week)} spoken={spoken} onOpen={onOpen} />;
};
