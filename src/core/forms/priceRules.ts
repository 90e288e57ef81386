import { mixed } from 'yup';
import { t } from '@/core/i18n/first';

/** "25" and "0.5" pass; "25.0", "025", "+25", "1e3" and "2,5" do not. */
const readPlainDecimal = (value: unknown): number | undefined => {
  if (typeof value !== 'string' || !/^[\d.]+$/.test(value)) return undefined;
  const number = Number(value);
  return String(number) === value ? number : undefined;
};

const decimalRule = (message: string, isAllowed: (amount: number) => boolean) =>
  mixed()
    .nullable()
    .test('isNumber', message, (value) => {
      if (value === undefined || value === null || value === '') return true;
      const amount = readPlainDecimal(value);
      return amount !== undefined && isAllowed(amount);
    });

export const priceValidator = decimalRule(t('General.INVALID_PRICE'), (price) => price > 0);
export const vatValidator = decimalRule(t('General.INVALID_VAT'), (percentage) => percentage >= 0);

/** The number keys of a Swedish phone have a comma and no point, those of an Arabic one a sign of their own. */
export const asDecimal = (typed: string) => typed.trim().replace(/[,\u066b]/, '.');
