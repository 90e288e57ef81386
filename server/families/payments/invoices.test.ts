/*
 * Tests the invoice routes over HTTP: listing and paging, who may see or change what, sending
 * lessons and products, resetting, and the mailed history. The requests go through callers signed
 * in as a trainer or a rider, and the results are read back through the same routes, so stored
 * records are never touched directly. Small builders make request bodies whose totals add up, and
 * a test overrides one field to provoke a refusal. The tests change invoices and bookings freely
 * because the server is started anew before each of them.
 */
import { friendSignIn, newTrainerSignIn } from '../../database/accounts';
import { friendId, invoiceIds, riderId, trainerId } from '../../database/seedIds';
import { day } from '../../database/time';
import { type Caller, paymentServer, refusalOf } from './payments.testing';

type Row = { id: string; date: string; paymentStatus: string; riderName: string };
type Activity = { id: string; type: string; status: string };

/**
 * Its callers exist only once a test has begun, so they are read from world at the moment of use
 * and not unpacked here.
 */
const world = paymentServer();

/**
 * Follows continuationToken from page to page and joins the rows in the order served. The first
 * call sends no ct, and a page without a token ends the recursion.
 */
async function allRows(caller: Caller, query: string, ct = ''): Promise<Row[]> {
  const page = (await caller('GET', `/PaymentInvoiceV2/list?${query}${ct && `&ct=${ct}`}`)).json();
  return [...page.invoices, ...(page.continuationToken ? await allRows(caller, query, page.continuationToken) : [])];
}

/**
 * Duplicates go and the rest is sorted, so the expected lists in the tests must be in alphabetical
 * order.
 */
const statusesOf = (rows: Row[]) => [...new Set(rows.map(({ paymentStatus }) => paymentStatus))].sort();
const toInvoice = async (): Promise<Activity[]> =>
  (await world.erik('GET', `/PaymentInvoiceV2/collective/${riderId}`)).json().activities;
const sourceOf = async (query: string) => (await world.erik('GET', `/PaymentInvoiceV2/individual?${query}`)).json();

const terms = { currency: 'SEK', dueIn: 7, riderId, debitable: true };
/**
 * The total follows the number of lessons, so two lessons give 100,000, which is 1000.00 SEK. The
 * changes are spread last and can therefore replace the total or the rider without touching the
 * lines.
 */
const forLessons = (activities: Activity[], changes: object = {}) => ({
  ...terms,
  amount: 50_000 * activities.length,
  trainings: activities.map(({ id, type }) => ({
    activityId: id,
    activityType: type,
    amount: 50_000,
    vat: 25,
    feedback: 'Well done',
    message: null,
  })),
  ...changes,
});
/**
 * Count, VAT and total travel as text here. Three pads at 1999 make 5997, so the caller must pass
 * a total that fits the count, unless it wants a refusal.
 */
const pads = (count: string, amount: string) => ({
  ...terms,
  amount,
  products: [{ id: 0, productName: 'Saddle pad', vat: '25', amount: 1999, count, productType: 'product' }],
});
const send = (request: object, caller = world.erik) => caller('POST', '/PaymentInvoiceV2', request);

describe('the list', () => {
  it.each([
    ['All', ['Done', 'Draft', 'Waiting']],
    ['PaidAndNotPaid', ['Done', 'Waiting']],
    ['Paid', ['Done']],
    ['NotPaid', ['Waiting']],
    ['Draft', ['Draft']],
  ])('%s holds %j, and never a draft for the rider', async (filter, statuses) => {
    expect(statusesOf(await allRows(world.erik, `filter=${filter}`))).toEqual(statuses);
    // The rider gets the same list less the drafts, so the filter Draft must give an empty one.
    const sent = statuses.filter((status) => status !== 'Draft');
    expect(statusesOf(await allRows(world.anna, `filter=${filter}`))).toEqual(sent);
  });

  it('pages through every invoice once in both orders, also when a draft goes between two pages', async () => {
    const newest = await allRows(world.erik, 'sort=DateDesc');
    const dates = newest.map(({ date }) => date);
    expect(dates).toEqual(dates.toSorted().reverse());
    expect(new Set(newest.map(({ id }) => id)).size).toBe(newest.length);
    // Comparing whole rows also pins the order of invoices that share a date: one order has to be
    // the exact reverse of the other.
    expect(await allRows(world.erik, 'sort=DateAsc')).toEqual(newest.toReversed());

    // No sort is given here, yet the rows are compared with the DateDesc list below, so newest
    // first must be the default.
    const first = (await world.erik('GET', '/PaymentInvoiceV2/list')).json();
    expect(first.invoices).toContainEqual(
      expect.objectContaining({ id: invoiceIds.cancelledDraft, activityStatus: 'cancelled' }),
    );
    // The deleted draft was on the page already read. A token that merely counted rows would now
    // skip one, since the rest have moved up; the token has to mark a place in the order instead.
    await world.erik('DELETE', `/PaymentInvoiceV2/${invoiceIds.cancelledDraft}`);
    expect([...first.invoices, ...(await allRows(world.erik, '', first.continuationToken))]).toEqual(newest);
  });

  it("shows nobody another's invoice, and deletes only drafts", async () => {
    const [lisa, johan] = [await world.server.as(friendSignIn), await world.server.as(newTrainerSignIn)];
    const names = (await allRows(world.erik, `riderId=${friendId}`)).map(({ riderName }) => riderName);
    expect(new Set(names)).toEqual(new Set(['Lisa Holm']));
    expect(await allRows(lisa, `riderId=${riderId}`)).toEqual([]);
    expect(await allRows(johan, '')).toEqual([]);

    const open = `/PaymentInvoiceV2/${invoiceIds.open}`;
    const answers = await Promise.all([
      lisa('GET', open),
      lisa('POST', `/PaymentInvoice/${invoiceIds.open}/create_intent`),
      johan('POST', `${open}/mark_as_paid`),
      johan('GET', `/PaymentInvoiceV2/individual?invoiceId=${invoiceIds.draft}`),
      world.anna('GET', `/PaymentInvoiceV2/${invoiceIds.draft}`),
      world.anna('POST', `${open}/mark_as_paid`),
      johan('GET', `/product/product-search/${trainerId}/pad`),
      world.erik('DELETE', open),
    ]);
    // The codes stand in the order of the calls. An invoice that the caller may not see is a 404,
    // as if it did not exist; the wrong role or another trainer's products give 403; deleting an
    // invoice that has been sent gives 409.
    expect(answers.map(({ statusCode }) => statusCode)).toEqual([404, 404, 404, 404, 404, 403, 403, 409]);
  });
});

describe('writing one', () => {
  it('replaces the draft, flags the lesson, keeps the feedback, tells the rider, and refuses a second', async () => {
    const { activity, rider, isCollectiveInvoicePossible } = await sourceOf(`invoiceId=${invoiceIds.draft}`);
    expect([activity.hasInvoice, rider.name, isCollectiveInvoicePossible]).toEqual([false, 'Anna Svensson', true]);

    const invoice = await world.invoice((await send(forLessons([activity]))).json().id);
    expect(invoice).toMatchObject({ status: 'Waiting', amount: 50_000, activities: [{ amount: 50_000, vat: 25 }] });
    // Rounding absorbs the moments since the request, and the hour by which seven local days can
    // differ from 168 hours when the clocks change.
    expect(Math.round((Date.parse(invoice.dueDate) - Date.now()) / day)).toBe(7);
    // The sent invoice has an id of its own, so the draft's id must now lead nowhere.
    expect(await world.invoice(invoiceIds.draft)).toBeUndefined();
    expect((await sourceOf(`activityId=${activity.id}`)).activity).toMatchObject({
      hasInvoice: true,
      invoiceStatus: 'Waiting',
      feedback: 'Well done',
    });
    expect((await toInvoice()).map(({ id }) => id)).not.toContain(activity.id);
    expect(await world.mails()).toMatchObject([
      { to: 'anna@example.com', text: expect.stringContaining('500.00 SEK') },
    ]);
    expect(refusalOf(await send(forLessons([activity])))).toEqual([409, 'ACTIVITY_ALREADY_HAS_INVOICE']);
  });

  it('counts one that asks for no payment as paid, and finishes a video feedback', async () => {
    const feedback = (await toInvoice()).filter(({ type, status }) => type === 'feedback' && status === 'accepted');
    // With debitable false nothing is left to collect, so the invoice goes straight to Done, and
    // sending it also closes the accepted feedback.
    await send(forLessons(feedback, { debitable: false }));
    const { activity } = await sourceOf(`activityId=${feedback[0]?.id}`);
    expect(activity).toMatchObject({ status: 'finished', invoiceStatus: 'Done' });
  });

  it('changes nothing when a request is refused', async () => {
    const before = await toInvoice();
    const [one, two] = [before.slice(0, 1), before.slice(0, 2)];
    // Each request breaks one rule. Two lessons make 100,000 and not 99,999, the repeated lesson
    // has a correct total but is still refused, and three pads make 5997 and not 5994.
    const answers = await Promise.all([
      send(forLessons(two, { amount: 99_999 })),
      send(forLessons([...one, ...one])),
      send(forLessons(one, { riderId: friendId })),
      send(pads('3', '5994')),
      send(pads('many', '5997')),
      send(pads('3', '5997'), await world.server.as(newTrainerSignIn)),
    ]);
    expect(answers.map((answer) => answer.json().error)).toEqual([
      'AMOUNT_DIFFERS_FROM_LINES',
      'ACTIVITY_ALREADY_HAS_INVOICE',
      'ACTIVITY_CANNOT_BE_INVOICED',
      'AMOUNT_DIFFERS_FROM_LINES',
      'INVALID_PRODUCT',
      'STRIPE_ACCOUNT_NOT_EXISTS',
    ]);
    // The first three requests name lessons that could be invoiced, so a refusal that came after a
    // partial write would show up here.
    expect(await toInvoice()).toEqual(before);
  });

  it('totals products to the öre, and finds each once afterwards', async () => {
    expect(await world.invoice((await send(pads('3', '5997'))).json().id)).toMatchObject({ amount: 5997 });
    // 2.5 times 1999 is 4997.5, which must round up to 4998.
    expect(await world.invoice((await send(pads('2.5', '4998'))).json().id)).toMatchObject({ amount: 4998 });
    const search = async (text: string) =>
      (await world.erik('GET', `/product/product-search/${trainerId}/${text}`)).json();
    // Two invoices now hold the pad, but the search gives it once, with the VAT as a number
    // although it was sent as text.
    expect(await search('Sad')).toEqual([{ productName: 'Saddle pad', amount: 1999, vat: 25 }]);
    expect(await search('')).toEqual([]);
  });

  it('gives each lesson of a reset invoice a draft again', async () => {
    const before = await toInvoice();
    const { id } = (await send(forLessons(before.slice(0, 3)))).json();
    await world.erik('POST', `/PaymentInvoiceV2/${id}/reset`);
    // Comparing ids only is deliberate, as the drafts are new while the lessons and their order
    // must be the same.
    expect((await toInvoice()).map((one) => one.id)).toEqual(before.map((one) => one.id));
    // The invoice of 150,000 keeps its id but shrinks to a draft for one lesson; the other two
    // lessons get drafts of their own.
    expect(await world.invoice(id)).toMatchObject({ status: 'Draft', amount: 50_000 });
    expect((await world.anna('GET', `/PaymentInvoiceV2/${id}`)).statusCode).toBe(404);
  });
});

it('mails the history of a period, or says that it is empty', async () => {
  const ask = (daysAgo: number, exportSource: string, more: object = {}) => {
    // The period is 60 days long and ends daysAgo days back, so 900 asks for the days from 960 to
    // 900 ago.
    const [start, end] = [daysAgo + 60, daysAgo].map((days) => new Date(Date.now() - days * day).toISOString());
    const request = { email: 'books@example.com', start, end, paymentHistoryType: 0, exportSource, ...more };
    return world.erik('POST', '/PaymentHistory', request);
  };
  expect(refusalOf(await ask(900, 'invoices'))).toEqual([400, 'NO_INOVICES_PERIOD']);
  expect(refusalOf(await ask(900, 'payouts'))).toEqual([400, 'NO_PAYOUTS_PERIOD']);
  await ask(0, 'invoices', { specificUserId: friendId });
  await ask(0, 'payouts');
  const [invoices, payouts] = await world.mails();
  expect(invoices).toMatchObject({ to: 'books@example.com', text: expect.stringContaining('1800.00 SEK Waiting') });
  expect(invoices?.text).not.toContain('847.00');
  expect(payouts?.text).toContain('po_');
  // The same call with its dates was refused with 400 above. JSON drops the undefined start and
  // the end is empty, and both must be accepted as no date given.
  expect((await ask(900, 'invoices', { start: undefined, end: '' })).statusCode).toBe(200);
});
