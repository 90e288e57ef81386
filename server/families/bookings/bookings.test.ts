import { expertSignIn, friendSignIn, newTrainerSignIn } from '../../database/accounts';
import { Schedule } from '../../database/bookings/schedule';
import { seedBookings } from '../../database/bookings/seed';
import { friendId, horseIds, riderId, studentIds, trainerId } from '../../database/seedIds';
import { base as analyses } from '../analyses/schemas';
import { book, type Caller, monday, type Stable, slotOn, startStable, stockholm } from './bookings.testing';

let stable: Stable;
beforeEach(async () => {
  stable = await startStable();
});
afterEach(() => stable.server.app.close());

const nine = `${monday}T09:00:00Z`;
const ownTime = { isTimeSlotExists: false };
const lesson = (id: string) => `/activities/traditional_training/${id}`;
const flags = async (caller: Caller) => (await caller('GET', '/users/me/pending-activities-v2')).json();
const listed = async (caller: Caller, list: string, filters = {}, page = 'count=500&skip=0'): Promise<string[]> =>
  (await caller('POST', `/activities/${list}?${page}`, filters))
    .json()
    .map(({ id }: { id: string }) => id.replace('seeded-', ''));

describe('a request', () => {
  it('reaches the trainer with a dot, and a push in their language', async () => {
    const pushes = jest.spyOn(stable.services.push, 'sendToUser');
    await stable.erik('POST', '/users/start', undefined, { 'accept-language': 'sv' });
    const { id } = (await book(stable.anna, nine, { ...ownTime, horseId: horseIds.bella, riderPhone: '0700' })).json();
    expect((await stable.erik('GET', lesson(id))).json()).toMatchObject({
      status: 'pending',
      horseName: 'Bella',
      riderPhone: '0700',
    });
    expect(await listed(stable.erik, 'requests')).toContain(id);
    expect(await flags(stable.erik)).toEqual({ upcomings: false, requests: true, feedbacks: false });
    expect(pushes.mock.calls).toMatchObject([[{ id: trainerId }, { title: 'Ny bokningsförfrågan' }]]);
  });

  it.each([
    ['a taken time', `${monday}T09:30:00Z`, ownTime, 'TIME_SLOT_CONFLICT'],
    ['a slot that is gone', `${monday}T15:00:00Z`, {}, 'TIME_SLOT_CONFLICT'],
    ['the past', '2020-01-01T09:00:00Z', ownTime, 'DATE_IN_THE_PAST'],
    ['a horse that is only to look at', `${monday}T15:00:00Z`, { ...ownTime, horseId: horseIds.max }, 'NOT_ALLOWED'],
    ['a link that is no web link', nine, { type: 'feedback', video: 'javascript:alert(1)' }, 'VIDEO_IS_MISSING'],
  ])('is refused for %s', async (_, date, more, error) => {
    await book(stable.lisa, nine, ownTime);
    expect((await book(stable.anna, date, more)).json()).toEqual({ error });
  });
});

describe('a proposal', () => {
  const propose = (more: object = {}, caller = stable.erik) =>
    caller('POST', `/activities/createReversed?${stockholm}`, {
      firstBooking: `${monday}T09:20:00Z`,
      type: 'traditional_training',
      duration: 45,
      ridersIds: [riderId, friendId],
      lastBooking: '2041-04-15T08:20:00Z',
      repeatSettings: 'every_other_week',
      autoAccept: false,
      message: '',
      ...more,
    });

  it('repeats at the same hour across the change of the clocks, and waits among the rider’s proposals', async () => {
    await propose();
    expect(await stable.calendar()).toEqual([
      '03-18 10:20 45 Pending',
      '04-01 10:20 45 Pending',
      '04-15 10:20 45 Pending',
    ]);
    const proposals = await listed(stable.lisa, 'requests/reversed');
    expect(proposals).toHaveLength(3);
    expect(await listed(stable.lisa, 'upcoming')).toEqual(['group-friend']);
    expect((await flags(stable.lisa)).requests).toBe(true);
    await stable.lisa('POST', '/activities/bulk/accept', { activitiesIds: proposals, horseId: horseIds.max });
    expect(await listed(stable.lisa, 'upcoming')).toEqual(['group-friend', ...proposals]);
  });

  it('shows a new trainer neither horses nor contact data, even when confirmed, until the rider accepts one', async () => {
    const johan = await stable.server.as(newTrainerSignIn);
    const toLisa = { ridersIds: [friendId], repeatSettings: null, lastBooking: null };
    const seen = async () => {
      const [horses, student, [booking]] = await Promise.all([
        johan('GET', `/trainingDiary/horses/owned/${friendId}`),
        johan('GET', `/users/me/students/${friendId}`),
        johan('GET', `/activities/trainer/all/${friendId}`).then((answer) => answer.json()),
      ]);
      const { name, email, address } = student.json();
      return { horses: horses.json().length, name, email, address, ofBooking: booking.riderEmail };
    };
    await propose({ ...toLisa, autoAccept: true }, johan);
    const analysis = { name: 'Trot', pace: 'trot', trackingMode: 'rider', videoSource: 'upload' };
    const { analysisId } = (await johan('POST', `${analyses}/rider`, analysis)).json();
    expect((await johan('POST', `${analyses}/${analysisId}/share/access`, { userId: friendId })).statusCode).toBe(200);
    expect(await seen()).toEqual({ horses: 0, name: 'Lisa Holm' });

    await propose({ ...toLisa, firstBooking: `${monday}T12:00:00Z` }, johan);
    const activitiesIds = await listed(johan, 'requests/reversed', { filtersByStatus: ['pending'] });
    await stable.lisa('POST', '/activities/bulk/accept', { activitiesIds });
    const { email } = friendSignIn;
    expect(await seen()).toEqual({
      horses: 2,
      name: 'Lisa Holm',
      email,
      address: expect.any(String),
      ofBooking: email,
    });
  });

  it('takes its time out of a slot once the trainer agrees, but never a booking’s', async () => {
    const once = { repeatSettings: null, lastBooking: null, autoAccept: true };
    await stable.addSlot(slotOn(monday, '09:00', '11:00'));
    expect((await propose(once)).json()).toMatchObject({
      error: 'RESOLVABLE_TIME_SLOT_CONFLICT',
      data: [{ startTime: '09:00:00', slotStatus: 'Empty' }],
    });
    const agreed = { ...once, shouldResolveTimeSlotConflicts: true };
    await propose(agreed);
    expect(await stable.calendar()).toEqual(['03-18 10:00 20 Empty', '03-18 10:20 45 Booked', '03-18 11:05 55 Empty']);
    expect((await propose(agreed)).json()).toMatchObject({
      error: 'TIME_SLOT_CONFLICT',
      data: [{ slotStatus: 'Booked' }],
    });
  });

  it('is neither digital for several riders nor a rider’s to make', async () => {
    expect((await propose({ type: 'training' })).json()).toEqual({ error: 'PROPOSAL_INVALID_TRAINING_TYPE' });
    expect((await propose({}, stable.anna)).statusCode).toBe(403);
    expect((await book(stable.erik, nine, ownTime)).statusCode).toBe(403);
  });
});

describe('answers', () => {
  it.each([
    ['erik', 'accept', 'request', 'accepted'],
    ['erik', 'decline', 'accepted', 'declined'],
    ['erik', 'cancel', 'proposal', 'cancelled'],
    ['erik', 'accept', 'proposal', 'pending'],
    ['erik', 'accept', 'cancelled', 'cancelled'],
    ['anna', 'accept', 'request', 'pending'],
    ['anna', 'cancel', 'request', 'cancelled'],
    ['anna', 'decline', 'proposal', 'declined'],
    ['anna', 'cancel', 'past-0-0', 'finished'],
    ['lisa', 'cancel', 'accepted', 'accepted'],
  ] as const)('after %s’s %s, "%s" is %s', async (person, operation, name, status) => {
    await stable[person]('POST', `/activities/bulk/${operation}`, { activitiesIds: [`seeded-${name}`] });
    expect((await stable.erik('GET', lesson(`seeded-${name}`))).json().status).toBe(status);
  });

  it('finds the two people’s other open bookings, answers all or none, and can keep quiet', async () => {
    const search = `/activities/bulk/accept?otherUserId=${riderId}&since=${new Date().toISOString()}`;
    const found = async (): Promise<string[]> =>
      (await stable.erik('GET', search)).json().activities.map(({ id }: { id: string }) => id);
    const ids = await found();
    expect(ids).toEqual(
      ['request', 'second-request', 'feedback-request', 'third-request'].map((name) => `seeded-${name}`),
    );
    const accept = (activitiesIds: string[], silenceNotifications: boolean) =>
      stable.erik('POST', '/activities/bulk/accept', { activitiesIds, acceptMessage: 'Welcome', silenceNotifications });

    await accept([...ids, 'seeded-declined'], false);
    expect(await found()).toEqual(ids);
    await accept(ids.slice(1), true);
    expect((await flags(stable.anna)).upcomings).toBe(false);
    await accept(['seeded-request'], false);
    expect((await flags(stable.anna)).upcomings).toBe(true);
    expect((await stable.anna('GET', lesson('seeded-request'))).json().trainerMessage).toBe('Welcome');
  });
});

it('filters and pages the lists, and moves a lesson that is over into the history', async () => {
  const filters = { filtersByStatus: ['pending', 'declined'], filtersByType: ['traditional_training'] };
  expect(await listed(stable.anna, 'upcoming', filters, 'count=3&skip=1')).toEqual([
    'declined',
    'second-request',
    'declined-proposal',
  ]);
  const date = new Date(Date.now() - 3 * 3_600_000).toISOString();
  await stable.erik('PUT', lesson('seeded-accepted'), { date, duration: 45, message: '' });
  expect(await listed(stable.anna, 'upcoming')).not.toContain('accepted');
  expect((await listed(stable.anna, 'history')).slice(0, 4)).toEqual([
    'accepted',
    'past-0-0',
    'given-feedback',
    'past-cancelled',
  ]);
});

it('moves a lesson where there is room, and removes only what is called off', async () => {
  await book(stable.lisa, nine, ownTime);
  const move = (caller: Caller, time: string) =>
    caller('PUT', lesson('seeded-accepted'), { date: `${monday}T${time}:00Z`, duration: 30, message: 'Later?' });
  const refused = await move(stable.anna, '09:30');
  expect([refused.statusCode, refused.json()]).toEqual([400, { error: 'TIME_SLOT_CONFLICT' }]);
  expect((await move(stable.lisa, '09:45')).statusCode).toBe(403);
  await move(stable.anna, '09:45');
  await move(stable.anna, '10:00');
  expect(await stable.calendar()).toEqual(['03-18 10:00 45 Pending', '03-18 11:00 30 Booked']);

  const remove = async (caller: Caller, name: string) => (await caller('DELETE', lesson(`seeded-${name}`))).statusCode;
  expect([
    await remove(stable.anna, 'accepted'),
    await remove(stable.lisa, 'declined'),
    await remove(stable.anna, 'declined'),
  ]).toEqual([400, 403, 200]);
  expect(await listed(stable.erik, 'upcoming')).not.toContain('declined');
});

it('carries a rider’s video to the trainer, and the trainer’s voice back', async () => {
  const { anna, lisa, erik, server } = stable;
  const store = (uploadUrl: string) =>
    server.app.inject({ method: 'PUT', url: new URL(uploadUrl).pathname, payload: 'bytes' });
  const { uploadUrl, uploadedVideoId } = (
    await anna('GET', '/activities/feedback/uploadVideoUrl?mime=video/mp4')
  ).json();
  const ask = (rider: Caller) =>
    rider('POST', '/activities', { trainerId, date: nine, type: 'feedback', uploadedVideoId });
  expect((await ask(anna)).json()).toEqual({ error: 'NOTHING_UPLOADED' });
  await store(uploadUrl);
  expect((await ask(lisa)).json()).toEqual({ error: 'NOTHING_UPLOADED' });
  const { id } = (await ask(anna)).json();
  await erik('POST', '/activities/bulk/accept', { activitiesIds: [id] });
  expect(await stable.days()).toMatchObject([
    { deadlines: [{ id, canObtainAudioFeedback: true }], markingTypes: ['DEADLINE'] },
  ]);

  const send = (caller: Caller) =>
    caller('POST', `/activities/feedback/${id}/sendFeedback`, { feedback: 'Good', audioIncluded: true });
  expect((await send(erik)).json()).toEqual({ error: 'NOTHING_UPLOADED' });
  await store((await erik('GET', `/activities/feedback/${id}/uploadAudioUrl?mime=audio/aac`)).json().uploadUrl);
  expect([(await send(anna)).statusCode, (await send(await server.as(expertSignIn))).statusCode]).toEqual([403, 403]);
  await send(erik);
  const given = (await anna('GET', `/activities/feedback/${id}`)).json();
  expect(given).toMatchObject({ status: 'finished', feedback: 'Good', canObtainAudioFeedback: false });
  expect((await server.app.inject(new URL(given.feedbackVideo).pathname)).statusCode).toBe(200);
  expect((await flags(anna)).feedbacks).toBe(true);
  expect(await listed(anna, 'history')).toContain(id);
});

it('counts a booking for the ranking, the rider’s week and the trainer’s students', async () => {
  const { anna, erik } = stable;
  const bookedCount = async () =>
    (await anna('GET', '/suggestion/trainers/most-booked')).json().find(({ id }: { id: string }) => id === trainerId)
      .numberOfTrainerBookings;
  const before = await bookedCount();
  await book(anna, nine, ownTime);
  expect(await bookedCount()).toBe(before + 1);
  const ridesInWeekOf = async (day: string) => (await anna('GET', `/activities/rider/${day}/${trainerId}`)).json();
  expect([await ridesInWeekOf('2041-03-24'), await ridesInWeekOf('2041-03-17')]).toEqual([true, false]);
  expect((await erik('GET', '/users/me/students-with-next-session/')).json()).toHaveLength(6);
  const expert = await stable.server.as(expertSignIn);
  expect((await erik('GET', `/users/me/students/${studentIds.tove}`)).json().name).toBe('Tove Wikström');
  expect((await expert('GET', `/users/me/students/${friendId}`)).statusCode).toBe(404);
});

it('frees the trainer’s time when a rider closes their account', async () => {
  await book(stable.lisa, nine, ownTime);
  stable.services.database.records.invoices = [];
  expect((await stable.lisa('DELETE', '/users/me')).statusCode).toBe(204);
  expect(await stable.calendar()).toEqual([]);
});

it('seeds no two lessons at one time, whatever the hour', () => {
  const { database } = stable.services;
  for (let hours = 0; hours < 24; hours++) {
    Object.assign(database.records, seedBookings(database.records.accounts, Date.parse(monday) + hours * 3_600_000));
    const { lessons } = new Schedule(database, trainerId);
    expect(lessons.filter(({ from }, index) => from < (lessons[index - 1]?.to ?? 0))).toEqual([]);
  }
});
