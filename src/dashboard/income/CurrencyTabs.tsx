import { useState } from 'react';
import { ParameterSegmentTabs } from '@/components/buttons/ParameterSegmentTabs';
import type { CurrencyAmounts } from '@/core/api';
import { getCurrenciesTypes, startCurrency } from '@/state/dashboard';

type Amounts = CurrencyAmounts | null | undefined;

/** Each load opens on the first currency of what it brings; a refresh keeps the chosen one. */
export const useCurrency = (amounts: Amounts, isLoading = false) => {
  const [choice, choose] = useState<string>();
  const [wasLoading, setWasLoading] = useState(isLoading);
  if (wasLoading !== isLoading) {
    setWasLoading(isLoading);
    if (wasLoading) choose(undefined);
  }
  const currency = choice && amounts && choice in amounts ? choice : startCurrency(amounts);
  return [currency, choose] as const;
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
