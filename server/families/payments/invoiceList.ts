/*
 * Lists the invoices of the signed-in account page by page, shows one of them and deletes a
 * trainer's drafts. The list is filtered first and then cut by pageAfter, which uses placeOf for
 * the position of an invoice.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { isUnpaid } from '../../database/payments/invoices';
import type { Invoice } from '../../database/payments/records';
import { invoiceListEntry, paymentInvoice } from '../../database/payments/views';
import { pageAfter } from '../../http/pageAfter';
import { refuse } from '../../http/refusal';
import { signedIn, signedInTrainer } from '../../http/request';
import type { Services } from '../../services';
import { byId, invoicesOf, ownInvoice } from './ownInvoices';

const pageSize = 20;

/**
 * The keys are also the values that the query accepts, through the enum in Search, so a new filter
 * needs just an entry here.
 */
const filters = {
  All: () => true,
  PaidAndNotPaid: ({ status }: Invoice) => status !== 'Draft',
  Paid: ({ status }: Invoice) => status === 'Done',
  NotPaid: isUnpaid,
  Draft: ({ status }: Invoice) => status === 'Draft',
};

const Search = Type.Object({
  filter: Type.Optional(Type.Unsafe<keyof typeof filters>({ type: 'string', enum: Object.keys(filters) })),
  sort: Type.Optional(Type.Union([Type.Literal('DateAsc'), Type.Literal('DateDesc')])),
  riderId: Type.Optional(Type.String()),
  ct: Type.Optional(Type.String()),
});

/**
 * The creation time leads, so places sort by date; the id tells apart invoices made at the same
 * moment.
 */
const placeOf = ({ createdAt, id }: Invoice) => `${createdAt}_${id}`;

export const invoiceList =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/PaymentInvoiceV2/list', { schema: { querystring: Search } }, async (request) => {
      const { filter = 'All', sort, riderId, ct } = request.query;
      const wanted = invoicesOf(database, signedIn(request)).filter(
        (invoice) => filters[filter](invoice) && (!riderId || invoice.riderId === riderId),
      );
      // Without a sort the list is not ascending.
      const isAscending = sort === 'DateAsc';
      // The token returned here comes back as ct to ask for the next page.
      const { page, continuationToken } = pageAfter(wanted, placeOf, { size: pageSize, token: ct, isAscending });
      return {
        invoices: page.map((invoice) => invoiceListEntry(invoice, database.records.bookings)),
        continuationToken,
      };
    });

    app.get('/PaymentInvoiceV2/:id', byId, async (request) => ({
      invoice: paymentInvoice(ownInvoice(database, signedIn(request), request.params.id)),
    }));

    app.delete('/PaymentInvoiceV2/:id', byId, async (request) => {
      const draft = ownInvoice(database, signedInTrainer(request), request.params.id);
      // An invoice that has left the draft state stays in the records.
      if (draft.status !== 'Draft') throw refuse(409, 'NOT_A_DRAFT');
      database.records.invoices = database.records.invoices.filter((invoice) => invoice !== draft);
      return {};
    });
  };
