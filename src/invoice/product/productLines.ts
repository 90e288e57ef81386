import type { InvoiceProductRequest } from '@/core/api';
import { t } from '@/core/i18n';
import { PRODUCT_NAME } from '@/core/settings';
import { checkAmount, checkVat, hasErrors } from '../form/rules';

/** `amount` is the price of one, in minor units. */
export type Product = { productName: string; count: string; amount: number; vat: string };

export type ProductLine = {
  id: number;
  typed: Product;
  /** None until something is typed. */
  errors: Partial<Record<keyof Product, string>>;
  /** The last version without errors, so that the total stands still while "12." becomes "12.5". */
  collected?: Product;
};

const LEAST_MINOR_UNITS = 5;

const checkCount = (count: string) => {
  if (count === '') return t('Invoice.EMPTY_COUNT');
  if (!/^-?(\d+\.?\d*|\.\d+)$/.test(count)) return t('General.INVALID_NUMBER');
  if (Number(count) < 1) return t('Invoice.COUNT_MIN_QUANTITY_1');
  return Number.isInteger(Number(count)) ? undefined : t('General.INVALID_NUMBER');
};

export const emptyLine = (id: number, vat: string): ProductLine => ({
  id,
  typed: { productName: '', count: '0', amount: 0, vat },
  errors: {},
});

export const changeLine = (line: ProductLine, change: Partial<Product>): ProductLine => {
  const typed = { ...line.typed, ...change };
  const errors = {
    productName: typed.productName.trim() ? undefined : t('Invoice.EMPTY_PRODUCT'),
    count: checkCount(typed.count),
    amount: checkAmount(typed.amount, LEAST_MINOR_UNITS),
    vat: checkVat(typed.vat),
  };
  return { id: line.id, typed, errors, collected: hasErrors(errors) ? line.collected : typed };
};

export const isComplete = ({ collected, errors }: ProductLine) => collected !== undefined && !hasErrors(errors);

/** In minor units; 0 while a line has never been complete. */
export const totalOf = (lines: readonly ProductLine[]) => {
  const products = lines.flatMap(({ collected }) => collected ?? []);
  if (products.length < lines.length) return 0;
  return products.reduce((sum, { amount, count }) => sum + amount * Number(count), 0);
};

export const toProductRequest = ({ id, typed }: ProductLine, message: string | null): InvoiceProductRequest => ({
  id,
  ...typed,
  // "03" and "3." are the trainer's way to 3.
  count: String(Number(typed.count)),
  productType: PRODUCT_NAME,
  message,
});
