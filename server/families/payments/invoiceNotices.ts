/*
 * Tells a rider about a new invoice or a reminder, with the same title and body in both channels.
 */
import type { Invoice } from '../../database/payments/records';
import { moneyText } from '../../hosted/payment-provider/charges';
import type { Services } from '../../services';

const titles = {
  invoice: { en: 'New invoice', sv: 'Ny faktura' },
  reminder: { en: 'Payment reminder', sv: 'Betalningspåminnelse' },
};

/** By mail and by push. */
export function tellRider({ database, mails, push }: Services, invoice: Invoice, about: keyof typeof titles): void {
  const rider = database.account(invoice.riderId);
  // Without an account for the rider, nothing is sent.
  if (!rider) return;
  // The rider's language counts, not that of whoever caused the notice.
  const title = titles[about][rider.language];
  const body = `${invoice.trainer.name}: INVO${invoice.number}, ${moneyText(invoice)}`;
  mails.send(rider.email, title, body);
  push.sendToUser(rider, { title, body, launchURL: 'tovanik://mypayments' });
}
