import { seedDiary } from '../../database/diary/seed';
import { horseIds, rideEventId, riderId } from '../../database/seedIds';
import { type Diary, events, startDiary } from './diary.testing';

const { saga, bella, max } = horseIds;

let diary: Diary;
beforeEach(async () => {
  diary = await startDiary();
});
afterEach(() => diary.server.app.close());

// The events of these tests lie in 2020, before everything seeded. 18 March was a Wednesday, summer time began on the 29th.
const training = { horsesIds: [saga], start: '2020-03-18T09:00:00Z', duration: 60, trainingType: 4 };
const weekly = { recurrenceType: 'weekly', interval: 1, daysOfWeek: ['WEDNESDAY'], repeatCount: 4, untilDate: null };
const reminder = {
  daysBefore: 0,
  timeHours: 8,
  pushNotificationShouldBeSent: true,
  emailShouldBeSent: false,
  smsShouldBeSent: false,
  timeZoneName: 'Europe/Stockholm',
};

const plan = (fields: object) => diary.anna.ask('POST', `${events}/planned`, { ...training, ...fields });
const year = (horseId: string = saga) => diary.anna.calendar(horseId, '2020-01-01', '2020-12-31');
const starts = async () => (await year()).map(({ start }) => start?.slice(5, 16));
const planSeries = async (fields: object = {}) => {
  await plan({ recurrence: weekly, ...fields });
  return (await year()).map(({ id }) => id);
};
const change = (id: unknown, body: object) =>
  diary.anna.ask('PATCH', `${events}/planned/${id}`, { horsesIds: [bella], ...body });

test('an event reads back as the form builds it, so that an unchanged one makes an empty patch', async () => {
  const { id } = (await plan({ newAttachments: [], removedAttachments: [] })).json();
  expect(await diary.anna.read(id)).toEqual({
    id,
    horseId: saga,
    eventType: 'planned',
    start: '2020-03-18T09:00:00Z',
    timeUnspecified: false,
    duration: 60,
    trainingType: 4,
    comment: '',
    privateNotes: '',
    surfaces: [],
    attachments: [],
    packingList: null,
    recurrence: null,
    reminderSettings: null,
    completedQuestionnaire: {},
    analyses: null,
    rideStatistics: {
      distanceKm: 0,
      avgSpeedKph: 0,
      maxSpeedKph: 0,
      isRouteAvailable: false,
      hasUsedGpsTracker: false,
    },
  });
});

test('both end days of a period count whole in the zone of the phone, also when they come as midnights in UTC', async () => {
  for (const start of ['03-15T22:59', '03-15T23:00', '03-22T22:59', '03-22T23:00'])
    await plan({ start: `2020-${start}:00Z` });
  const inside = [{ start: '2020-03-15T23:00:00Z' }, { start: '2020-03-22T22:59:00Z' }];
  expect(await diary.anna.calendar(saga, '2020-03-16', '2020-03-22')).toMatchObject(inside);
  expect(await diary.anna.calendar(saga, '2020-03-16T00:00:00.000Z', '2020-03-22T00:00:00.000Z')).toMatchObject(inside);
});

test.each(['Europe/Stockholm', 'America/Los_Angeles', 'Pacific/Auckland'])(
  'a period asked from %s has the events without a time that were planned in Stockholm for its days',
  async (zone) => {
    for (const eve of ['03-14', '03-15', '03-21', '03-22'])
      await plan({ start: `2020-${eve}T23:00:00Z`, timeUnspecified: true });
    const week = `/trainingDiary/calendar/2020-03-16/2020-03-22?timeZone=${encodeURIComponent(zone)}&h=${saga}`;
    const inside = [{ start: '2020-03-15T23:00:00Z' }, { start: '2020-03-21T23:00:00Z' }];
    expect((await diary.anna.ask('GET', week)).json().events).toMatchObject(inside);
  },
);

describe('a recurrence', () => {
  test.each([
    ['keeps the time on the clock', {}, ['03-18T09:00', '03-25T09:00', '04-01T08:00', '04-08T08:00']],
    [
      'takes typed numbers and fractions',
      { interval: '2.5', repeatCount: '4', daysOfWeek: ['MONDAY', 'FRIDAY'] },
      ['03-18T09:00', '03-20T09:00', '03-30T08:00', '04-03T08:00'],
    ],
    [
      'includes its last day',
      { repeatCount: null, untilDate: '2020-03-25T05:00:00.000Z' },
      ['03-18T09:00', '03-25T09:00'],
    ],
  ])('%s', async (_name, recurrence, expected) => {
    await plan({ recurrence: { ...weekly, ...recurrence } });
    expect(await starts()).toEqual(expected);
  });

  test('falls on the last day of a month that lacks its day', async () => {
    await plan({
      start: '2020-01-31T09:00:00Z',
      recurrence: { ...weekly, recurrenceType: 'monthly', daysOfWeek: null, repeatCount: 3 },
    });
    expect(await starts()).toEqual(['01-31T09:00', '02-29T09:00', '03-31T08:00']);
  });

  test.each([{ interval: 'x' }, { daysOfWeek: [] }, { repeatCount: null }, { repeatCount: 366 }])(
    'is refused with %j',
    async (wrong) => {
      expect((await plan({ recurrence: { ...weekly, ...wrong } })).json()).toEqual({ error: 'INVALID_RECURRENCE' });
      expect(await year()).toEqual([]);
    },
  );

  test('makes a series of its own for each horse', async () => {
    const { id, horseId } = (await plan({ horsesIds: [bella, saga], recurrence: weekly })).json();
    expect(horseId).toBe(bella);
    await diary.anna.ask('DELETE', `${events}/sequence/${id}`);
    expect([(await year(bella)).length, (await year(saga)).length]).toEqual([0, 4]);
  });
});

describe('an event of a series', () => {
  test('changes alone or with the later ones, and stays with its horse', async () => {
    const ids = await planSeries({ comment: 'old' });
    await change(ids[1], { comment: 'later', updateSubsequentToo: true });
    await change(ids[2], { comment: 'alone', updateSubsequentToo: false });
    expect((await year()).map(({ comment }) => comment)).toEqual(['old', 'later', 'alone', 'later']);
  });

  test('takes the later ones along when it moves, and their weekday', async () => {
    const ids = await planSeries();
    await change(ids[1], { start: '2020-03-24T16:00:00Z', updateSubsequentToo: true });
    expect(await starts()).toEqual(['03-18T09:00', '03-24T16:00', '03-31T15:00', '04-07T15:00']);
    expect((await diary.anna.read(ids[3])).recurrence.daysOfWeek).toEqual(['TUESDAY']);
  });

  test('and has no time keeps its day and weekday when its start is written in another time zone', async () => {
    const ids = await planSeries({ start: '2020-03-17T23:00:00Z', timeUnspecified: true });
    const fromLosAngeles = await diary.server.rider();
    const changes = { start: '2020-03-18T07:00:00Z', updateSubsequentToo: true };
    const headers = { 'x-time-zone': 'America/Los_Angeles' };
    await fromLosAngeles('PATCH', `${events}/planned/${ids[0]}`, changes, headers);
    expect(await starts()).toEqual(['03-18T07:00', '03-25T07:00', '04-01T07:00', '04-08T07:00']);
    expect((await diary.anna.read(ids[3])).recurrence.daysOfWeek).toEqual(['WEDNESDAY']);
  });

  test('begins the series anew with another recurrence, and ends it with none', async () => {
    const ids = await planSeries();
    await change(ids[1], { recurrence: { ...weekly, interval: '3', repeatCount: 2 }, updateSubsequentToo: true });
    expect(await starts()).toEqual(['03-18T09:00', '03-25T09:00', '04-15T08:00']);
    await change(ids[0], { recurrence: null, updateSubsequentToo: true });
    expect(await starts()).toEqual(['03-18T09:00']);
  });

  test('that changes alone makes no second series, whatever becomes of its recurrence', async () => {
    const ids = await planSeries();
    await change(ids[1], { recurrence: { ...weekly, repeatCount: 6 }, updateSubsequentToo: false });
    await change(ids[2], { recurrence: null, updateSubsequentToo: false });
    expect((await year()).map(({ id }) => id)).toEqual(ids);
    await diary.anna.ask('DELETE', `${events}/sequence/${ids[0]}`);
    expect((await year()).map(({ id }) => id)).toEqual([ids[2]]);
  });

  test('that was logged outlives the deletion of the series, as the earlier ones do', async () => {
    const ids = await planSeries({ reminderSettings: reminder });
    await diary.anna.ask('POST', `${events}/planned/${ids[2]}/convert-to-logged`, { surfaces: [3] });
    await diary.anna.ask('DELETE', `${events}/sequence/${ids[1]}`);
    expect((await year()).map(({ id }) => id)).toEqual([ids[0], ids[2]]);
    expect(await diary.anna.read(ids[2])).toMatchObject({
      eventType: 'logged',
      surfaces: [3],
      recurrence: null,
      reminderSettings: null,
    });
    expect(await diary.anna.read(ids[1])).toEqual({ error: 'EVENT_DOES_NOT_EXIST' });
  });
});

describe('a reminder', () => {
  test.each([
    [{ timeHours: 10 }, {}, undefined],
    [{ timeHours: 11 }, {}, 'REMINDER_LATER_THAN_START'],
    [{ timeHours: 23, daysBefore: 1 }, {}, undefined],
    [{ timeHours: 23 }, { start: '2020-03-17T23:00:00Z', timeUnspecified: true }, undefined],
    [{ pushNotificationShouldBeSent: false }, {}, 'REMINDER_TYPE_NOT_CHOSEN'],
    [{ daysBefore: 15 }, {}, 'INVALID_REMINDER_DATE_TIME'],
    [{ timeHours: 24 }, {}, 'INVALID_REMINDER_DATE_TIME'],
  ])('with %j of an event at ten with %j meets the refusal %s', async (settings, fields, error) => {
    const answer = await plan({ ...fields, reminderSettings: { ...reminder, ...settings } });
    expect([answer.statusCode, answer.json().error]).toEqual([error ? 400 : 200, error]);
  });

  test('keeps an event from moving before it', async () => {
    const { id } = (await plan({ reminderSettings: reminder })).json();
    expect((await change(id, { start: '2020-03-18T06:00:00Z' })).json().error).toBe('REMINDER_LATER_THAN_START');
    expect(await starts()).toEqual(['03-18T09:00']);
  });

  test('is listed when it is the next of its type for the horse', async () => {
    const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
    const dentist = { trainingType: 42, reminderSettings: { ...reminder, daysBefore: 1 } };
    await plan(dentist);
    const { id } = (await plan({ ...dentist, start: inDays(2), recurrence: weekly })).json();
    const { scheduledReminders } = (
      await diary.anna.ask('GET', `${events}/nearest-scheduled-reminders?h=${saga}`)
    ).json();
    expect(scheduledReminders).toMatchObject([
      { id, trainingTypeName: 'Dentist' },
      { trainingType: 34 },
      { trainingType: 35 },
    ]);
  });
});

describe('rights', () => {
  const file = { fileName: 'x-ray.png', contentType: 'image/png', fileSize: 5 };
  const logForMax = async () =>
    (await diary.lisa.ask('POST', `${events}/logged`, { ...training, horsesIds: [max], privateNotes: 'secret' })).json()
      .id;

  const attach = async (eventId: string) => {
    const { uploadUrl, attachmentId } = (await diary.lisa.ask('POST', `${events}/${eventId}/attachment`, file)).json();
    const put = await diary.server.app.inject({
      method: 'PUT',
      url: new URL(uploadUrl).pathname,
      payload: Buffer.from('bytes'),
      headers: { 'content-type': file.contentType },
    });
    const path = `${events}/${eventId}/attachment/${attachmentId}`;
    return { path, status: put.statusCode, confirm: () => diary.lisa.ask('POST', `${path}/uploaded`) };
  };

  test('a reader changes nothing, and sees neither notes nor files', async () => {
    const id = await logForMax();
    const { path, confirm } = await attach(id);
    await confirm();
    const { ask, read } = diary.anna;
    const refused = await Promise.all([
      plan({ horsesIds: [saga, max] }),
      ask('POST', `${events}/planned/track?horseId=${max}`),
      ask('PATCH', `${events}/logged/${id}`, { comment: 'mine' }),
      ask('PATCH', `${events}/planned/${id}`, { comment: 'mine' }),
      ask('POST', `${events}/planned/${id}/convert-to-logged`, {}),
      ask('DELETE', `${events}/${id}`),
      ask('DELETE', `${events}/sequence/${id}`),
      ask('POST', `${events}/${id}/attachment`, file),
      ask('POST', `${path}/uploaded`),
      ask('DELETE', path),
    ]);
    expect(new Set(refused.map(({ statusCode }) => statusCode))).toEqual(new Set([403]));
    expect(await year(saga)).toEqual([]);
    expect(await read(id)).toMatchObject({ privateNotes: '', attachments: [] });
    expect(await year(max)).toMatchObject([{ id, hasAttachments: false }]);
  });

  test("a guest who may write leaves the owner's notes as they are", async () => {
    const id = await logForMax();
    await diary.lisa.ask('PUT', `/trainingDiary/horses/${max}/share`, {
      participants: [{ userId: riderId, accessLevel: 'readWrite' }],
    });
    await diary.anna.ask('PATCH', `${events}/logged/${id}`, { comment: 'mine', privateNotes: '' });
    expect(await diary.lisa.read(id)).toMatchObject({ comment: 'mine', privateNotes: 'secret' });
  });

  test('a file is listed once it is confirmed, never when it failed, and goes with its event', async () => {
    const id = await logForMax();
    const payload = { path: '/storage/*', nth: 2, outcome: { status: 201 } };
    await diary.server.app.inject({ method: 'POST', url: '/test-controls/failures', payload });
    const uploads = [await attach(id), await attach(id), await attach(id)];
    expect(uploads.map(({ status }) => status)).toEqual([200, 201, 200]);
    await uploads[0]?.confirm();
    expect((await uploads[1]?.confirm())?.json()).toEqual({ error: 'NOTHING_UPLOADED' });

    const { attachments } = await diary.lisa.read(id);
    expect(attachments).toMatchObject([file]);
    const download = () => diary.server.app.inject(new URL(attachments[0].fileUrl).pathname);
    expect((await download()).body).toBe('bytes');
    await diary.lisa.ask('DELETE', `${events}/${id}`);
    expect((await download()).statusCode).toBe(404);
  });
});

test('a ride to track is a planned event that starts now', async () => {
  const before = Date.now();
  const event = await diary.anna.read(
    (await diary.anna.ask('POST', `${events}/planned/track?horseId=${bella}`)).json().id,
  );
  expect(event).toMatchObject({ horseId: bella, eventType: 'planned' });
  expect(Date.parse(event.start)).toBeGreaterThan(before - 60_000);
  expect(Date.parse(event.start)).toBeLessThanOrEqual(Date.now());
});

test.each(['2026-03-10T09:20:00Z', '2026-03-29T00:30:00Z', '2026-10-25T22:59:00Z', '2028-02-29T23:30:00Z'])(
  'the seed of %s has its logged events behind it and its plans ahead',
  (moment) => {
    const now = Date.parse(moment);
    const { horseEvents } = seedDiary(now);
    expect(horseEvents.filter(({ eventType, start }) => (eventType === 'logged') !== Date.parse(start) < now)).toEqual(
      [],
    );
    expect(new Set(horseEvents.map(({ id }) => id)).size).toBe(horseEvents.length);
    expect(horseEvents.find(({ id }) => id === rideEventId)).toMatchObject({ eventType: 'logged', trainingType: 4 });
  },
);
