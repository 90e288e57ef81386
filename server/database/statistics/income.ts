import type { BookingType } from '../bookings/records';
import type { Database } from '../database';
import { costOf, isUnpaid } from '../payments/invoices';
import type { Invoice } from '../payments/records';
import type { Account } from '../people/records';
import { type Days, spanIn, startingIn, sum } from './periods';

export const incomeKinds = ['traditionalTraining', 'training', 'product', 'feedback', 'unpaid'] as const;
type Kind = (typeof incomeKinds)[number];

/** One line of an invoice, at the moment when that was written. */
interface Earning {
  from: number;
  riderId: string;
  kind: Kind;
  currency: string;
  amount: number;
}

const kindOf: Record<BookingType, Kind> = {
  traditional_training: 'traditionalTraining',
  training: 'training',
  feedback: 'feedback',
};

function earningsOf(invoice: Invoice): Earning[] {
  const line = (kind: Kind, amount: number): Earning => ({
    from: Date.parse(invoice.createdAt),
    riderId: invoice.riderId,
    kind: isUnpaid(invoice) ? 'unpaid' : kind,
    currency: invoice.currency.toUpperCase(),
    amount,
  });
  return [
    ...invoice.lessons.map(({ type, amount }) => line(kindOf[type], amount)),
    ...invoice.products.map(({ amount, count }) => line('product', costOf(amount, count))),
  ];
}

/** What a trainer has invoiced during some days. */
export function incomeOf(database: Database, trainer: Account, timeZone: string, riderId?: string) {
  const earnings = database.records.invoices
    .filter((invoice) => invoice.trainerId === trainer.id && invoice.status !== 'Draft')
    .filter((invoice) => !riderId || invoice.riderId === riderId)
    .flatMap(earningsOf);
  return (days: Days) => startingIn(earnings, spanIn(days, timeZone));
}

export const ownCurrency = ({ trainer }: Account) => trainer.currency.toUpperCase();

/** The trainer's own comes first. */
export const currenciesIn = (earnings: Pick<Earning, 'currency'>[], trainer: Account) =>
  [...new Set(earnings.map(({ currency }) => currency))].sort(
    (one, other) => Number(other === ownCurrency(trainer)) - Number(one === ownCurrency(trainer)),
  );

/** Minor units for each of the currencies, also those without an earning. */
export const amountsOf = (earnings: Earning[], currencies: string[], sharedBy = 1) =>
  Object.fromEntries(
    currencies.map((code) => {
      const total = sum(earnings.filter(({ currency }) => currency === code).map(({ amount }) => amount));
      return [code, Math.round(total / sharedBy)];
    }),
  );
