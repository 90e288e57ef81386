import { randomUUID } from 'node:crypto';
import type { Booking } from '../bookings/records';
import type { Account } from '../people/records';
import type { Invoice, InvoiceParty, LessonLine, PaymentRecords, ProductLine } from './records';

const transactionFee = 0.025;
const firstNumber = 1001;

export const isUnpaid = ({ status }: Invoice) => status !== 'Done' && status !== 'Draft';

export const covers = (invoice: Invoice, bookingId: string) =>
  invoice.lessons.some((line) => line.bookingId === bookingId);

/** Half an öre rounds up, also where the bare product falls a hair short of it. */
export const costOf = (amount: number, count: number) => Math.round(Number((amount * count).toFixed(6)));

const totalOf = ({ lessons, products }: Pick<Invoice, 'lessons' | 'products'>) =>
  lessons.reduce((sum, { amount }) => sum + amount, 0) +
  products.reduce((sum, { amount, count }) => sum + costOf(amount, count), 0);

export const nextNumber = (invoices: Invoice[], trainerId: string) =>
  invoices.reduce(
    (next, invoice) => (invoice.trainerId === trainerId ? Math.max(next, (invoice.number ?? 0) + 1) : next),
    firstNumber,
  );

const partyOf = ({ name, address, zipCode, city, country, email, phone, trainer }: Account): InvoiceParty => ({
  name,
  organizationNumber: trainer.organizationNumber,
  companyName: trainer.companyName,
  address,
  zipCode,
  city,
  country: country ?? '',
  email,
  phone,
});

export const lessonLine = (
  { id, type, isGroupTraining, date, duration, location }: Booking,
  price: Pick<LessonLine, 'amount' | 'vat' | 'message'>,
): LessonLine => ({ bookingId: id, type, isGroupTraining, date, duration, location, ...price });

interface Writing {
  trainer: Account;
  rider: Account;
  currency: string;
  createdAt: string;
  dueDate: string;
  lessons?: LessonLine[];
  products?: ProductLine[];
}

export function newDraft({ trainer, rider, lessons = [], products = [], ...terms }: Writing): Invoice {
  return {
    ...terms,
    id: randomUUID(),
    number: null,
    trainerId: trainer.id,
    riderId: rider.id,
    trainer: partyOf(trainer),
    rider: partyOf(rider),
    status: 'Draft',
    paymentType: 'Unknown',
    amount: totalOf({ lessons, products }),
    transactionFee,
    paymentDate: null,
    lessons,
    products,
  };
}

/** The provider takes its fee from card payments alone. */
export function markPaid(invoice: Invoice, paymentType: 'Stripe' | 'Cash', paymentDate: string): void {
  Object.assign(invoice, { status: 'Done', paymentType, paymentDate });
  if (paymentType === 'Cash') invoice.transactionFee = 0;
}

export const paymentAccountOf = ({ paymentAccounts }: PaymentRecords, trainerId: string) =>
  paymentAccounts.find((account) => account.trainerId === trainerId);
