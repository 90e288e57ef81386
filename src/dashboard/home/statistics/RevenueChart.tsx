import type { IncomeStatistics } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import {
  getChartIncomeData,
  getCurrenciesTypes,
  getIncome,
  getTotalIncomeThisWeek,
  loadIncome,
} from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { formatMoney } from '../../statisticsTexts';
import { Cell } from './Cell';
import { CurrencySlides } from './CurrencySlides';
import { WeekBars } from './WeekBars';

export const RevenueChart = ({ onOpen }: { onOpen(): void }) => {
  const income = useAppSelector(getIncome);
  return (
    <Cell title={t('PremiumCRM.INCOME')} color={colors.tealBlue} onOpen={onOpen} request={loadIncome}>
      {income && <LastWeek income={income} onOpen={onOpen} />}
    </Cell>
  );
};

const LastWeek = ({ income, onOpen }: { income: IncomeStatistics; onOpen(): void }) => {
  const currencies = getCurrenciesTypes(income.average).map(({ type }) => type);
  if (currencies.length === 0) return <WeekBars values={[]} spoken={t('PremiumCRM.NO_REVENUE.WEEK')} onOpen={onOpen} />;
  const week = income.incomeStatistics.length - 1;
  return (
    <CurrencySlides currencies={currencies} dotColor={colors.white}>
      {(currency) => (
        <WeekBars
          values={getChartIncomeData(income, week, currency)}
          spoken={`${t('PremiumCRM.THIS_WEEK')}: ${formatMoney(getTotalIncomeThisWeek(income, week, currency), currency)}`}
          caption={currency}
          onOpen={onOpen}
        />
      )}
    </CurrencySlides>
  );
};
