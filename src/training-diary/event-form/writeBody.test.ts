import type { HorseEventRecord } from '@/core/api';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { timeZoneName } from '@/core/i18n';
import { createPatch } from '../events/createPatch';
import { type EventValues, rulesOf, startingValues } from './eventValues';
import { buildWriteBody } from './writeBody';

const stored: HorseEventRecord = {
  id: 'e',
  horseId: 'h',
  eventType: 'planned',
  start: '2025-03-14T09:30:00Z',
  timeUnspecified: false,
  duration: 45,
  trainingType: 4,
  comment: 'Round the lake',
  privateNotes: 'Tired',
  surfaces: [2],
  packingList: { listId: 'l', customTemplate: null, checkboxes: [true, false], notes: '' },
  recurrence: { recurrenceType: 'weekly', interval: 1, daysOfWeek: ['FRIDAY'], repeatCount: 3, untilDate: null },
  reminderSettings: {
    daysBefore: 0,
    timeHours: 0,
    pushNotificationShouldBeSent: false,
    emailShouldBeSent: true,
    smsShouldBeSent: false,
    timeZoneName,
  },
  completedQuestionnaire: { WithRatingAnswer: [{ questionId: 1, answeredValue: 3 }] },
};

const questionnaires = {
  4: {
    regularQuestions: null,
    riderRatingQuestions: [{ id: 1, type: 'WithRatingAnswer' as const, questionWording: '' }],
  },
};

const bodyOf = (isLoggedEvent: boolean, changes: Partial<EventValues> = {}, event = stored) =>
  buildWriteBody({ ...startingValues(event), ...changes }, { isLoggedEvent, horsesIds: ['h'], questionnaires });

const patchOf = (
  isLoggedEvent: boolean,
  changes: Partial<EventValues> = {},
  { hasPrivateNotes = true, event = stored } = {},
) => {
  const body = bodyOf(isLoggedEvent, changes, event);
  return body && createPatch(event, body, { hasPrivateNotes });
};

beforeEach(() => setTimeZone('Europe/Stockholm'));

it.each(['Europe/Stockholm', 'America/Los_Angeles', 'Pacific/Auckland'])(
  'an event that is opened and saved in %s changes nothing',
  (zone) => {
    setTimeZone(zone);
    expect([patchOf(true), patchOf(false)]).toEqual([{ horsesIds: ['h'] }, { horsesIds: ['h'] }]);
  },
);

const wholeDayInSweden: HorseEventRecord = {
  ...stored,
  start: '2025-03-13T23:00:00Z',
  timeUnspecified: true,
  reminderSettings: stored.reminderSettings && { ...stored.reminderSettings, timeZoneName: 'Europe/Stockholm' },
};

it.each(['Europe/London', 'Europe/Helsinki'])(
  'a new comment from %s moves neither a whole day that was planned in Sweden nor its reminder',
  (zone) => {
    setTimeZone(zone);
    const event = wholeDayInSweden;
    expect(patchOf(false, { comment: 'Bring the passport' }, { event })).toEqual({
      horsesIds: ['h'],
      comment: 'Bring the passport',
    });
    expect(patchOf(false, { startTime: { hour: 10, minute: 0 } }, { event })).toHaveProperty('start');
  },
);

const { reminderSettings } = startingValues(stored);
const laterReminder = { reminderSettings: { ...reminderSettings, timeHours: 18 } };

it.each([
  ['reminder', 'Europe/Stockholm', laterReminder, undefined],
  ['reminder', 'America/Los_Angeles', laterReminder, '2025-03-14T07:00:00Z'],
  ['recurrence', 'America/Los_Angeles', { recurrence: null }, '2025-03-14T07:00:00Z'],
])('a new %s from %s counts from the day that was planned in Sweden', (_, zone, changes, start) => {
  setTimeZone(zone);
  expect(patchOf(false, changes, { event: wholeDayInSweden })?.start).toBe(start);
});

it.each([
  ['without a time', '2025-03-14', null, '2025-03-13T23:00:00Z'],
  ['on the day when the clocks go forward', '2025-03-30', { hour: 9, minute: 5 }, '2025-03-30T07:05:00Z'],
])('sends the start %s', (_, day, startTime, start) => {
  const body = bodyOf(false, { startDate: new Date(`${day}T00:00`), startTime });
  expect(body).toMatchObject({ start, timeUnspecified: startTime === null });
});

it('sends the fields of its own kind alone', () => {
  const keysOf = (isLoggedEvent: boolean) => Object.keys(bodyOf(isLoggedEvent) ?? {});
  const onlyIn = (isLoggedEvent: boolean) =>
    keysOf(isLoggedEvent).filter((key) => !keysOf(!isLoggedEvent).includes(key));
  expect(onlyIn(true)).toEqual(['surfaces', 'completedQuestionnaire']);
  expect(onlyIn(false)).toEqual(['timeUnspecified', 'reminderSettings', 'recurrence']);
});

it('takes a reminder away that is switched off, and the answers of another type', () => {
  const { reminderSettings } = startingValues(stored);
  expect(patchOf(false, { reminderSettings: { ...reminderSettings, enabled: false } })).toHaveProperty(
    'reminderSettings',
    null,
  );
  expect(patchOf(true, { trainingType: 34 })).toHaveProperty('completedQuestionnaire', { WithRatingAnswer: [] });
});

it("doesn't blank private notes that the person can't see", () => {
  expect(patchOf(true, { privateNotes: '' })).toHaveProperty('privateNotes', '');
  expect(patchOf(true, { privateNotes: '' }, { hasPrivateNotes: false })).not.toHaveProperty('privateNotes');
});

const silent = { ...reminderSettings, enabled: false, emailShouldBeSent: false };

it.each<[Partial<EventValues>, string[], string[]]>([
  [{}, [], []],
  [{ startTime: null }, ['startTime'], []],
  [{ reminderSettings: silent }, [], ['reminderSettings']],
  [{ trainingType: null, duration: null }, ['trainingType', 'duration'], ['trainingType', 'duration']],
])('%j breaks the rules of a logged event on %j, of a planned one on %j', (changes, ofLogged, ofPlanned) => {
  const broken = [true, false].map((isLogged) =>
    Object.keys(rulesOf(isLogged)({ ...startingValues(stored), ...changes })),
  );
  expect(broken).toEqual([ofLogged, ofPlanned]);
});

it('opens an event without a length with an hour', () => {
  expect(bodyOf(true, {}, { ...stored, duration: 0 })?.duration).toBe(60);
});
