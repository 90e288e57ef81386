/*
 * Decides which invoices an account may see, and finds one by id among just those. An invoice
 * outside that set gives the same 404 as an unknown id, so the answer doesn't reveal that it
 * exists.
 */
import { Type } from '@sinclair/typebox';
import type { Database } from '../../database/database';
import type { Invoice } from '../../database/payments/records';
import type { Account } from '../../database/people/records';
import { refuse } from '../../http/refusal';

export const byId = { schema: { params: Type.Object({ id: Type.String() }) } };

/** A rider never sees a draft, and a draft goes with its booking. */
export function invoicesOf({ records }: Database, account: Account): Invoice[] {
  // Only the first lesson is looked up. A draft without lessons matches no booking and stays
  // hidden.
  const hasBooking = ({ lessons }: Invoice) => records.bookings.some(({ id }) => id === lessons[0]?.bookingId);
  return records.invoices.filter((invoice) =>
    invoice.status === 'Draft'
      ? invoice.trainerId === account.id && hasBooking(invoice)
      : invoice.trainerId === account.id || invoice.riderId === account.id,
  );
}

export function ownInvoice(database: Database, account: Account, id: string): Invoice {
  const invoice = invoicesOf(database, account).find((one) => one.id === id);
  if (!invoice) throw refuse(404, 'INVOICE_NOT_FOUND');
  return invoice;
}
