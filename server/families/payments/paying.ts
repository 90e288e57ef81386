/*
 * Serves the steps between a sent invoice and a paid one: charging the default card, confirming
 * after the bank's approval, marking as paid in cash, resetting and reminding. Each route first
 * finds the invoice among the caller's own and then checks its status, so a stranger gets 404
 * before learning whether it is paid. The payments themselves are carried out by the shared
 * charges service, which also wakes the long poll that waits for an outcome.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import type { FastifyRequest } from 'fastify';
import { isUnpaid, paymentAccountOf } from '../../database/payments/invoices';
import type { Invoice } from '../../database/payments/records';
import { invoiceListEntry } from '../../database/payments/views';
import { minute } from '../../database/time';
import { refuse } from '../../http/refusal';
import { languageOf, signedIn, signedInRider, signedInTrainer } from '../../http/request';
import type { Services } from '../../services';
import { tellRider } from './invoiceNotices';
import { byId, ownInvoice } from './ownInvoices';

const longestPollMs = 4 * minute;

/** The app shows these as they come. */
const notOpen = {
  Done: { en: 'This invoice is already paid.', sv: 'Fakturan är redan betald.' },
  Draft: { en: 'This invoice has not been sent.', sv: 'Fakturan har inte skickats.' },
};

/**
 * Any other status passes, also one left by a failed or unfinished try, so the rider can try
 * again. The Draft text is for the trainer, as a rider's lookup has already ended in 404.
 */
function checkUnpaid({ status }: Invoice, request: FastifyRequest): void {
  if (status === 'Done' || status === 'Draft') throw refuse(409, notOpen[status][languageOf(request)]);
}

/** What rider and trainer do with an invoice that is not paid yet. */
export const paying =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database, charges } = services;

    const cardToCharge = (invoice: Invoice) => {
      const { records } = database;
      const ofRider = ({ riderId }: { riderId: string }) => riderId === invoice.riderId;
      const cards = records.cards.filter(ofRider);
      const isCustomer = records.cardSetups.some(ofRider);
      // A rider who began a card setup but saved no card counts as a customer, and so gets the
      // code that asks for a card.
      if (cards.length === 0) throw refuse(400, isCustomer ? 'NO_PAYMENT_METHODS' : 'RIDER_NO_STRIPE_ACCOUNT');
      const card = cards.find(({ isDefault }) => isDefault);
      if (!card) throw refuse(400, 'NO_DEFAULT_PAYMENT_METHOD');
      if (!paymentAccountOf(records, invoice.trainerId)) throw refuse(400, 'TRAINER_NO_STRIPE_ACCOUNT');
      return card;
    };

    // It comes before the payment that it waits for, so an unpaid invoice's present status is no outcome.
    app.get('/PaymentInvoiceV2/list/:id/longPollPayment', byId, async (request, reply) => {
      const invoice = ownInvoice(database, signedIn(request), request.params.id);
      if (isUnpaid(invoice)) {
        await new Promise<void>((resolve) => {
          // Runs on an outcome, on the timeout or when the connection closes. It uses timer and
          // stopListening, which are assigned below, so nothing may call it before both are set.
          const end = () => {
            clearTimeout(timer);
            stopListening();
            resolve();
          };
          // After four minutes the poll answers with the status as it is then. The timer is
          // unreferenced so that it doesn't keep the process alive.
          const timer = setTimeout(end, longestPollMs).unref();
          const stopListening = charges.onOutcome(invoice, end);
          // Without this, a client that leaves would keep its listener and timer until the time is
          // up.
          reply.raw.once('close', end);
        });
      }
      // Built after the wait, so that it shows the outcome and not the status found at the start.
      return invoiceListEntry(invoice, database.records.bookings);
    });

    app.post('/PaymentInvoice/:id/create_intent', byId, async (request) => {
      const invoice = ownInvoice(database, signedInRider(request), request.params.id);
      checkUnpaid(invoice, request);
      try {
        // The card is chosen before begin is called, so a refusal over cards or the trainer's
        // account starts no payment.
        const { payment, secret } = charges.begin(invoice, cardToCharge(invoice));
        return { client_secret: secret, status: payment.status === 'Succeeded' ? 'succeeded' : 'requires_action' };
      } catch (refusal) {
        // A browser has few connections, and each held poll takes one.
        charges.tellOutcome(invoice);
        throw refusal;
      }
    });

    app.post('/PaymentIntent/:id/confirm', byId, async (request) => {
      // The payment is open to whoever knows its id; ownership is tested on its invoice two lines
      // below, with the same 404 for both misses.
      const payment = database.records.payments.find(({ id }) => id === request.params.id);
      if (!payment) throw refuse(404, 'INVOICE_NOT_FOUND');
      const invoice = ownInvoice(database, signedInRider(request), payment.invoiceId);
      checkUnpaid(invoice, request);
      // Only a payment that the bank has approved and that nothing has replaced or ended may be
      // completed. A second confirm finds another status and charges nothing.
      if (payment.status !== 'RequiresConfirmation') throw refuse(409, 'PAYMENT_NOT_AUTHENTICATED');
      charges.complete(payment, invoice);
      return {};
    });

    app.post('/PaymentInvoiceV2/:id/mark_as_paid', byId, async (request) => {
      const invoice = ownInvoice(database, signedInTrainer(request), request.params.id);
      checkUnpaid(invoice, request);
      charges.paidInCash(invoice);
      return {};
    });

    app.post('/PaymentInvoiceV2/:id/reset', byId, async (request) => {
      const invoice = ownInvoice(database, signedInTrainer(request), request.params.id);
      checkUnpaid(invoice, request);
      charges.withdraw(invoice);
      return {};
    });

    app.post('/PaymentInvoice/notifications/sendReminder/:id', byId, async (request) => {
      const invoice = ownInvoice(database, signedInTrainer(request), request.params.id);
      checkUnpaid(invoice, request);
      tellRider(services, invoice, 'reminder');
      return {};
    });
  };
