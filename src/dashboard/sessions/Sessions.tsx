import { useNavigation } from '@react-navigation/native';
import { SegmentTabs } from '@/components/buttons/SegmentTabs';
import { Card } from '@/components/layout/Card';
import type { TrainingTypeFilter, WeeklySessionStatistics } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trainingTypeColors } from '@/core/trainingTypeColors';
import { getChartData, getTotalBookedThisWeek } from '@/state/dashboard';
import { AnalyticsPage, ChartCard, KeyFigures, SectionHeading } from '../analytics/AnalyticsPage';
import { axisTicks, minuteTicks } from '../analytics/axisTicks';
import { ChartCarousel } from '../analytics/ChartCarousel';
import { ColumnChart } from '../analytics/ColumnChart';
import { DonutLoader } from '../DonutSummary';
import { dashboardStyles } from '../dashboardStyles';
import { formatDate, weekDays } from '../statisticsTexts';
import { BookedSessionsChart } from './BookedSessionsChart';
import { countsVideos, formatBooked, formatBookedWithUnit } from './bookedTexts';
import { useSessionStatistics } from './useSessionStatistics';

const TYPES: TrainingTypeFilter[] = ['', 'training', 'traditional_training', 'feedback'];
const WEEKS = 4;

export default function Sessions() {
  const navigation = useNavigation();
  const { statistics, average, isLoading, hasFailed, type, week, span, ...act } = useSessionStatistics();
  const figures = [
    { title: t('PremiumCRM.AVERAGE'), value: average ?? 0 },
    { title: t('PremiumCRM.TOTAL_BOOKED_THIS_WEEK'), value: getTotalBookedThisWeek(statistics, week) },
  ];
  return (
    <AnalyticsPage>
      <KeyFigures
        figures={figures.map(({ title, value }) => ({
          title,
          value: hasFailed ? '-' : formatBookedWithUnit(value, type),
        }))}
        areOutdated={isLoading}
      />
      <SectionHeading
        title={t('PremiumCRM.TRAINING_OVERVIEW')}
        link={{ text: t('Calendar.CALENDAR'), onPress: () => navigation.navigate('Calendar') }}
      />
      <SegmentTabs
        tabs={TYPES.map((one) => ({ title: t(`PremiumCRM.CHART_TYPE.${one || 'all'}`), type: one }))}
        onPress={(tab) => act.changeType(tab.type)}
        textStyle={dashboardStyles.tabText}
      />
      <ChartCard
        color={type ? trainingTypeColors[type] : colors.richBlack}
        height={400}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onTryAgain={act.reload}
      >
        {statistics && (
          <ChartCarousel
            title={t(countsVideos(type) ? 'PremiumCRM.VIDEOS' : 'PremiumCRM.HOURS')}
            slides={statistics.dailyStatistics}
            renderSlide={(index) => <SessionsWeekChart statistics={statistics} week={index} type={type} />}
            height={300}
            activeSlide={week}
            changeSlide={act.changeSlide}
            dotCount={WEEKS}
            span={span ? [span.from, span.to].map(formatDate) : []}
          />
        )}
      </ChartCard>
      {!hasFailed && (
        <>
          <SectionHeading title={t('PremiumCRM.BOOKED_SESSIONS')} />
          <Card>
            {/* Its totals are asked for once the weeks have told their days. */}
            {statistics ? <BookedSessionsChart activeType={type} onTryAgain={act.reloadTotals} /> : <DonutLoader />}
          </Card>
        </>
      )}
    </AnalyticsPage>
  );
}

type WeekProps = { statistics: WeeklySessionStatistics; week: number; type: TrainingTypeFilter };

const SessionsWeekChart = ({ statistics, week, type }: WeekProps) => {
  const values = getChartData(statistics, week);
  return (
    <ColumnChart
      columns={values.map((value, day) => ({ value, label: weekDays(statistics.dailyStatistics, day, 'date') }))}
      ticks={countsVideos(type) ? axisTicks(values) : minuteTicks(values)}
      formatValue={(value) => formatBooked(value, type)}
    />
  );
};
