import { t } from '@/core/i18n';
import { ChoiceActionSheet } from './ChoiceActionSheet';

const codes = ['SEK', 'GBP', 'USD', 'EUR', 'NOK', 'DKK'] as const;
const choices = codes.map((code) => ({ value: code, text: code }));

export type CurrencyCode = (typeof codes)[number];

type Props = { value?: string | null; onResolve: (code: CurrencyCode | null) => void };

export const CurrencyActionSheet = ({ value, onResolve }: Props) => (
  <ChoiceActionSheet<string>
    title={t('General.CURRENCY')}
    value={value}
    choices={choices}
    onResolve={(code) => onResolve(codes.find((known) => known === code) ?? null)}
  />
);
