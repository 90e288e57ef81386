import type { Booking } from '../bookings/records';
import { seedTimeZone } from '../bookings/seedClock';
import { endOf } from '../bookings/status';
import { localTimeOf } from '../localTime';
import type { Account } from '../people/records';
import { friendId, invoiceIds, riderId, studentIds, trainerId } from '../seedIds';
import { day, hour, minute } from '../time';
import { lessonLine, markPaid, newDraft, nextNumber } from './invoices';
import type { Invoice, ProductLine } from './records';

const feedbackPrice = 25_000;
const groupPrice = 32_000;

const whip = { productName: 'Dressage whip', amount: 44_900, count: 1, vat: 25, message: '' };
const book = { productName: 'Exercise book', amount: 19_900, count: 2, vat: 6, message: '' };
const clinic = { productName: 'Course day', amount: 180_000, count: 1, vat: 25, message: 'Lunch is included.' };

const iso = (moment: number) => new Date(moment).toISOString();

/**
 * Erik's invoices. Of Anna's lessons, newest first: two have none, one has a draft, one is overdue, one open, three
 * share a paid one, and the rest are paid. Lisa pays in cash, and has no card for the one invoice that she owes.
 */
export function seedInvoices(accounts: Account[], bookings: Booking[], now: number): Invoice[] {
  const accountOf = (id: string) => {
    const account = accounts.find((one) => one.id === id);
    if (!account) throw new Error(`The seed has no account ${id}.`);
    return account;
  };
  const trainer = accountOf(trainerId);
  const { price45Min, vatPercentage: vat, currency } = trainer.trainer;
  const invoices: Invoice[] = [];

  const priceOf = ({ type, isGroupTraining, duration }: Booking) => {
    if (type === 'feedback') return feedbackPrice;
    return isGroupTraining ? groupPrice : Math.round((price45Min * 100 * duration) / 45);
  };
  const write = (to: string, at: number, lines: Partial<Pick<Invoice, 'lessons' | 'products'>>) => {
    const createdAt = Math.min(at, now);
    const terms = { currency, createdAt: iso(createdAt), dueDate: iso(createdAt + 7 * day) };
    const invoice = newDraft({ trainer, rider: accountOf(to), ...terms, ...lines });
    invoices.push(invoice);
    return invoice;
  };
  const forLessons = (lessons: Booking[], changes: Partial<Invoice>, message = '') => {
    const [newest] = lessons;
    if (!newest) return undefined;
    const lines = lessons.toReversed().map((lesson) => lessonLine(lesson, { amount: priceOf(lesson), vat, message }));
    return Object.assign(write(newest.riderId, endOf(newest) + hour, { lessons: lines }), changes);
  };
  const forProducts = (to: string, daysAgo: number, products: ProductLine[], changes: Partial<Invoice>) =>
    Object.assign(write(to, now - daysAgo * day, { products: structuredClone(products) }), changes);
  const sent = (daysAgo: number) =>
    ({ status: 'Waiting', createdAt: iso(now - daysAgo * day), dueDate: iso(now + (7 - daysAgo) * day) }) as const;
  const pay = (invoice: Invoice | undefined, type: 'Stripe' | 'Cash') => {
    if (invoice) markPaid(invoice, type, iso(Math.min(Date.parse(invoice.createdAt) + 20 * hour, now)));
  };

  const past = bookings
    .filter((booking) => booking.trainerId === trainerId && Date.parse(booking.date) < now)
    .sort((one, other) => other.date.localeCompare(one.date));
  const finished = past.filter(({ status }) => status === 'finished');

  const annas = finished.filter((lesson) => lesson.riderId === riderId);
  forLessons(annas.slice(2, 3), { id: invoiceIds.draft });
  forLessons(annas.slice(3, 4), { id: invoiceIds.overdue, ...sent(10) });
  forLessons(annas.slice(4, 5), { id: invoiceIds.open, ...sent(1) }, 'Thank you for a good lesson!');
  pay(forLessons(annas.slice(5, 8), { id: invoiceIds.collective }), 'Stripe');
  pay(forLessons(annas.slice(8, 9), { id: invoiceIds.paid }, 'Well ridden!'), 'Stripe');

  const others = finished.filter((lesson) => lesson.riderId !== riderId);
  for (const [index, lesson] of [...others, ...annas.slice(9)].entries()) {
    const invoice = forLessons([lesson], { status: 'Waiting' });
    const isRecent = now - endOf(lesson) < 5.5 * day;
    if (lesson.riderId === friendId) pay(invoice, 'Cash');
    else if (!isRecent) pay(invoice, index % 7 === 3 ? 'Cash' : 'Stripe');
  }

  const cancelled = past.filter(({ status, type }) => status === 'cancelled' && type !== 'feedback');
  forLessons(cancelled.slice(-1), { id: invoiceIds.cancelledDraft });

  pay(forProducts(riderId, 9, [whip, book], { id: invoiceIds.products }), 'Stripe');
  // Today's, so that no week, month or year begins without income.
  const today = now - Math.min(localTimeOf(now, seedTimeZone).minutes * minute, 2 * hour);
  pay(write(studentIds.karin, today, { products: [{ ...book }] }), 'Stripe');
  forProducts(friendId, 2, [clinic], { id: invoiceIds.withoutCard, status: 'Waiting' });

  invoices.sort((one, other) => one.createdAt.localeCompare(other.createdAt));
  let number = nextNumber([], trainerId);
  for (const invoice of invoices) if (invoice.status !== 'Draft') invoice.number = number++;
  return invoices;
}
