import type { ReversedBookingRequest, TimeSlot } from '../records';
import { TokenStore } from '../tokens/TokenStore';
import * as activities from './activities';
import * as calendar from './calendar';
import * as invoices from './invoices';
import * as liveLessons from './liveLessons';
import * as payments from './payments';
import * as statistics from './statistics';
import * as topics from './topics';

jest.mock('@/core/i18n', () => ({ ...jest.requireActual('@/core/i18n'), timeZoneName: 'Europe/Stockholm' }));
jest.mock('@/core/storage', () => ({ AppStorage: { setRefreshToken: async () => {} } }));

const fetchMock = jest.fn();

beforeEach(() => {
  fetchMock.mockReset().mockResolvedValue({ ok: true, status: 200, headers: [], text: async () => '["answer"]' });
  global.fetch = fetchMock;
  TokenStore.setTokens({ accessToken: 'access', refreshToken: 'refresh' });
});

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

const rows = [...bookingRows, ...paymentRows, ...feedRows].map(([request, call, body]) => ({ request, call, body }));

it.each(rows)('sends $request', async ({ request, call, body }) => {
  await call();
  const [[url, sent]] = fetchMock.mock.calls;
  const { pathname, search } = new URL(url);
  expect(`${sent.method} ${pathname}${search}`).toBe(request);
  expect(sent.body === undefined ? undefined : JSON.parse(sent.body)).toEqual(body);
});

it("hands out a day's schedule as a rider's", async () => {
  await expect(calendar.getDayScheduleForRider('2024-05-07', 't1', 'training', 45)).resolves.toEqual({
    timeSlots: ['answer'],
    isRider: true,
  });
});
