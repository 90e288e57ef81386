import { from45MinPriceToCurrent, toFixed10 } from '@/core/format';
import { useAppSelector } from '@/state/hooks';
import { getTrainerCurrency, getTrainerPrice45Min, getTrainerVatPercentage } from '@/state/profile';

/** What a new invoice starts from. */
export const useTrainerDefaults = () => ({
  price45Min: Number(useAppSelector(getTrainerPrice45Min)) || 0,
  currency: useAppSelector(getTrainerCurrency) ?? '',
  vat: String(useAppSelector(getTrainerVatPercentage) ?? 0),
});

/** A video feedback has no duration and costs what 45 minutes do. */
export const suggestInvoiceDefaultPrice = (price45Min: number, duration: number): number =>
  Number(toFixed10(from45MinPriceToCurrent(price45Min, duration || 45)));
