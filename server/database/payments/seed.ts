import type { Booking } from '../bookings/records';
import type { Account } from '../people/records';
import { cardIds, riderId, trainerId } from '../seedIds';
import { day } from '../time';
import type { Card, Invoice, PaymentAccount, PaymentRecords, Payout } from './records';
import { seedInvoices } from './seedInvoices';

const payoutPeriod = 14 * day;

export function seedPayments(accounts: Account[], bookings: Booking[], now: number): PaymentRecords {
  const invoices = seedInvoices(accounts, bookings, now);
  return {
    invoices,
    cards: seedCards(invoices, now),
    cardSetups: [],
    payments: [],
    paymentAccounts: [seedPaymentAccount(now)],
    payouts: seedPayouts(invoices, now),
  };
}

/** Anna has one test card of each kind; of the others, those have one who have paid by card. */
function seedCards(invoices: Invoice[], now: number): Card[] {
  const year = new Date(now).getUTCFullYear();
  const visa = { riderId, brand: 'visa', last4: '4242', expMonth: 8, expYear: year + 3, isDefault: true };
  const payers = new Set(invoices.filter(({ paymentType }) => paymentType === 'Stripe').map((paid) => paid.riderId));
  payers.delete(riderId);
  return [
    { ...visa, id: cardIds.accepted },
    { ...visa, id: cardIds.secure, last4: '3220', expMonth: 3, expYear: year + 2, isDefault: false },
    { ...visa, id: cardIds.declined, last4: '0002', expMonth: 11, expYear: year + 1, isDefault: false },
    ...[...payers].map((payer) => ({ ...visa, id: `pm_of_${payer}`, riderId: payer })),
  ];
}

const seedPaymentAccount = (now: number): PaymentAccount => ({
  id: 'acct_erik',
  trainerId,
  businessType: 'company',
  createdAt: new Date(now - 500 * day).toISOString(),
  isVerified: true,
  bankAccounts: [
    { id: 'ba_erik_savings', country: 'SE', currency: 'sek', last4: '1180', default_for_currency: false },
    { id: 'ba_erik_business', country: 'SE', currency: 'sek', last4: '3003', default_for_currency: true },
  ],
});

/** Every second week what was paid by card, less the fee and its VAT. The newest is under way, the third failed. */
function seedPayouts(invoices: Invoice[], now: number): Payout[] {
  const amounts = new Map<number, number>();
  for (const { paymentType, paymentDate, amount, transactionFee } of invoices.toReversed()) {
    if (paymentType !== 'Stripe' || !paymentDate) continue;
    const period = Math.floor((now - Date.parse(paymentDate)) / payoutPeriod);
    amounts.set(period, (amounts.get(period) ?? 0) + amount - Math.round(amount * transactionFee * 1.25));
  }
  return [...amounts]
    .sort(([one], [other]) => one - other)
    .map(([period, amount], index) => ({
      id: `po_1Tvk${String(4820 - period * 37).padStart(6, '0')}`,
      trainerId,
      status: period === 0 ? 'in_transit' : index === 2 ? 'failed' : 'paid',
      amount,
      currency: 'sek',
      arrivesAt: new Date(now - period * payoutPeriod + 2 * day).toISOString(),
      failureMessage: period > 0 && index === 2 ? 'The bank could not process this payout.' : null,
    }));
}
