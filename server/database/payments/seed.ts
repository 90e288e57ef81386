import type { PaymentRecords } from './records';

export const seedPayments = (): PaymentRecords => ({
  invoices: [],
  cards: [],
  cardSetups: [],
  payments: [],
  paymentAccounts: [],
  payouts: [],
});
