import { newestSummaryYear } from '../families/yearlySummaries';
import { TestServer } from '../testServer';
import { seedTimeZone } from './bookings/seedClock';
import { lessonSpan, overlap } from './bookings/spans';
import { isLesson, stands } from './bookings/status';
import { addDays, localTimeOf, mondayOf } from './localTime';
import { seedRecords } from './seed';
import { horseIds, rideEventId, riderId, trainerId } from './seedIds';
import { day } from './time';

const moments = {
  'New Year’s night': '2033-01-01T00:05+01:00',
  'New Year’s Eve': '2032-12-31T23:55+01:00',
  'a 31st after a short month': '2031-03-31T12:00+02:00',
  'a Monday night that begins a month': '2031-09-01T00:05+02:00',
  'a Sunday night': '2031-11-16T23:55+01:00',
  'the hour after the clocks went forward': '2031-03-30T03:05+02:00',
  'the hour that comes twice': '2031-10-26T02:30+01:00',
  'a leap day': '2032-02-29T07:30+01:00',
  'the middle of July': '2031-07-16T18:10+02:00',
};

/** A call, and the place in its answer that must hold something: a list, a text or a number above zero. */
type Content = [call: string, place?: string];

const zone = `timeZoneName=${seedTimeZone}`;
const analyses = '/trask-tools/analysis';
const activities = (list: string): Content => [`POST /activities/${list}?count=5&skip=0`];

function screensOn(today: string): Record<'rider' | 'trainer', Content[]> {
  const week = `${mondayOf(today)}/${addDays(mondayOf(today), 6)}`;
  const monthAgo = new Date(Date.now() - 30 * day).toISOString();
  const both: Content[] = [
    ['/userStats', 'achievements.obtained'],
    ['/userStats', 'sessions.upcomingSessionsCount'],
    ['/trainingDiary/horses/my'],
    [`/trainingDiary/calendar/${week}?timeZone=${seedTimeZone}&allMyHorses=true`, 'events'],
    ['/topics?count=5&skip=0&filter=myLiked', 'topics'],
    ['/topics/saved'],
    ['/chat'],
    ...['upcoming', 'requests', 'requests/reversed', 'history'].map(activities),
    ['/PaymentInvoiceV2/list?filter=Paid', 'invoices'],
    ['/PaymentInvoiceV2/list?filter=NotPaid', 'invoices'],
    [`${analyses}/rider`, 'analyses'],
    ['/suggestion/trainers/most-viewed', '0.numberOfProfileViews'],
    ['/suggestion/trainers/most-booked', '0.numberOfTrainerBookings'],
  ];
  return {
    rider: [
      ...both,
      ['/quote', 'quote'],
      ['/users/me', 'favoriteTrainers'],
      ['/suggestion/trainers'],
      ['/suggestion/disciplines'],
      ['/training-sessions/archive/all'],
      [`/trainingDiary/calendar/${week}?timeZone=${seedTimeZone}&h=${horseIds.saga}`, 'events'],
      ['/trainingDiary/event/nearest-scheduled-reminders?allMyHorses=true', 'scheduledReminders'],
      [`/trainingDiary/stats/planned/type?h=${horseIds.saga}`, 'groups'],
      [`/trainingDiary/stats/logged/type?h=${horseIds.saga}&since=${monthAgo}`, 'groups'],
      [`/trainingDiary/stats/logged/surface?h=${horseIds.saga}&since=${monthAgo}`, 'groups'],
      [`/trainingDiary/dailyFeeds/v2/${horseIds.saga}`],
      [`/trainingDiary/event/${rideEventId}/ride/route`],
      [`${analyses}/rider/progress`, 'performances.trot'],
      [`${analyses}/horse/progress?horseId=${horseIds.saga}`, 'performances'],
      [`/Calendar/rider/${today}/${addDays(today, 3)}/${trainerId}/training/45?${zone}`, 'days'],
      ['/Paymentmethod'],
      [`/yearly-summaries/${newestSummaryYear()}`, 'topHorse.eventsCount'],
    ],
    trainer: [
      ...both,
      ['/userStats', 'nearestSlots.nextBooking'],
      ['/userStats', 'nearestSlots.nextFreeSlot'],
      [`/Calendar/trainer/${today}/${today}?${zone}`, 'days'],
      [`/users/reviews/v2?trainerId=${trainerId}&status=Approved`],
      ['/users/me/students-with-next-session/'],
      ['/activities/trainer/nearest/', 'nextSessions'],
      [`/activities/trainer/feedbacks/${riderId}`],
      ['/statistics/activities/monthly', 'totalCurrentMonth'],
      ['/statistics/activities/monthly', 'totalPreviousMonth'],
      [`/statistics/activities/weekly/${week}`, 'booked'],
      ['/statistics/income/monthly', 'totalCurrentMonth.SEK'],
      ['/statistics/income/monthly', 'totalPreviousMonth.SEK'],
      ...['week', 'two_weeks', 'month', 'year'].map(
        (period): Content => [`/statistics/income/${period}`, 'average.SEK'],
      ),
      ['/PaymentInvoiceV2/list?filter=Draft', 'invoices'],
      ['/Payout'],
      [`${analyses}/share/analytics-students`, 'students'],
    ],
  };
}

const isFilled = (value: unknown): boolean =>
  value && typeof value === 'object' ? Object.values(value).some(isFilled) : !!value;

describe.each(Object.entries(moments))('the seed of %s', (_, moment) => {
  const now = Date.parse(moment);
  beforeEach(() => {
    jest.useFakeTimers({ now, advanceTimers: true, doNotFake: ['nextTick', 'setImmediate'] });
  });
  afterEach(() => jest.useRealTimers());

  it('leaves no screen of the rider or the trainer empty', async () => {
    const server = await TestServer.start();
    const screens = screensOn(localTimeOf(now, seedTimeZone).day);
    const empty: string[] = [];
    for (const role of ['rider', 'trainer'] as const) {
      const person = await server[role]();
      for (const [call, place] of screens[role]) {
        const [, post, path = ''] = /^(POST )?(.*)/.exec(call) ?? [];
        const answer = await person(post ? 'POST' : 'GET', path, post ? {} : undefined, {
          'x-time-zone': seedTimeZone,
        });
        let content = answer.json();
        for (const key of place?.split('.') ?? []) content = content?.[key];
        if (answer.statusCode !== 200 || !isFilled(content))
          empty.push(`${role} ${call} ${place} ${answer.statusCode}`);
      }
    }
    await server.app.close();
    expect(empty).toEqual([]);
  });

  it('tells nothing that could not be so', () => {
    const { bookings, horseEvents, invoices, rideAnalyses } = seedRecords();
    const isAhead = (time: string) => Date.parse(time) > now;
    const lessons = bookings.filter((booking) => isLesson(booking) && stands(booking));
    const inOnePlace = lessons.filter((lesson) => lesson.trainerId === trainerId || lesson.riderId === riderId);
    const lessonDate = (id: string) => bookings.find((booking) => booking.id === id)?.date ?? '';

    const faults = {
      'logged ahead or planned behind': horseEvents.filter(
        ({ eventType, start }) => (eventType === 'planned') !== isAhead(start),
      ),
      'booked or analysed in the future': [...bookings, ...rideAnalyses].filter(({ createdAt }) => isAhead(createdAt)),
      'finished ahead': bookings.filter(({ status, date }) => status === 'finished' && isAhead(date)),
      'at night': lessons.filter(({ date }) => {
        const { minutes } = localTimeOf(date, seedTimeZone);
        return minutes < 7 * 60 || minutes > 21 * 60;
      }),
      'two lessons at once': inOnePlace.filter((one) =>
        inOnePlace.some(
          (other) =>
            other !== one &&
            !(one.isGroupTraining && other.isGroupTraining) &&
            (one.trainerId === other.trainerId || one.riderId === other.riderId) &&
            overlap(lessonSpan(one), lessonSpan(other)),
        ),
      ),
      'invoiced or paid out of order': invoices.filter(
        ({ createdAt, paymentDate, lessons: lines }) =>
          isAhead(paymentDate ?? createdAt) ||
          (paymentDate ?? createdAt) < createdAt ||
          lines.some(({ bookingId }) => lessonDate(bookingId) > createdAt),
      ),
    };
    expect(Object.entries(faults).flatMap(([fault, records]) => records.map(({ id }) => `${fault}: ${id}`))).toEqual(
      [],
    );
  });
});
