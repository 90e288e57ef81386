import { expertSignIn } from '../../database/accounts';
import { partnerExpertId, trainerId } from '../../database/seedIds';
import {
  book,
  type Caller,
  type Entry,
  inBrief,
  monday,
  mondays,
  type Stable,
  slotOn,
  startStable,
  stockholm,
} from './bookings.testing';

let stable: Stable;
beforeEach(async () => {
  stable = await startStable();
});
afterEach(() => stable.server.app.close());

const morning = slotOn(monday, '09:00', '11:00');
const load = async (id: string | undefined) => (await stable.erik('GET', `/TimeSlots/${id}`)).json();
const remove = (id: string | undefined, how: string) =>
  stable.erik('DELETE', `/TimeSlots/${how}`, { id, timeslot: { trainerId, date: monday } });

describe('a series', () => {
  it('keeps its hour on the trainer’s clock, and each occurrence answers with its own date', async () => {
    const firstId = (await stable.addSlot(morning, mondays(3))).json();
    expect(await stable.calendar()).toEqual([
      '03-18 10:00 120 Empty',
      '03-25 10:00 120 Empty',
      '04-01 10:00 120 Empty',
    ]);
    expect(await stable.calendar('timeZoneName=Pacific/Honolulu')).toEqual([
      '03-17 23:00 120 Empty',
      '03-24 23:00 120 Empty',
      '03-31 22:00 120 Empty',
    ]);
    const [first, , last] = await stable.entries();
    expect(first?.id).toBe(firstId);
    expect(await load(last?.id)).toMatchObject({
      timeSlot: { date: '2041-04-01T08:00:00Z', startTimeAvailable: '08:00', endTimeAvailable: '10:00' },
      repeaterSettings: mondays(1),
    });
  });

  it.each([
    [{ interval: 2, weekDays: ['FRIDAY', 'TUESDAY'] }, ['03-19', '03-22', '04-02']],
    [{ timeInterval: 'REPEAT_MONTHLY' }, ['03-18', '04-18', '05-18']],
    [{ recurrency: 'UNTIL_DATE', endDate: '2041-03-25T09:00:00Z' }, ['03-18', '03-25']],
  ])('repeats by %j', async (settings, days) => {
    await stable.addSlot(morning, { ...mondays(3), ...settings });
    expect((await stable.days()).map(({ date }) => date.slice(5))).toEqual(days);
  });

  it('changes from an occurrence on, and neither grows nor gets back a deleted day', async () => {
    await stable.addSlot(morning, mondays(4));
    const [, second, third] = await stable.entries();
    await remove(third?.id, 'single/conflict_validation');
    const loaded = await load(second?.id);
    const shorter = { ...loaded, timeSlot: { ...loaded.timeSlot, endTimeAvailable: '10:00' } };
    expect((await stable.erik('PUT', '/TimeSlots/series/conflict_validation', shorter)).json()).toBe(second?.id);
    expect(await stable.calendar()).toEqual(['03-18 10:00 120 Empty', '03-25 10:00 60 Empty', '04-08 10:00 60 Empty']);
  });

  it('keeps its settings when one occurrence is blocked', async () => {
    const id = (await stable.addSlot(morning, mondays(2))).json();
    const timeSlot = { ...(await load(id)).timeSlot, available: false };
    await stable.erik('PUT', '/TimeSlots/single/conflict_validation', { id, timeSlot });
    expect(await stable.calendar()).toEqual(['03-18 10:00 120 Blocked', '03-25 10:00 120 Empty']);
    expect((await load(id)).repeaterSettings).toMatchObject(mondays(2));
    expect((await book(stable.anna, `${monday}T09:00:00Z`, { isTimeSlotExists: false })).statusCode).toBe(400);
  });
});

it('reads a slot with a break across midnight in UTC', async () => {
  await stable.addSlot(
    slotOn(monday, '23:00', '02:00', { startTimeUnavailable: '00:00', endTimeUnavailable: '00:30' }),
  );
  expect(await stable.calendar()).toEqual(['03-19 00:00 60 Empty', '03-19 01:30 90 Empty']);
});

it('lays nothing into the hour that summer time skips, but takes a whole day', async () => {
  expect((await stable.addSlot(slotOn('2041-03-31', '01:00', '01:00'))).statusCode).toBe(400);
  await stable.addSlot(slotOn(monday, '23:00', '23:00'));
  await stable.addSlot(slotOn('2041-03-24', '01:30', '02:00'), { ...mondays(3), weekDays: ['SUNDAY'] });
  expect(await stable.calendar()).toEqual(['03-19 00:00 1440 Empty', '03-24 02:30 30 Empty', '04-07 02:30 30 Empty']);
});

describe('conflicts', () => {
  const later = slotOn(monday, '13:00', '14:00');
  let id: string;
  let bookingId: string;
  beforeEach(async () => {
    id = (await stable.addSlot(morning, mondays(2))).json();
    bookingId = (await book(stable.anna, '2041-03-25T09:00:00Z')).json().id;
  });
  const moveSeries = (mode: string) =>
    stable.erik('PUT', `/TimeSlots/series/${mode}`, { id, timeSlot: later, repeaterSettings: mondays(2) });
  const untouched = ['03-25 10:00 45 Pending', '03-25 10:45 75 Empty'];

  it('lists the bookings in the way in UTC and writes nothing', async () => {
    for (const answer of [await moveSeries('conflict_validation'), await remove(id, 'series/conflict_validation')]) {
      expect(answer.statusCode).toBe(409);
      expect(answer.json()).toMatchObject([{ id: bookingId, startTime: '09:00:00', riderName: 'Anna Svensson' }]);
    }
    expect(await stable.calendar()).toEqual(['03-18 10:00 120 Empty', ...untouched]);
  });

  it('leaves booked occurrences alone when only empty ones are to change', async () => {
    await moveSeries('update_only_empty_slots');
    expect(await stable.calendar()).toEqual(['03-18 14:00 60 Empty', ...untouched]);
    await remove(id, 'series/update_only_empty_slots');
    expect(await stable.calendar()).toEqual(untouched);
  });

  it('cancels the bookings when told to, and tells the rider', async () => {
    await moveSeries('cancel_conflict_bookings');
    expect(await stable.calendar()).toEqual(['03-18 14:00 60 Empty', '03-25 14:00 60 Empty']);
    expect((await stable.anna('GET', `/activities/traditional_training/${bookingId}`)).json().status).toBe('cancelled');
    expect((await stable.anna('GET', '/users/me/pending-activities-v2')).json().upcomings).toBe(true);
  });

  it('never writes over another slot', async () => {
    const answer = await stable.addSlot(slotOn(monday, '10:30', '12:00'), {}, 'cancel_conflict_bookings');
    expect([answer.statusCode, answer.json()]).toMatchObject([409, [{ id, timeSlotId: id }]]);
    expect((await stable.addSlot(slotOn(monday, '11:00', '12:00'))).statusCode).toBe(200);
  });
});

describe('a rider’s calendar', () => {
  const offers = async (rider: Caller, wish: string): Promise<Entry[]> =>
    (await rider('GET', `/Calendar/${monday}/slots/${trainerId}/${wish}?${stockholm}`)).json();

  it('cuts the free time into lessons of the wished length, and names nobody', async () => {
    await stable.addSlot(slotOn(monday, '09:00', '12:00', { trainingTypes: ['traditional_training'] }));
    await book(stable.lisa, `${monday}T10:00:00Z`, { duration: 30 });
    const free = await offers(stable.anna, 'traditional_training/45');
    expect(free.map(inBrief)).toEqual(['03-18 10:00 45 Empty', '03-18 11:30 45 Empty', '03-18 12:15 45 Empty']);
    expect(await offers(stable.anna, 'training/45')).toEqual([]);
    const month = await stable.anna(
      'GET',
      `/Calendar/rider/${monday}/${monday}/${trainerId}/traditional_training/45?${stockholm}`,
    );
    expect(month.json()).toEqual({ days: [{ date: monday, events: free, markingTypes: ['EMPTY'] }] });
    expect(month.body).not.toContain('Lisa');
    expect((await stable.days())[0]?.markingTypes).toEqual(['PENDING', 'EMPTY']);
  });

  it('offers a group until it is full, which the trainer sees as one entry', async () => {
    const start = `${monday}T09:00:00Z`;
    const id = (
      await stable.addSlot(slotOn(monday, '09:00', '09:45', { participantType: 'group', maxParticipant: 2 }))
    ).json();
    await book(stable.anna, start);
    expect(await offers(stable.anna, 'traditional_training/45')).toEqual([]);
    expect((await book(stable.anna, start)).json()).toEqual({ error: 'TIME_SLOT_CONFLICT' });
    expect(await offers(stable.lisa, 'traditional_training/45')).toMatchObject([{ id, participants: 1 }]);
    await book(stable.lisa, start);
    expect(await stable.entries()).toMatchObject([{ timeSlotId: id, participantType: 'group', participants: 2 }]);

    const group = async (caller: Caller): Promise<Entry[]> =>
      (await caller('GET', `/activities/group/${start}`)).json();
    expect(await group(stable.anna)).toMatchObject([{ riderName: 'Anna Svensson' }]);
    await stable.erik('POST', '/activities/bulk/decline', {
      activitiesIds: (await group(stable.erik)).map((one) => one.id),
    });
    expect(await group(stable.erik)).toEqual([]);
  });

  it('tells slots that don’t fit from none at all', async () => {
    const check = async (duration: number) =>
      (
        await stable.anna('GET', `/TimeSlots/check-booking/${trainerId}?trainingType=training&duration=${duration}`)
      ).json();
    expect(await check(45)).toEqual({ anySlotExists: true, matchingSlotExists: true });
    expect(await check(240)).toEqual({ anySlotExists: true, matchingSlotExists: false });
    stable.services.database.records.timeSlots = [];
    await stable.addSlot(slotOn('2020-03-16', '09:00', '11:00'));
    expect(await check(45)).toEqual({ anySlotExists: false, matchingSlotExists: false });
  });
});

it('lets nobody but its trainer at a slot', async () => {
  const id = (await stable.addSlot(morning)).json();
  const other = await stable.server.as(expertSignIn);
  const asOwn = { ...morning, trainerId: partnerExpertId };
  const answers = await Promise.all([
    stable.anna('POST', '/TimeSlots/conflict_validation', { timeSlot: morning }),
    other('POST', '/TimeSlots/conflict_validation', { timeSlot: morning }),
    other('GET', `/TimeSlots/${id}`),
    other('PUT', '/TimeSlots/single/conflict_validation', { id, timeSlot: asOwn }),
    other('DELETE', '/TimeSlots/single/conflict_validation', { id, timeslot: asOwn }),
    stable.erik('PUT', '/TimeSlots/single/conflict_validation', { id, timeSlot: asOwn }),
  ]);
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([403, 403, 403, 403, 403, 403]);
});
