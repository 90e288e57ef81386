import { newTrainerSignIn } from '../../database/accounts';
import { type BookingFields, newBooking } from '../../database/bookings/newBooking';
import { newDraft } from '../../database/payments/invoices';
import type { Invoice } from '../../database/payments/records';
import { friendId, riderId, studentIds, trainerId } from '../../database/seedIds';
import { type Stable, slotOn, startStable } from '../bookings/bookings.testing';

const inSweden = { 'x-time-zone': 'Europe/Stockholm' };
let stable: Stable;
const get = async (path: string) => (await stable.erik('GET', path, undefined, inSweden)).json();

beforeEach(async () => {
  // A Wednesday, in a month that began on a Saturday.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2041-06-12T08:00:00Z'));
  stable = await startStable();
  Object.assign(stable.services.database.records, { bookings: [], timeSlots: [], invoices: [] });
});
afterEach(async () => {
  jest.restoreAllMocks();
  await stable.server.app.close();
});

function addLesson(date: string, more: Partial<BookingFields> = {}) {
  const lesson = newBooking({ trainerId, riderId, type: 'training', status: 'accepted', duration: 45, date, ...more });
  stable.services.database.records.bookings.push(lesson);
  return lesson;
}

function addInvoice(createdAt: string, amount: number, more: Partial<Invoice> = {}) {
  const { database } = stable.services;
  const [trainer, rider] = [database.account(trainerId), database.account(riderId)];
  if (!trainer || !rider) throw new Error('The seed lacks an account.');
  const products = [{ productName: 'Whip', amount, count: 1, vat: 25, message: '' }];
  const draft = newDraft({ trainer, rider, currency: 'SEK', createdAt, dueDate: createdAt, products });
  const invoice: Invoice = { ...draft, status: 'Done', ...more };
  database.records.invoices.push(invoice);
  return invoice;
}

it('counts agreed lessons on the day that the caller’s clock shows, and a group once', async () => {
  addLesson('2041-06-09T22:30:00Z');
  addLesson('2041-06-13T16:00:00Z', { type: 'traditional_training', duration: 60, isGroupTraining: true });
  addLesson('2041-06-13T16:00:00Z', {
    type: 'traditional_training',
    duration: 60,
    isGroupTraining: true,
    riderId: friendId,
  });
  addLesson('2041-06-14T08:00:00Z', { status: 'pending' });
  addLesson('2041-06-14T10:00:00Z', { status: 'cancelled' });
  addLesson('2041-06-14T10:00:00Z', { type: 'feedback', duration: 0 });
  addLesson('2041-05-28T10:00:00Z', { status: 'finished', duration: 35 });
  const minutes = (week: { bookedHours: number }[]) => week.map(({ bookedHours }) => bookedHours);

  expect(await get('/statistics/activities/monthly')).toEqual({ totalCurrentMonth: 105, totalPreviousMonth: 35 });
  expect((await get('/statistics/activities/weekly/')).dailyStatistics.map(minutes)).toEqual([[45, 0, 0, 60, 0, 0, 0]]);

  const all = await get('/statistics/activities/weekly?trainingType=');
  expect(all.averagePerWeek).toBe(35);
  expect(all.dailyStatistics.map(([monday]: { date: string }[]) => monday?.date)).toEqual([
    '2041-06-10',
    '2041-06-03',
    '2041-05-27',
    '2041-05-20',
  ]);
  const videos = await get('/statistics/activities/weekly?trainingType=feedback');
  expect(minutes(videos.dailyStatistics[0])).toEqual([0, 0, 0, 0, 1, 0, 0]);
});

it('sets a week’s booked time against its free time and the week before', async () => {
  await stable.addSlot(slotOn('2041-06-16', '08:00', '10:00'));
  addLesson('2041-06-16T08:00:00.000Z');
  addLesson('2041-06-04T08:00:00.000Z', { status: 'finished', duration: 30 });

  expect(await get('/statistics/activities/weekly/2041-06-10/2041-06-16?trainingType=training')).toEqual({
    booked: 45,
    available: 75,
    total: 120,
    totalLastWeek: 30,
  });
});

it('draws income by day or month, with the trainer’s currency first and without drafts', async () => {
  addInvoice('2041-06-03T10:00:00Z', 1200, { currency: 'EUR' });
  addInvoice('2041-06-11T10:00:00Z', 6000);
  addInvoice('2041-06-11T10:00:00Z', 999, { status: 'Draft' });
  addInvoice('2041-05-31T21:59:00Z', 3000);

  expect(await get('/statistics/income/monthly')).toEqual({
    totalCurrentMonth: { SEK: 6000, EUR: 1200 },
    totalPreviousMonth: { SEK: 3000, EUR: 0 },
  });
  const month = await get('/statistics/income/month');
  expect(Object.entries(month.average)).toEqual([
    ['SEK', 500],
    ['EUR', 100],
  ]);
  expect(month.incomeStatistics).toHaveLength(3);
  expect(month.incomeStatistics[0][1]).toEqual({ aggregationUnitValue: '2041-06-11', income: { SEK: 6000, EUR: 0 } });
  expect((await get('/statistics/income/week/')).average).toEqual({ SEK: 2000 });
  expect((await get('/statistics/income/year')).incomeStatistics[1]).toEqual([
    { aggregationUnitValue: 4, income: { SEK: 0, EUR: 0 } },
    { aggregationUnitValue: 5, income: { SEK: 3000, EUR: 0 } },
    { aggregationUnitValue: 6, income: { SEK: 6000, EUR: 1200 } },
  ]);
});

it('moves a student’s income from unpaid to its kind when it is paid', async () => {
  const open = addInvoice('2041-06-04T10:00:00Z', 500, { status: 'Waiting' });
  addInvoice('2041-05-21T10:00:00Z', 650);
  addInvoice('2041-06-04T10:00:00Z', 7000, { riderId: friendId });
  addLesson('2041-06-04T08:00:00Z');
  const summary = () => get(`/statistics/income/two_weeks/training-summary?riderId=${riderId}`);

  expect(await summary()).toMatchObject({ total: { SEK: 500 }, totalPrevious: { SEK: 650 }, unpaid: { SEK: 500 } });
  await stable.erik('POST', `/PaymentInvoiceV2/${open.id}/mark_as_paid`);
  expect(await summary()).toMatchObject({ total: { SEK: 500 }, product: { SEK: 500 }, unpaid: { SEK: 0 } });
});

it('tells the next sessions, the nearest first, and 404 when a student has none', async () => {
  const later = addLesson('2041-06-20T08:00:00Z');
  const sooner = addLesson('2041-06-13T08:00:00Z', { riderId: friendId });
  const past = addLesson('2041-06-01T08:00:00Z', { riderId: studentIds.karin, feedback: 'Well ridden.' });
  const ids = async (path: string) => (await get(path)).nextSessions.map(({ id }: { id: string }) => id);

  expect(await ids('/activities/trainer/nearest/')).toEqual([sooner.id, later.id]);
  expect(await ids(`/activities/trainer/nearest?riderId=${riderId}`)).toEqual([later.id]);
  expect((await stable.erik('GET', `/activities/trainer/nearest?riderId=${studentIds.karin}`)).statusCode).toBe(404);
  expect(await get(`/activities/trainer/feedbacks/${studentIds.karin}`)).toMatchObject([
    { id: past.id, feedbackText: 'Well ridden.' },
  ]);
});

it('shows a student to their own trainer alone', async () => {
  addLesson('2041-06-20T08:00:00Z');
  const johan = await stable.server.as(newTrainerSignIn);
  for (const path of [
    `/users/me/students/${riderId}`,
    `/activities/trainer/nearest?riderId=${riderId}`,
    `/activities/trainer/all/${riderId}`,
    `/activities/trainer/feedbacks/${riderId}`,
    `/statistics/income/week/training-summary?riderId=${riderId}`,
  ]) {
    const answers = await Promise.all([stable.erik, johan, stable.anna].map((caller) => caller('GET', path)));
    expect([path, ...answers.map(({ statusCode }) => statusCode)]).toEqual([path, 200, 404, 403]);
  }
});
