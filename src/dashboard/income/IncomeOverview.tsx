import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SegmentTabs } from '@/components/buttons/SegmentTabs';
import { Card } from '@/components/layout/Card';
import { type StatisticsPeriod, WEEK } from '@/core/settings';
import { getStudentRevenueData, type LoadMode, loadStudentRevenue } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { DonutFailure, DonutLoader } from '../DonutSummary';
import { dashboardStyles } from '../dashboardStyles';
import { useLoad } from '../useLoad';
import { useStudentPart } from '../useStudentPart';
import { IncomeTypesChart } from './IncomeTypesChart';
import { periodTabs } from './periodTabs';

/** What the trainer has earned from one student. */
export const IncomeOverview = ({ riderId }: { riderId: string }) => {
  const load = useLoad();
  const [period, setPeriod] = useState<StatisticsPeriod>(WEEK);
  const summary = useAppSelector(getStudentRevenueData);
  const request = (id: string, mode?: LoadMode) => loadStudentRevenue(period, id, mode);
  const { status, reload } = useStudentPart('studentRevenue', riderId, request, { period });

  const changePeriod = (tab: { period: StatisticsPeriod }) => {
    setPeriod(tab.period);
    load(loadStudentRevenue(tab.period, riderId));
  };

  return (
    <Card style={styles.card}>
      <SegmentTabs tabs={periodTabs()} onPress={changePeriod} textStyle={dashboardStyles.tabText} />
      {status === 'loading' && <DonutLoader />}
      {status === 'failed' && <DonutFailure onTryAgain={reload} />}
      {status === 'ready' && summary && <IncomeTypesChart summary={summary} period={period} />}
    </Card>
  );
};

const styles = StyleSheet.create({ card: { paddingTop: 20 } });
