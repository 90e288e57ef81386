/*
 * Lets a trainer see what can be invoiced, look up products sold before, and send an invoice.
 * Sending first checks everything and builds the invoice apart from the records; only then does it
 * take a number, replace the drafts, update the bookings and tell the rider. A refusal therefore
 * leaves the records unchanged, and new checks belong before that point.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { Booking } from '../../database/bookings/records';
import { activityRecord, invoiceOf } from '../../database/bookings/views';
import { addDays, localTimeOf, momentOf } from '../../database/localTime';
import { covers, lessonLine, markPaid, newDraft, nextNumber, paymentAccountOf } from '../../database/payments/invoices';
import { personIn } from '../../database/people/personIn';
import type { Account } from '../../database/people/records';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { signedInTrainer, timeZoneOf } from '../../http/request';
import type { Services } from '../../services';
import { tellRider } from './invoiceNotices';
import { InvoiceRequest, productLine } from './invoiceRequest';
import { ownInvoice } from './ownInvoices';

const mostProducts = 20;

const Source = Type.Object({ activityId: Type.Optional(Type.String()), invoiceId: Type.Optional(Type.String()) });
const OfRider = Type.Object({ riderId: Type.String() });
const ProductSearch = Type.Object({ trainerId: Type.String(), text: Type.String() });

const contactOf = ({ id, name, phone, email }: Account) => ({ id, name, phone, email });

/** What a trainer's invoice starts from, and its sending. */
export const writingInvoices =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;

    // Gives undefined for a lesson without a draft, which callers use both as a test and as a
    // value.
    const draftFor = ({ id }: Booking) =>
      database.records.invoices.find((invoice) => invoice.status === 'Draft' && covers(invoice, id));

    // Another trainer's booking and a missing id end in the same 404 as an unknown one.
    const ownBooking = (trainer: Account, id: string | undefined) => {
      const booking = database.records.bookings.find((one) => one.id === id && one.trainerId === trainer.id);
      if (!booking) throw refuse(404, 'ACTIVITY_NOT_FOUND');
      return booking;
    };

    /** What was declined or cancelled is offered only when it has a draft. */
    const toInvoice = (trainer: Account, rider: Account) =>
      database.records.bookings
        .filter(({ trainerId, riderId }) => trainerId === trainer.id && riderId === rider.id)
        .filter((booking) => !invoiceOf(database, booking))
        .filter((booking) => ['accepted', 'finished'].includes(booking.status) || draftFor(booking))
        .sort((one, other) => one.date.localeCompare(other.date));

    /** What the request says of each lesson, with its booking. Refuses a lesson that can't be on this invoice. */
    const trainingsOf = (body: Static<typeof InvoiceRequest>, trainer: Account, rider: Account) =>
      ('trainings' in body ? body.trainings : []).map((training, index, all) => {
        const booking = ownBooking(trainer, training.activityId);
        // The lesson must be this rider's, be of the type that the request claims, and have been
        // answered: a pending one can't be invoiced.
        if (booking.riderId !== rider.id || booking.type !== training.activityType || booking.status === 'pending')
          throw refuse(400, 'ACTIVITY_CANNOT_BE_INVOICED');
        // True from the second mention on. For the same lesson twice, the entry at index 1 finds
        // its first match at 0, and 0 is less than 1.
        const isRepeated = all.findIndex(({ activityId }) => activityId === booking.id) < index;
        // The records don't know the new invoice yet, so a repeat within one request has to be
        // caught apart from a lesson that was invoiced earlier.
        if (isRepeated || invoiceOf(database, booking)) throw refuse(409, 'ACTIVITY_ALREADY_HAS_INVOICE');
        return { ...training, booking };
      });

    app.get('/PaymentInvoiceV2/individual', { schema: { querystring: Source } }, async (request) => {
      const trainer = signedInTrainer(request);
      const { activityId, invoiceId } = request.query;
      // The invoice wins when both ids are given. One that holds only products has no lesson, so
      // the search goes on without an id and ends in 404.
      const id = invoiceId ? ownInvoice(database, trainer, invoiceId).lessons[0]?.bookingId : activityId;
      const booking = ownBooking(trainer, id);
      const rider = personIn(database, 'Rider', booking.riderId);
      return {
        activity: activityRecord(database, booking, readerOf(request)),
        rider: contactOf(rider),
        isCollectiveInvoicePossible: toInvoice(trainer, rider).some((other) => other !== booking),
      };
    });

    app.get('/PaymentInvoiceV2/collective/:riderId', { schema: { params: OfRider } }, async (request) => {
      const trainer = signedInTrainer(request);
      const rider = personIn(database, 'Rider', request.params.riderId);
      const reader = readerOf(request);
      const activities = toInvoice(trainer, rider).map((booking) => activityRecord(database, booking, reader));
      return { activities, rider: contactOf(rider) };
    });

    app.get('/product/product-search/:trainerId/:text', { schema: { params: ProductSearch } }, async (request) => {
      const { id } = signedInTrainer(request);
      if (request.params.trainerId !== id) throw refuse(403, 'NOT_YOUR_PRODUCTS');
      // The text is compared in lower case and without outer spaces; if nothing remains, the
      // answer is empty instead of the whole list.
      const wanted = request.params.text.trim().toLowerCase();
      const sold = database.records.invoices.flatMap(({ trainerId, products }) => (trainerId === id ? products : []));
      // One entry for each name, whatever its capitals. A later product replaces an earlier one
      // under the same key, so the price offered is that of the last invoice in the records.
      const latest = new Map(sold.map((product) => [product.productName.toLowerCase(), product]));
      return [...latest]
        .filter(([name]) => wanted !== '' && name.includes(wanted))
        .slice(0, mostProducts)
        .map(([, { productName, amount, vat }]) => ({ productName, amount, vat }));
    });

    app.post('/PaymentInvoiceV2', { schema: { body: InvoiceRequest } }, async (request) => {
      const { body } = request;
      const { records } = database;
      const trainer = signedInTrainer(request);
      const rider = personIn(database, 'Rider', body.riderId);

      const account = paymentAccountOf(records, trainer.id);
      // An invoice that asks for no payment needs no account, so both checks apply only to
      // debitable ones.
      if (body.debitable && !account) throw refuse(400, 'STRIPE_ACCOUNT_NOT_EXISTS');
      if (body.debitable && !account?.isVerified) throw refuse(400, 'STRIPE_ACCOUNT_NOT_CONFIGURED');

      const trainings = trainingsOf(body, trainer, rider);
      const createdAt = new Date().toISOString();
      const timeZone = timeZoneOf(request);
      // The due date is counted in the trainer's local days and keeps the time of day, so a change
      // of the clocks doesn't move it by an hour.
      const now = localTimeOf(createdAt, timeZone);
      const invoice = newDraft({
        trainer,
        rider,
        currency: body.currency,
        createdAt,
        dueDate: momentOf({ ...now, day: addDays(now.day, body.dueIn) }, timeZone),
        lessons: trainings.map(({ booking, amount, vat, message }) =>
          lessonLine(booking, { amount, vat, message: message ?? '' }),
        ),
        products: 'products' in body ? body.products.map(productLine) : [],
      });
      // The total may come as text, so 5997 and "5997" are equal here. Text that is no number
      // becomes NaN, which equals nothing and is refused as well.
      if (invoice.amount !== Number(body.amount)) throw refuse(400, 'AMOUNT_DIFFERS_FROM_LINES');

      // Taken after the last check, so a refused request uses up no number, and before the invoice
      // joins the records that the number is counted from.
      invoice.number = nextNumber(records.invoices, trainer.id);
      invoice.status = 'Waiting';
      // The drafts are looked up while they are still in the records. A lesson without one adds
      // undefined, which removes nothing.
      const replacedDrafts = trainings.map(({ booking }) => draftFor(booking));
      records.invoices = [...records.invoices.filter((other) => !replacedDrafts.includes(other)), invoice];
      for (const { booking, feedback } of trainings) {
        // Empty feedback leaves what the booking already has.
        if (feedback) booking.feedback = feedback;
        if (booking.type === 'feedback' && booking.status === 'accepted') booking.status = 'finished';
      }
      // By now the invoice is in the records and its lessons are up to date, so the message
      // describes the final state. Without a payment to ask for, the invoice counts as paid in
      // cash at the moment it was created.
      if (body.debitable) tellRider(services, invoice, 'invoice');
      else markPaid(invoice, 'Cash', createdAt);
      return { id: invoice.id };
    });
  };
