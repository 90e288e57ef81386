import type { Booking } from '../bookings/records';
import type { Card, Invoice, PaymentAccount, Payout } from './records';

export function invoiceListEntry(invoice: Invoice, bookings: Booking[]) {
  const { id, status, paymentType, amount, currency, createdAt, dueDate, lessons, products } = invoice;
  const onlyLesson = lessons.length === 1 ? lessons[0] : undefined;
  return {
    id,
    paymentStatus: status,
    paymentType,
    amount,
    currency,
    date: createdAt,
    dueDate,
    riderName: invoice.rider.name,
    trainerName: invoice.trainer.name,
    productsCount: products.length,
    activitiesCount: lessons.length,
    activityType: onlyLesson?.type,
    activityStatus: onlyLesson && bookings.find((booking) => booking.id === onlyLesson.bookingId)?.status,
  };
}

export function paymentInvoice(invoice: Invoice) {
  const { id, status, amount, currency, number, createdAt, dueDate, transactionFee, lessons, products } = invoice;
  return {
    id,
    status,
    amount,
    currency,
    invoiceNumber: number ?? '',
    createdAt,
    dueDate,
    paymentDate: invoice.paymentDate ?? undefined,
    transactionFee,
    message: lessons.length === 1 ? lessons[0]?.message : undefined,
    activities: lessons.map(({ bookingId: _bookingId, ...line }) => line),
    products,
    trainer: invoice.trainer,
    rider: invoice.rider,
  };
}

export const paymentMethod = ({ id, isDefault, brand, expMonth, expYear, last4 }: Card, name: string) => ({
  id,
  isDefault,
  card: { brand, expMonth, expYear, last4 },
  billingDetails: { name },
});

const detailsDue = {
  individual: ['individual.verification.document', 'tos_acceptance.date'],
  company: ['company.tax_id', 'company.owners_provided', 'tos_acceptance.date'],
};

export const connectedAccount = ({ id, businessType, isVerified, bankAccounts }: PaymentAccount) => ({
  id,
  requirements: {
    currently_due: [
      ...(isVerified ? [] : detailsDue[businessType]),
      ...(bankAccounts.length > 0 ? [] : ['external_account']),
    ],
  },
  external_accounts: { data: bankAccounts },
});

export const payoutRecord = ({ id, status, amount, currency, arrivesAt, failureMessage }: Payout) => ({
  id,
  status,
  amount,
  currency,
  arrival_date: Math.floor(Date.parse(arrivesAt) / 1000),
  failure_message: failureMessage,
  dueDate: arrivesAt,
});
