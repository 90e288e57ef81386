import { toFixed10 } from './amounts';

/** Amounts travel in minor units, such as öre or cents. */
export const formatStripePrice = (minor: number): number => minor / 100;

export const from45MinPriceToCurrent = (price45: number, minutes: number): number => (price45 / 45) * minutes;

/** The VAT that the gross amount contains, in major units. */
export const vatAmount = (vatPercent: number | string | null | undefined, grossMinor: number): string | 0 => {
  const rate = Number(vatPercent ?? 0) / 100;
  if (!rate) return 0;
  const gross = formatStripePrice(grossMinor);
  return toFixed10(gross - gross / (1 + rate));
};

const currencySuffixes: Record<string, string> = { SEK: 'SEK', GBP: '£', USD: '$', EUR: '€', NOK: 'NOK', DKK: 'DKK' };

export const getCurrencySuffix = (code?: string | null): string => currencySuffixes[code ?? ''] ?? '';

/** "450 SEK", "12.5 €": without groups of digits. */
export const formatAmount = (minor: number, currency: string): string =>
  `${formatStripePrice(minor)} ${getCurrencySuffix(currency)}`;
