/*
 * Checks that a write repeated with its idempotency key gets the first answer, and is carried out
 * anew once it has failed or its result was undone. The first tests put the hooks on a bare app
 * whose one route counts its runs, so an equal number means a remembered answer. The others use a
 * whole server, where the id of the record tells a repeat from a new write.
 */
import Fastify from 'fastify';
import { Database } from '../database/database';
import type { Account } from '../database/people/records';
import { friendId, horseIds, riderId, trainerId } from '../database/seedIds';
import {
  type Caller,
  monday,
  type Stable,
  slotOn,
  startStable,
  stockholm,
} from '../families/bookings/bookings.testing';
import { answerRepeats } from './answerRepeats';

const start = (work: () => Promise<unknown> = async () => {}) => {
  const app = Fastify();
  let made = 0;
  // The `from` header becomes the account id before the `preHandler` reads it; an empty one leaves
  // the account null.
  app.addHook('onRequest', async (request) => {
    request.account = request.headers.from ? ({ id: request.headers.from } as Account) : null;
  });
  answerRepeats(app, { database: new Database({ file: null, startFresh: true, report: () => {} }) });
  app.post('/:things', async () => {
    await work();
    // Counted after `work`, so a write that fails uses up no number.
    made += 1;
    return { made };
  });
  // Gives `undefined` for a failed write, whose error answer has no `made`.
  return async (key?: string, { from = 'anna', url = '/events' } = {}) =>
    (await app.inject({ method: 'POST', url, headers: { from, ...(key && { 'idempotency-key': key }) } })).json().made;
};

it('carries out a write once for its key, its sender and its address', async () => {
  const post = start();
  // Writes without a key are not remembered, hence 3 and 4.
  expect([await post('a'), await post('a'), await post('b'), await post(), await post()]).toEqual([1, 1, 2, 3, 4]);
  expect([await post('a', { from: 'lisa' }), await post('a', { url: '/horses' }), await post('a')]).toEqual([5, 6, 1]);
  // Without an account the key and address still tell writes apart, so the second gets the first's
  // 7.
  expect([await post('a', { from: '' }), await post('a', { from: '' })]).toEqual([7, 7]);
});

it('lets repeats wait for a write that still runs, and one of them try again when that fails', async () => {
  const work = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 10)));
  work.mockImplementationOnce(() => new Promise((_, reject) => setTimeout(reject, 10, new Error('Busy'))));
  const post = start(work);
  // The first call gets the error. Both waiting calls then wake: one drops the failed entry and
  // runs the write, the other finds that new entry and waits again, so both get 1.
  expect(await Promise.all([post('a'), post('a'), post('a')])).toEqual([undefined, 1, 1]);
});

describe('a repeat makes anew what was undone', () => {
  let stable: Stable;
  beforeEach(async () => {
    stable = await startStable();
  });
  afterEach(() => stable.server.app.close());

  type Call = [person: 'anna' | 'lisa' | 'erik', ...Parameters<Caller>];
  const call = async ([person, method, url, body, headers]: Call) => {
    const answer = await stable[person](method, url, body, headers);
    // The address is compared too, so that a failure shows which call it was.
    expect([url, answer.statusCode]).toEqual([url, 200]);
    return answer.json();
  };

  // One key does for all tests, since each starts its own server.
  const key = { 'idempotency-key': 'one' };
  const ride: Call = ['anna', 'POST', `/trainingDiary/event/planned/track?horseId=${horseIds.saga}`, {}, key];
  const lesson = { trainerId, type: 'traditional_training', date: `${monday}T09:00:00Z`, duration: 45 };
  const booking: Call = ['anna', 'POST', '/activities', lesson, key];
  // Takes the id last, as it is known only once the booking is made.
  const answered = (person: Call[0], operation: string) => (id: string) =>
    [person, 'POST', `/activities/bulk/${operation}`, { activitiesIds: [id] }] satisfies Call;
  const training = { activityId: 'seeded-soon', activityType: 'training', amount: 49500, vat: 25 };
  const terms = { currency: 'SEK', dueIn: 7, riderId, debitable: true };
  const invoice: Call = ['erik', 'POST', '/PaymentInvoiceV2', { ...terms, amount: 49500, trainings: [training] }, key];

  it.each<[string, Call, (id: string) => Call, boolean]>([
    ['an invoice after its reset', invoice, (id) => ['erik', 'POST', `/PaymentInvoiceV2/${id}/reset`], true],
    ['a booking after its cancellation', booking, answered('anna', 'cancel'), true],
    ["a booking after the trainer's refusal", booking, answered('erik', 'decline'), true],
    ['no booking that was accepted', booking, answered('erik', 'accept'), false],
    ['an event after its deletion', ride, (id) => ['anna', 'DELETE', `/trainingDiary/event/${id}`], true],
  ])('%s', async (_, write, change, isMadeAnew) => {
    const { id } = await call(write);
    expect((await call(write)).id).toBe(id);
    await call(change(id));
    // A new id means that the write ran again. An accepted booking still stands, so its repeat
    // keeps the old id.
    expect((await call(write)).id !== id).toBe(isMadeAnew);
  });

  it('a proposal only when nothing is left of it', async () => {
    await stable.addSlot(slotOn(monday, '09:00', '11:00'));
    const propose: Call = [
      'erik',
      'POST',
      `/activities/createReversed?${stockholm}`,
      {
        firstBooking: `${monday}T09:20:00Z`,
        type: 'traditional_training',
        ridersIds: [riderId, friendId],
        shouldResolveTimeSlotConflicts: true,
      },
      key,
    ];
    const declineAs = async (person: 'anna' | 'lisa') => {
      const proposals = await call([person, 'POST', '/activities/requests/reversed?count=500&skip=0', {}]);
      const own = proposals.find(({ date }: { date: string }) => date.startsWith(monday));
      await call(answered(person, 'decline')(own.id));
    };
    const booked = async () => (await stable.entries()).filter(({ slotStatus }) => slotStatus === 'Pending').length;
    await call(propose);
    await declineAs('anna');
    // Lisa's part still stands, so this repeat gets the first answer and proposes nothing.
    await call(propose);
    await declineAs('lisa');
    // Would not be zero if the repeat above had made a new proposal.
    expect(await booked()).toBe(0);
    // Both have declined by now, so the same write is carried out again.
    await call(propose);
    expect(await booked()).toBe(1);
  });
});
