import { vatValidator } from '@/core/forms';
import { t } from '@/core/i18n';

export const checkVat = (vat: string) => (vatValidator.isValidSync(vat) ? undefined : t('General.INVALID_VAT'));

export const checkCurrency = (currency: string) => (currency ? undefined : t('Invoice.EMPTY_CURRENCY'));

/** Both in minor units. */
export const checkAmount = (amount: number, least: number) =>
  amount >= least ? undefined : t('General.INVALID_PRICE');

export const hasErrors = (errors: Record<string, string | undefined>) => Object.values(errors).some(Boolean);
