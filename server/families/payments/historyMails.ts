/*
 * Mails a list of invoices or payouts from a period to the address in the request. The chosen
 * source is brought to a common shape with at and name, cut to the period, turned into lines of
 * text and sent. An empty period is refused before a mail goes out.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { localTimeOf } from '../../database/localTime';
import { moneyText } from '../../hosted/payment-provider/charges';
import { refuse } from '../../http/refusal';
import { momentIn, signedIn, signedInTrainer, timeZoneOf } from '../../http/request';
import type { Services } from '../../services';
import { invoicesOf } from './ownInvoices';

const HistoryRequest = Type.Object({
  email: Type.String({ pattern: '^[^@\\s]+@[^@\\s]+$' }),
  start: Type.Optional(Type.String()),
  end: Type.Optional(Type.String()),
  paymentHistoryType: Type.Union([Type.Literal(0), Type.Literal(1)]),
  exportSource: Type.Union([Type.Literal('invoices'), Type.Literal('payouts')]),
  specificUserId: Type.Optional(Type.Union([Type.String(), Type.Null()])),
});

/** The mail lists what the real one would attach as a PDF or a journal. */
export const historyMails =
  ({ database, mails }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.post('/PaymentHistory', { schema: { body: HistoryRequest } }, async (request) => {
      const { email, exportSource, paymentHistoryType, specificUserId } = request.body;
      // A selected period may lack either of its days.
      const start = momentIn(request.body.start || new Date(0).toISOString());
      // An empty text counts as missing too. Without an end the period runs until now, without a
      // start from 1970.
      const end = momentIn(request.body.end || new Date().toISOString());
      // Days follow the caller's time zone: 23:30 UTC is already the next day in Stockholm.
      const dayOf = (moment: string) => localTimeOf(moment, timeZoneOf(request)).day;

      // Both sources are functions so that just the chosen one runs; payouts asks for a signed-in
      // trainer, which an invoice request must not need.
      const invoices = () =>
        invoicesOf(database, signedIn(request))
          .filter(({ status, riderId }) => status !== 'Draft' && (!specificUserId || riderId === specificUserId))
          .map((invoice) => ({ ...invoice, at: invoice.createdAt, name: `INVO${invoice.number}` }));
      const payouts = () => {
        const { id } = signedInTrainer(request);
        return database.records.payouts
          .filter(({ trainerId }) => trainerId === id)
          .map((payout) => ({ ...payout, at: payout.arrivesAt, name: payout.id }));
      };

      // Both ends are included. Moments are compared as they stand, so momentIn must give the form
      // the records use. The lines sort as text, by day and then name, which puts INVO10 before
      // INVO9.
      const lines = (exportSource === 'invoices' ? invoices() : payouts())
        .filter(({ at }) => at >= start && at <= end)
        .map((item) => `${dayOf(item.at)} ${item.name} ${moneyText(item)} ${item.status}`)
        .sort();
      // The app knows the first code in this spelling.
      if (lines.length === 0)
        throw refuse(400, exportSource === 'invoices' ? 'NO_INOVICES_PERIOD' : 'NO_PAYOUTS_PERIOD');
      const form = paymentHistoryType === 0 ? 'PDF' : 'journal';
      mails.send(email, `Your ${exportSource} ${dayOf(start)} to ${dayOf(end)} (${form})`, lines.join('\n'));
      return {};
    });
  };
