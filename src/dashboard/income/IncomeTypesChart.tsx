import type { IncomeSummary } from '@/core/api';
import { t } from '@/core/i18n';
import type { StatisticsPeriod } from '@/core/settings';
import { colors } from '@/core/theme';
import { trainingTypeColors } from '@/core/trainingTypeColors';
import { DonutSummary } from '../DonutSummary';
import { formatMoney, vsText } from '../statisticsTexts';
import { TrendArrow } from '../TrendArrow';
import { CurrencyTabs, useCurrency } from './CurrencyTabs';

const KINDS = [
  { field: 'traditionalTraining', name: 'traditional_training', color: trainingTypeColors.traditional_training },
  { field: 'training', name: 'training', color: trainingTypeColors.training },
  { field: 'product', name: 'product', color: colors.cherry },
  { field: 'feedback', name: 'feedback', color: trainingTypeColors.feedback },
  { field: 'unpaid', name: 'unpaid', color: colors.empty },
] as const;

/** A period's income by kind, in one currency at a time. */
export const IncomeTypesChart = ({ summary, period }: { summary: IncomeSummary; period: StatisticsPeriod }) => {
  const [currency, changeCurrency] = useCurrency(summary.total);
  const amountOf = (field: keyof IncomeSummary) => summary[field]?.[currency ?? ''] ?? 0;
  const [total, previous] = [amountOf('total'), amountOf('totalPrevious')];
  const change = `${formatMoney(total - previous, currency)} vs ${vsText(period)}`;
  return (
    <>
      <CurrencyTabs amounts={summary.total} currency={currency} onChange={changeCurrency} />
      <DonutSummary
        headline={formatMoney(total, currency)}
        trend={<TrendArrow current={total} previous={previous} message={change} />}
        total={total}
        shares={KINDS.map(({ field, name, color }) => ({
          name: t(`PremiumCRM.CHART_TYPE.${name}`),
          color,
          value: amountOf(field),
          shownValue: formatMoney(amountOf(field), currency),
        }))}
      />
    </>
  );
};
