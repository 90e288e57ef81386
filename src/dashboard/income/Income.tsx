import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { SegmentTabs } from '@/components/buttons/SegmentTabs';
import { space, text } from '@/components/design';
import { Card } from '@/components/layout/Card';
import type { IncomeStatistics } from '@/core/api';
import { formatStripePrice } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { type StatisticsPeriod, YEAR } from '@/core/settings';
import { colors } from '@/core/theme';
import {
  getChartIncomeData,
  getTotalIncomeThisWeek,
  getTotalWeeklyIncome,
  getTotalWeeklyIncomeState,
  selectedIncomeDateSpan,
  startCurrency,
} from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { getTrainerCurrency } from '@/state/profile';
import { AnalyticsPage, ChartCard, KeyFigures, SectionHeading } from '../analytics/AnalyticsPage';
import { axisTicks } from '../analytics/axisTicks';
import { ChartCarousel } from '../analytics/ChartCarousel';
import { ColumnChart } from '../analytics/ColumnChart';
import { DonutFailure } from '../DonutSummary';
import { dashboardStyles } from '../dashboardStyles';
import { formatDateIncome, formatMoney, month, weekDays } from '../statisticsTexts';
import { CurrencyTabs } from './CurrencyTabs';
import { IncomeTypesChart } from './IncomeTypesChart';
import { periodTabs } from './periodTabs';
import { useIncomeStatistics } from './useIncomeStatistics';

const NO_REVENUE: Record<StatisticsPeriod, TextKey> = {
  week: 'PremiumCRM.NO_REVENUE.WEEK',
  two_weeks: 'PremiumCRM.NO_REVENUE.TWO_WEEKS',
  month: 'PremiumCRM.NO_REVENUE.MONTH',
  year: 'PremiumCRM.NO_REVENUE.YEAR',
};

export default function Income() {
  const navigation = useNavigation();
  const profileCurrency = useAppSelector(getTrainerCurrency);
  const { statistics, isLoading, hasFailed, period, slide, currency, ...act } = useIncomeStatistics();
  const span = selectedIncomeDateSpan(statistics, slide, period);
  const isYear = span.type === YEAR;
  const figures = [
    { title: t(isYear ? 'PremiumCRM.PER_MONTH' : 'PremiumCRM.PER_DAY'), amount: statistics?.average?.[currency ?? ''] },
    {
      title: t(isYear ? 'PremiumCRM.THIS_QUARTER' : 'PremiumCRM.THIS_WEEK'),
      amount: getTotalIncomeThisWeek(statistics, slide, currency),
    },
  ];
  return (
    <AnalyticsPage>
      <KeyFigures
        figures={figures.map(({ title, amount }) => ({
          title,
          value: hasFailed ? '-' : formatMoney(amount, currency ?? profileCurrency ?? undefined),
        }))}
        areOutdated={isLoading}
      />
      <SectionHeading
        title={t('PremiumCRM.INCOME_OVERVIEW')}
        link={{ text: t('PremiumCRM.PAYMENTS'), onPress: () => navigation.navigate('Payments') }}
      />
      <SegmentTabs
        tabs={periodTabs()}
        onPress={(tab) => act.loadPeriod(tab.period)}
        textStyle={dashboardStyles.tabText}
      />
      <CurrencyTabs amounts={statistics?.average} currency={currency} onChange={act.changeCurrency} />
      <ChartCard
        color={colors.doveBlue}
        height={376}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onTryAgain={() => act.loadPeriod(period)}
      >
        {!isLoading && !currency && <NoRevenue period={period} />}
        {!isLoading && currency && statistics && (
          <ChartCarousel
            slides={statistics.incomeStatistics}
            renderSlide={(index) => (
              <IncomeSlideChart statistics={statistics} slide={index} period={period} currency={currency} />
            )}
            height={320}
            activeSlide={slide}
            changeSlide={act.changeSlide}
            dotCount={statistics.incomeStatistics.length}
            span={[span.from, span.to].map((unit) => formatDateIncome(unit, period))}
          />
        )}
      </ChartCard>
      {!hasFailed && <IncomeTypes period={period} onTryAgain={act.reloadSummary} />}
    </AnalyticsPage>
  );
}

const NoRevenue = ({ period }: { period: StatisticsPeriod }) => (
  <View style={styles.noRevenue}>
    <Text style={styles.noRevenueText}>{t(NO_REVENUE[period])}</Text>
  </View>
);

type SlideProps = { statistics: IncomeStatistics; slide: number; period: StatisticsPeriod; currency: string };

/** In minor units. */
const LEAST_AXIS_TOP = 500;

const IncomeSlideChart = ({ statistics, slide, period, currency }: SlideProps) => {
  const amounts = getChartIncomeData(statistics, slide, currency);
  const labelOf = (position: number) =>
    period === YEAR ? month(position, slide) : weekDays(statistics.incomeStatistics, position, 'aggregationUnitValue');
  return (
    <ColumnChart
      columns={amounts.map((value, position) => ({ value, label: labelOf(position) }))}
      ticks={axisTicks(amounts, LEAST_AXIS_TOP)}
      formatValue={(amount) => String(formatStripePrice(amount))}
    />
  );
};

const IncomeTypes = ({ period, onTryAgain }: { period: StatisticsPeriod; onTryAgain(): void }) => {
  const summary = useAppSelector(getTotalWeeklyIncome);
  const hasFailed = useAppSelector(getTotalWeeklyIncomeState) === false && !summary;
  if (!hasFailed && !startCurrency(summary?.total)) return null;
  return (
    <>
      <SectionHeading title={t('PremiumCRM.INCOME_TYPES')} />
      <Card>
        {summary ? <IncomeTypesChart summary={summary} period={period} /> : <DonutFailure onTryAgain={onTryAgain} />}
      </Card>
    </>
  );
};

const styles = StyleSheet.create({
  noRevenue: { flexGrow: 1, justifyContent: 'center', padding: space.xLarge },
  noRevenueText: { ...text.subtitle, color: colors.white, textAlign: 'center' },
});
