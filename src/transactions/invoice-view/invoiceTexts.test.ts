import dayjs from 'dayjs';
import type { PaymentInvoice } from '@/core/api';
import { isDueAhead } from '../statusPictures';
import { invoice, lesson } from '../testInvoice';
import { feeTexts, isOverdue, lessonTime, vatSummary } from './invoiceTexts';

const pads = { productName: 'Saddle pad', amount: 45000, vat: 25, count: 2 };

it.each<[Partial<PaymentInvoice>, string[]]>([
  [{}, ['VAT: 90 SEK (25%)']],
  [{ amount: 59900 }, ['VAT: 119.8 SEK (25%)']],
  [{ activities: [lesson({ vat: undefined })] }, ['VAT: 0 SEK (0%)']],
  [{ activities: [lesson(), lesson({ amount: 30000 }), lesson({ amount: 20000, vat: 6 })] }, ['VAT: 161.32 SEK']],
  // 0.1 + 0.2
  [{ activities: [lesson({ amount: 50 }), lesson({ amount: 100 })], currency: 'EUR' }, ['VAT: 0.3 €']],
  [{ activities: [], products: [pads] }, ['VAT: 180 SEK']],
  [{ products: [pads, { ...pads, vat: 12, count: 1 }] }, ['VAT: 90 SEK (25%)', 'VAT: 228.21 SEK']],
  [{ activities: [] }, []],
])('sums up the VAT of %j', (changes, lines) => {
  expect(vatSummary(invoice(changes))).toEqual(lines);
});

it('rounds every half öre of VAT up', () => {
  // At 12 % the VAT is 3/28 of the amount.
  const wrong = Array.from({ length: 5000 }, (_, step) => 14 + 28 * step).filter((amount) => {
    const [line] = vatSummary(invoice({ amount, activities: [lesson({ vat: 12 })] }));
    return line !== `VAT: ${(amount * 3 + 14) / 28 / 100} SEK (12%)`;
  });
  expect(wrong).toEqual([]);
});

it.each([
  [100000, 0.025, '25SEK (2.5%)', 'VAT: 6.25 SEK (25%)'],
  [100000, 0.07, '70SEK (7%)', 'VAT: 17.5 SEK (25%)'],
  [6700, 0.015, '1.01SEK (1.5%)', 'VAT: 0.25 SEK (25%)'],
  [100000, undefined, '0SEK (0%)', 'VAT: 0 SEK (25%)'],
])('words the fee on %d at %d', (amount, transactionFee, fee, vat) => {
  expect(feeTexts(invoice({ amount, transactionFee }))).toEqual({ fee, vat });
});

it('reads the time of a lesson as UTC, also without its mark', () => {
  const start = new Date(2024, 4, 5, 23, 30).toISOString();
  for (const date of [start, start.replace('Z', '')])
    expect(lessonTime(lesson({ date }))).toBe('2024-05-05, 23:30 - 00:15');
  expect(lessonTime(lesson({ date: start, duration: 0 }))).toBe('2024-05-05, 23:30');
});

it('takes the first moment of today for overdue in a list, but not on the invoice', () => {
  const midnight = dayjs().startOf('day');
  const moments = [midnight.subtract(1, 'second'), midnight, midnight.add(1, 'second')].map((at) => at.toISOString());
  expect(moments.map(isOverdue)).toEqual([true, false, false]);
  expect(moments.map(isDueAhead)).toEqual([false, false, true]);
});
