import { StyleSheet, View } from 'react-native';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import type { CurrencyAmounts, MonthlyTotals } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import {
  formatDifferenceIncomePercent,
  getCurrenciesTypes,
  getIncomeMonthly,
  loadIncomeMonthly,
} from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { isPayoutSetupUnfinished } from '@/state/payout-account';
import { formatMoney } from '../../statisticsTexts';
import { Cell, CellHint } from './Cell';
import { CurrencySlides } from './CurrencySlides';
import { MonthComparison } from './MonthComparison';

export const Payments = ({ onOpen }: { onOpen(): void }) => {
  const totals = useAppSelector(getIncomeMonthly);
  const cannotBePaid = useAppSelector(isPayoutSetupUnfinished);
  return (
    <Cell
      title={t('PremiumCRM.PAYMENTS')}
      icon={<ColorfulSvg.CreditCard width={15} height={15} fill={colors.tealBlue} />}
      badge={cannotBePaid && <View style={styles.dot} />}
      onOpen={onOpen}
      request={loadIncomeMonthly}
    >
      {totals && <Amounts totals={totals} onOpen={onOpen} />}
    </Cell>
  );
};

const Amounts = ({ totals, onOpen }: { totals: MonthlyTotals<CurrencyAmounts>; onOpen(): void }) => {
  const currencies = getCurrenciesTypes(totals.totalCurrentMonth).map(({ type }) => type);
  if (currencies.length === 0) return <CellHint text={t('PremiumCRM.NO_PAYMENTS')} onOpen={onOpen} />;
  const percents = formatDifferenceIncomePercent(totals);
  return (
    <CurrencySlides currencies={currencies} dotColor={colors.tealBlue}>
      {(currency) => (
        <MonthComparison
          current={totals.totalCurrentMonth?.[currency] ?? 0}
          previous={totals.totalPreviousMonth?.[currency]}
          percent={percents[currency] ?? 0}
          format={(amount) => formatMoney(amount, currency)}
          lineColor={colors.tealBlue}
          onOpen={onOpen}
        />
      )}
    </CurrencySlides>
  );
};

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: colors.softOrange,
  },
});
