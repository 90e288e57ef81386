import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import type { Database } from '../../database/database';
import { hashToken } from '../../database/passwords';
import { markPaid } from '../../database/payments/invoices';
import type { Card, Invoice, Payment } from '../../database/payments/records';
import type { Mails } from '../mails';
import { providerToken } from './keys';
import { kindOfCard } from './testCards';

export const moneyText = ({ amount, currency }: { amount: number; currency: string }) =>
  `${(amount / 100).toFixed(2)} ${currency.toUpperCase()}`;

/** Every way in which a sent invoice changes its status. Of the tries to pay one, only the newest can succeed. */
export class Charges {
  private readonly outcomes = new EventEmitter();

  constructor(
    private readonly database: Database,
    private readonly mails: Mails,
  ) {}

  /** Gives the operation that ends the listening. */
  onOutcome(invoice: Invoice, listener: () => void): () => void {
    this.outcomes.once(invoice.id, listener);
    return () => this.outcomes.off(invoice.id, listener);
  }

  tellOutcome(invoice: Invoice): void {
    this.outcomes.emit(invoice.id);
  }

  begin(invoice: Invoice, { last4 }: Card): { payment: Payment; secret: string } {
    this.dropOpenTries(invoice);
    const id = providerToken('pi');
    const secret = providerToken(`${id}_secret`);
    const payment: Payment = {
      id,
      invoiceId: invoice.id,
      last4,
      secretHash: hashToken(secret),
      status: 'RequiresAction',
      failure: null,
    };
    this.database.records.payments.push(payment);
    invoice.status = 'Processing';
    if (kindOfCard(last4) === 'accepted') this.complete(payment, invoice);
    return { payment, secret };
  }

  answerBank(payment: Payment, invoice: Invoice, answer: 'approve' | 'fail' | 'cancel'): void {
    if (answer === 'cancel') {
      payment.status = 'Canceled';
      invoice.status = 'Waiting';
    } else if (answer === 'fail' || kindOfCard(payment.last4) === 'declined') {
      payment.status = 'RequiresPaymentMethod';
      payment.failure = answer === 'fail' ? 'payment_intent_authentication_failure' : 'card_declined';
      invoice.status = 'Failed';
    } else {
      payment.status = 'RequiresConfirmation';
      return;
    }
    this.tellOutcome(invoice);
  }

  complete(payment: Payment, invoice: Invoice): void {
    payment.status = 'Succeeded';
    markPaid(invoice, 'Stripe', new Date().toISOString());
    const text = `You have paid ${moneyText(invoice)} to ${invoice.trainer.name}.`;
    this.mails.send(invoice.rider.email, `Receipt for INVO${invoice.number}`, text);
    this.tellOutcome(invoice);
  }

  paidInCash(invoice: Invoice): void {
    this.dropOpenTries(invoice);
    markPaid(invoice, 'Cash', new Date().toISOString());
    this.tellOutcome(invoice);
  }

  /** Each of its lessons gets a draft again; products have no draft. */
  withdraw(invoice: Invoice): void {
    const { records } = this.database;
    this.dropOpenTries(invoice);
    const drafts = invoice.lessons.map(
      (line, index): Invoice => ({
        ...invoice,
        id: index === 0 ? invoice.id : randomUUID(),
        number: null,
        status: 'Draft',
        amount: line.amount,
        lessons: [line],
      }),
    );
    records.invoices = [...records.invoices.filter((other) => other !== invoice), ...drafts];
    invoice.status = 'Draft';
    this.tellOutcome(invoice);
  }

  private dropOpenTries(invoice: Invoice): void {
    for (const payment of this.database.records.payments) {
      const isOpen = payment.status === 'RequiresAction' || payment.status === 'RequiresConfirmation';
      if (payment.invoiceId === invoice.id && isOpen) payment.status = 'Canceled';
    }
  }
}
