import { uploadFileWithProgress } from '@/core/transfer';
import type { ReversedBookingRequest, TimeSlot } from '../records';
import { serve } from '../testServer';
import { TokenStore } from '../tokens/TokenStore';
import * as account from './account';
import * as activities from './activities';
import * as analyses from './analyses';
import * as calendar from './calendar';
import * as horseEvents from './horseEvents';
import * as horseStatistics from './horseStatistics';
import * as horses from './horses';
import * as invoices from './invoices';
import * as liveLessons from './liveLessons';
import * as payments from './payments';
import * as people from './people';
import { putUploadHorseAvatar, updateProfilePhoto, uploadImage } from './pictures';
import * as statistics from './statistics';
import * as topics from './topics';
import * as trainers from './trainers';

jest.mock('@/core/i18n/locale', () => ({
  ...jest.requireActual('@/core/i18n/locale'),
  timeZoneName: 'Europe/Stockholm',
}));
jest.mock('@/core/transfer', () => ({ packageManifest: { version: '4.56.0' }, uploadFileWithProgress: jest.fn() }));

const start = '2024-05-07T07:00:00Z';

const proposal: ReversedBookingRequest = {
  firstBooking: start,
  type: 'training',
  ridersIds: ['r1'],
  lastBooking: null,
  repeatSettings: null,
  autoAccept: false,
  message: '',
  shouldResolveTimeSlotConflicts: false,
};

const timeSlot: TimeSlot = {
  trainerId: 't1',
  date: start,
  startTimeAvailable: '07:00',
  endTimeAvailable: '08:00',
  endTimeUnavailable: null,
  startTimeUnavailable: null,
  trainingTypes: ['training'],
  available: true,
  parentId: null,
  trainerTimeZoneName: 'Europe/Stockholm',
  participantType: 'individual',
  maxParticipant: 1,
};

const removal = { id: 's1', timeslot: { trainerId: 't1', date: '2024-05-07' } };
const changes = { date: start, duration: 45, message: '' };
const decline = { activitiesIds: ['a1'], declineMessage: 'No', silenceNotifications: true };
const filters = { filtersByType: ['training' as const] };

const since = '2025-03-14T09:30:00.000Z';
const week = { fromInclusive: '2025-03-10', toInclusive: '2025-03-16' };

const report = {
  metrics: {},
  videoMetadata: { contentType: 'video/mp4', fileSize: '9', durationMillis: 1, publicUrl: 'u' },
};

type Row = [request: string, call: () => Promise<unknown>, body?: unknown];

const bookingRows: Row[] = [
  [
    'POST /activities/upcoming?count=5&skip=0&loadInvoiceInformation=false',
    () => activities.getActivity(filters),
    filters,
  ],
  [
    'POST /activities/upcoming?count=5&skip=10&loadInvoiceInformation=true',
    () => activities.getActivity(filters, 10, 5, true),
    filters,
  ],
  ['POST /activities/requests?count=5&skip=0', () => activities.activityRequests(), {}],
  [
    'POST /activities/createReversed?timeZoneName=Europe%2FStockholm',
    () => activities.createReversedBooking(proposal),
    proposal,
  ],
  ['PUT /activities/training/a1', () => activities.putEditActivity('a1', 'training', changes), changes],
  ['GET /activities/group/2024-05-07T07%3A00%3A00Z', () => activities.getGroupTrainingInfo(start)],
  [
    'GET /activities/bulk/accept?otherUserId=u1&since=2024-05-07T07%3A00%3A00Z',
    () => activities.getActivitiesForBulkOperation({ operation: 'accept', otherUserId: 'u1', since: start }),
  ],
  [
    'POST /activities/bulk/decline',
    () => activities.postBulkDeclineActivities({ ...decline, ...{ horseId: 'h1' } }),
    decline,
  ],
  ['GET /activities/trainer/nearest/', () => activities.getNextTraining()],
  ['GET /activities/trainer/nearest?riderId=r1', () => activities.getNextTraining('r1')],
  [
    'GET /Calendar/rider/2024-05-01/2024-05-31/t1/training/45?timeZoneName=Europe%2FStockholm',
    () => calendar.getRiderCalendar('2024-05-01', '2024-05-31', 't1', 'training', 45),
  ],
  [
    'PUT /TimeSlots/series/conflict_validation',
    () => calendar.updateTimeSlot({ id: 's1', timeSlot }, false, 'conflict_validation'),
    { id: 's1', timeSlot },
  ],
  [
    'DELETE /TimeSlots/single/cancel_conflict_bookings',
    () => calendar.deleteTimeSlotById(removal, 'single', 'cancel_conflict_bookings'),
    removal,
  ],
  [
    'POST /training-sessions/l1/archive',
    () => liveLessons.postStartArchive({ sessionId: 'l1', name: 'Eva' }),
    { name: 'Eva' },
  ],
];

const paymentRows: Row[] = [
  [
    'POST /Paymentmethod/default?setupIntentId=seti_1',
    () => payments.postSetDefaultPaymentMethod({ setupIntentId: 'seti_1' }),
  ],
  [
    'GET /PaymentInvoiceV2/list?filter=All&sort=DateDesc',
    () => invoices.getTransactionsList({ filter: 'All', sortOrder: 'DateDesc', continuationToken: null }),
  ],
  [
    'GET /PaymentInvoiceV2/list?filter=All&sort=DateAsc&riderId=r1&ct=a%2Fb%3D%3D',
    () =>
      invoices.getTransactionsList({
        continuationToken: 'a/b==',
        filter: 'All',
        sortOrder: 'DateAsc',
        riderId: 'r1',
      }),
  ],
  ['GET /product/product-search/t1/saddle%2Fpad%20%231', () => invoices.getProductSearch('t1', 'saddle/pad #1')],
  ['POST /PaymentInvoice/i1/create_intent?confirmedBySdk=true', () => payments.triggerInvoicePayment('i1')],
  ['POST /Account/configure/company', () => payments.configureAccount('company')],
  ['POST /Account/configure/undefined', () => payments.configureAccount()],
  ['POST /payment/kyc_help', () => payments.requestKYCHelp('070 "123"'), '070 "123"'],
  ['POST /payment/kyc_help', () => payments.requestKYCHelp(''), ''],
  ['POST /payment/kyc_help', () => payments.requestKYCHelp()],
];

const feedRows: Row[] = [
  ['GET /topics?count=5&skip=10&filter=myLiked&t=7&t=3', () => topics.getTopics('myLiked', [7, 3], 5, 10)],
  ['GET /topics?count=5&skip=0&filter=myLiked', () => topics.getTopics('myLiked', [], 5, 0)],
  ['GET /statistics/activities/weekly/', () => statistics.getStaticsForTrainer()],
  ['GET /statistics/income/week/', () => statistics.getIncomeForTrainer()],
  ['GET /statistics/activities/weekly?trainingType=', () => statistics.getAnalyticsSessionsForTrainer('')],
  [
    'GET /statistics/income/two_weeks/training-summary?riderId=r1',
    () => statistics.getRevenueFromStudent('two_weeks', 'r1'),
  ],
];

const peopleHorsesAnalysesRows: Row[] = [
  ['GET /users?limit=5', () => trainers.searchTrainers()],
  [
    'GET /users?name=%C3%85sa%20%26%20co&competenceId=3&limit=5&skip=0',
    () => trainers.searchTrainers('Åsa & co', 3, null, undefined, 0),
  ],
  ['GET /users/like?u=a&u=b', () => trainers.getUsersLikes(['a', 'b'])],
  ['GET /users/like?', () => trainers.getUsersLikes([])],
  ['GET /users/me/students-with-next-session/', () => people.getTrainerStudents()],
  ['PUT /users/me', () => account.updateFavorites(['a']), { favoriteTrainers: ['a'] }],
  ['DELETE /trainingDiary/horses/delete-multiple?h=a&h=b', () => horses.deleteHorses(['a', 'b'])],
  ['POST /trainingDiary/horses/share/link/join?token=a%2Bb', () => horses.postJoinHorseViaShareLink('a+b')],
  ['DELETE /trainingDiary/dailyFeeds/f', () => horses.removeHorseDailyFeed('f')],
  [
    'GET /trainingDiary/calendar/2025-03-10/2025-03-16?timeZone=Europe%2FStockholm&h=a&h=b',
    () => horseEvents.getHorseEventsForSpecificHorses(week, ['a', 'b']),
  ],
  [
    'GET /trainingDiary/calendar/2025-03-14T09%3A30%3A00.000Z/2025-03-16?timeZone=UTC&allMyHorses=true',
    () => horseEvents.getHorseEventsForAllMyHorses(since, '2025-03-16', 'UTC'),
  ],
  [
    'GET /trainingDiary/eventsForCertainHorse?from=2025-03-10&timeZone=UTC&horseId=a',
    () => horseEvents.getEventsForCertainHorse('2025-03-10', null, 'UTC', 'a'),
  ],
  [
    'GET /trainingDiary/event/nearest-scheduled-reminders?allMyHorses=true',
    () => horseEvents.getHorsesNearestScheduledReminders({ allMyHorses: true }),
  ],
  [
    'GET /trainingDiary/event/nearest-scheduled-reminders?h=a&h=b',
    () => horseEvents.getHorsesNearestScheduledReminders({ horsesIds: ['a', 'b'] }),
  ],
  [
    'GET /trainingDiary/stats/v2/logged/type/detailed?h=a&since=2025-03-14T09%3A30%3A00.000Z&typeId=4',
    () => horseStatistics.getLoggedTrainingStatsDetailedByType('a', 4, since),
  ],
  ['GET /trask-tools/analysis/list-increments?ids=a%2Cb', () => analyses.getAnalysesListIncrements(['a', 'b'])],
  ['GET /trask-tools/analysis/horse/progress-list', () => analyses.getProgressScreenHorses()],
  [
    'PATCH /trask-tools/analysis/rider/a?timeZoneName=Europe%2FStockholm',
    () => analyses.patchRiderAnalysis('a', { horseId: 'h' }),
    { horseId: 'h' },
  ],
  ['POST /trask-tools/analysis/horse/a/mark-ready', () => analyses.postMarkAnalysisReady('a', 'horse', report), report],
];

it.each([...bookingRows, ...paymentRows, ...feedRows, ...peopleHorsesAnalysesRows])(
  '%s',
  async (...[request, call, body]: Row) => {
    const asked = serve(() => ({ body: { events: [], scheduledReminders: [] } }));
    await call();
    expect(asked.map((sent) => [`${sent.method} ${sent.target}`, sent.body])).toEqual([[request, body]]);
  },
);

it("hands out a day's schedule as a rider's", async () => {
  serve(() => ({ body: ['answer'] }));
  await expect(calendar.getDayScheduleForRider('2024-05-07', 't1', 'training', 45)).resolves.toEqual({
    timeSlots: ['answer'],
    isRider: true,
  });
});

it('asks for the reference analyses without the bearer', async () => {
  const asked = serve(() => ({}));
  await analyses.getTovanikComparisonAnalyses('trot');
  expect(asked[0]?.headers).not.toHaveProperty('Authorization');
});

describe('a picture', () => {
  beforeEach(() => TokenStore.setTokens({ accessToken: 'access', refreshToken: 'refresh' }));

  it.each([
    ['file:///tmp/IMG_0042.JPG', undefined, 'IMG_0042'],
    ['file:///tmp.d/picture', undefined, 'picture'],
    ['file:///tmp/picture', undefined, 'image.jpg'],
    ['file:///tmp/IMG_0042.JPG', 'min häst.png', 'min%20h%C3%A4st.png'],
  ])('at %s, named %s, is uploaded as %s', async (uri, fileName, sentName) => {
    const answer = { ok: true, status: 200, headers: [], text: async () => '{}' };
    const fetchMock = jest.fn().mockResolvedValue({ ...answer, arrayBuffer: async () => new ArrayBuffer(3) });
    global.fetch = fetchMock;
    await uploadImage(uri, fileName, null);
    const [url, { body }] = fetchMock.mock.lastCall;
    expect(url).toMatch(/[^/]\/files$/);
    expect(body.get('photo')).toMatchObject({ name: sentName, type: 'image/jpeg', size: 3 });
  });

  it('of a person or a horse is sent raw, with a file name that fits a header', async () => {
    const picture = { uri: 'file:///tmp/a.png', fileName: 'min häst.png', type: 'image/png' };
    const onProgress = () => {};
    jest.mocked(uploadFileWithProgress).mockResolvedValue({ status: 204, text: '' });
    await updateProfilePhoto(picture, { onProgress });
    await putUploadHorseAvatar({ ...picture, horseId: 'h', onProgress });
    const sent = {
      httpMethod: 'PUT',
      headers: { 'Content-Type': 'image/png', 'X-File-Name': 'min h%C3%A4st.png', Authorization: 'Bearer access' },
      fileUrl: 'file:///tmp/a.png',
      onProgress,
    };
    expect(jest.mocked(uploadFileWithProgress).mock.calls).toEqual([
      [{ ...sent, uploadUrl: expect.stringMatching(/[^/]\/users\/photo$/) }],
      [{ ...sent, uploadUrl: expect.stringMatching(/[^/]\/trainingDiary\/horses\/h\/photo$/) }],
    ]);
  });
});
