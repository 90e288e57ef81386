import dayjs from 'dayjs';
import type { InvoiceActivityLine, PaymentInvoice } from '@/core/api';
import { formatStripePrice, getCurrencySuffix, toFixed10, vatAmount } from '@/core/format';
import { t } from '@/core/i18n';

type Line = { amount: number; vat?: number | null };

/** Whatever the currency and the rates of the lines. */
const FEE_VAT_PERCENT = 25;

export const showValue = (value: string | null | undefined) => value || '-';

const vatText = (vat: string | number, currency: string) =>
  `${t('Invoice.VAT')}: ${vat} ${getCurrencySuffix(currency)}`;

export const lineVatText = ({ amount, vat }: Line, currency: string) =>
  `${vatText(vatAmount(vat, amount), currency)} (${vat || 0}%)`;

/** Each line's VAT is rounded first, so that the sum is that of the figures shown. */
const summedVatText = (lines: Line[], currency: string) =>
  vatText(toFixed10(lines.reduce((sum, { vat, amount }) => sum + Number(vatAmount(vat, amount)), 0)), currency);

const activitiesVatText = ({ activities, amount, currency }: PaymentInvoice) =>
  activities.length === 1
    ? lineVatText({ amount, vat: activities[0]?.vat }, currency)
    : summedVatText(activities, currency);

const productsVatText = ({ products, currency }: PaymentInvoice) =>
  summedVatText(
    products.map(({ amount, count, vat }) => ({ amount: amount * count, vat })),
    currency,
  );

export const vatSummary = (invoice: PaymentInvoice) => [
  ...(invoice.activities.length > 0 ? [activitiesVatText(invoice)] : []),
  ...(invoice.products.length > 0 ? [productsVatText(invoice)] : []),
];

export const feeTexts = ({ amount, currency, transactionFee }: PaymentInvoice) => {
  const fraction = transactionFee ?? 0;
  const fee = formatStripePrice(amount) * fraction;
  return {
    fee: `${toFixed10(fee)}${getCurrencySuffix(currency)} (${toFixed10(fraction * 100)}%)`,
    vat: `${vatText(toFixed10((fee * FEE_VAT_PERCENT) / 100), currency)} (${FEE_VAT_PERCENT}%)`,
  };
};

// An invoice writes its times with 24 hours, whatever the phone's setting.
const DAY_AND_TIME = 'YYYY-MM-DD, HH:mm';

/** A video feedback takes no time of its own, and so has no end. */
export const lessonTime = ({ date, duration }: InvoiceActivityLine) => {
  const start = dayjs.utc(date).local();
  const end = duration > 0 ? ` - ${start.add(duration, 'minute').format('HH:mm')}` : '';
  return `${start.format(DAY_AND_TIME)}${end}`;
};

export const createdText = (createdAt: string) => dayjs(createdAt).format('D MMM YYYY, HH:mm');

export const paidText = (paymentDate: string | undefined) =>
  showValue(paymentDate && dayjs(paymentDate).format(DAY_AND_TIME));

export const dueDateText = (dueDate: string) => dayjs(dueDate).format('D MMM YYYY');

export const isOverdue = (dueDate: string) => dayjs(dueDate).isBefore(dayjs().startOf('day'));
