import { useState } from 'react';
import { ParameterSegmentTabs } from '@/components/buttons/ParameterSegmentTabs';
import type { CurrencyAmounts } from '@/core/api';
import { getCurrenciesTypes, startCurrency } from '@/state/dashboard';

type Amounts = CurrencyAmounts | null | undefined;

/** A choice holds for the amounts that it was made among: new ones open on their first currency. */
export const useCurrency = (amounts: Amounts) => {
  const [choice, setChoice] = useState<{ among: Amounts; currency: string }>();
  const currency = choice && choice.among === amounts ? choice.currency : startCurrency(amounts);
  return [currency, (chosen: string) => setChoice({ among: amounts, currency: chosen })] as const;
};

type Props = { amounts: Amounts; currency: string | undefined; onChange(currency: string): void };

export const CurrencyTabs = ({ amounts, currency, onChange }: Props) => {
  const tabs = getCurrenciesTypes(amounts);
  if (tabs.length < 2) return null;
  return (
    <ParameterSegmentTabs
      tabs={tabs}
      selectedTab={tabs.findIndex(({ type }) => type === currency)}
      onPress={(index) => tabs[index] && onChange(tabs[index].type)}
    />
  );
};
