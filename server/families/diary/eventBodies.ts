import { type Static, Type } from '@sinclair/typebox';
import { type HorseEvent, type Recurrence, weekdays } from '../../database/diary/records';
import { addDays, isTimeZone, localTimeOf, momentOf } from '../../database/localTime';
import { refuse } from '../../http/refusal';
import { Day, maybe } from '../../http/schemas';
import { trainingTypes } from '../../reference/horses';

/** What a person typed comes as a text. */
const Count = Type.Union([Type.Number(), Type.String()]);

const RecurrenceBody = Type.Object({
  recurrenceType: Type.Union([Type.Literal('weekly'), Type.Literal('monthly')]),
  interval: Count,
  daysOfWeek: maybe(Type.Array(Type.Union(weekdays.map((name) => Type.Literal(name))))),
  repeatCount: maybe(Count),
  untilDate: maybe(Type.String({ format: 'date-time' })),
});

const Answer = Type.Object({
  questionId: Type.Integer(),
  answeredValue: Type.Optional(Type.Unknown()),
  answersToOptions: Type.Optional(Type.Array(Type.Object({ optionId: Type.Integer(), answeredValue: Type.Boolean() }))),
});

const common = {
  start: Type.String({ format: 'date-time' }),
  duration: Type.Integer({ minimum: 0 }),
  trainingType: Type.Integer(),
  comment: Type.Optional(Type.String()),
  privateNotes: Type.Optional(Type.String()),
  packingList: maybe(
    Type.Object({
      listId: maybe(Type.String()),
      customTemplate: Type.Optional(Type.Unknown()),
      checkboxes: Type.Array(Type.Boolean()),
      notes: Type.Optional(Type.String()),
    }),
  ),
};

const logged = {
  ...common,
  surfaces: Type.Optional(Type.Array(Type.Integer())),
  completedQuestionnaire: Type.Optional(Type.Record(Type.String(), Type.Array(Answer))),
};

const planned = {
  ...common,
  timeUnspecified: Type.Optional(Type.Boolean()),
  recurrence: maybe(RecurrenceBody),
  reminderSettings: maybe(
    Type.Object({
      daysBefore: Type.Number(),
      timeHours: Type.Number(),
      pushNotificationShouldBeSent: Type.Boolean(),
      emailShouldBeSent: Type.Boolean(),
      smsShouldBeSent: Type.Boolean(),
      timeZoneName: Type.String(),
    }),
  ),
};

/** The questionnaire of new riders names one horse, the diary a list. */
const horses = {
  horseId: Type.Optional(Type.String()),
  horsesIds: Type.Optional(Type.Array(Type.String(), { minItems: 1 })),
};

export const NewLoggedEvent = Type.Object({ ...horses, ...logged, marnfeldDate: maybe(Day) });
export const NewPlannedEvent = Type.Object({ ...horses, ...planned });
export const LoggedChanges = Type.Partial(Type.Object(logged));
export const PlannedChanges = Type.Partial(Type.Object({ ...planned, updateSubsequentToo: Type.Boolean() }));

type Changes = Partial<HorseEvent>;

const thoseGiven = (changes: Changes): Changes =>
  Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined));

function commonChanges(body: Static<typeof LoggedChanges | typeof PlannedChanges>): Changes {
  const { start, duration, trainingType, comment, privateNotes, packingList } = body;
  if (trainingType !== undefined && !trainingTypes.some(({ id }) => id === trainingType))
    throw refuse(400, 'UNKNOWN_TRAINING_TYPE');
  return { start: start && new Date(start).toISOString(), duration, trainingType, comment, privateNotes, packingList };
}

/** What a body sets in a logged event. Its horses are no part of that: an event stays with its horse. */
export function loggedChanges(body: Static<typeof LoggedChanges>): Changes {
  const { surfaces, completedQuestionnaire: answers } = body;
  // The questionnaire of new riders begins its keys with a small letter.
  const completedQuestionnaire =
    answers && Object.fromEntries(Object.entries(answers).map(([type, list]) => [type.replace(/^with/, 'With'), list]));
  return thoseGiven({ ...commonChanges(body), surfaces, completedQuestionnaire });
}

export function plannedChanges(body: Static<typeof PlannedChanges>): Changes {
  const { timeUnspecified, reminderSettings, recurrence } = body;
  return thoseGiven({
    ...commonChanges(body),
    timeUnspecified,
    reminderSettings,
    recurrence: recurrence && readRecurrence(recurrence),
  });
}

function wholeNumber(count: Static<typeof Count>, most: number): number {
  const value = Number(count);
  if (!(value > 0 && value <= most)) throw refuse(400, 'INVALID_RECURRENCE');
  return Math.max(1, Math.floor(value));
}

function readRecurrence(body: Static<typeof RecurrenceBody>): Recurrence {
  const { recurrenceType, repeatCount = null, untilDate = null } = body;
  const daysOfWeek = recurrenceType === 'weekly' ? (body.daysOfWeek ?? []) : null;
  if (daysOfWeek?.length === 0 || (repeatCount === null) === (untilDate === null))
    throw refuse(400, 'INVALID_RECURRENCE');
  return {
    recurrenceType,
    interval: wholeNumber(body.interval, 100),
    daysOfWeek,
    repeatCount: repeatCount === null ? null : wholeNumber(repeatCount, 365),
    untilDate,
  };
}

const isUpTo = (value: number, most: number) => Number.isInteger(value) && value >= 0 && value <= most;

/** A time that has passed is fine: the app's own suggestion, nine o'clock the day before, often has. */
export function checkReminder({ reminderSettings: reminder, start, timeUnspecified }: HorseEvent): void {
  if (!reminder) return;
  const { daysBefore, timeHours, timeZoneName } = reminder;
  if (!isUpTo(daysBefore, 14) || !isUpTo(timeHours, 23) || !isTimeZone(timeZoneName))
    throw refuse(400, 'INVALID_REMINDER_DATE_TIME');
  if (!reminder.pushNotificationShouldBeSent && !reminder.emailShouldBeSent && !reminder.smsShouldBeSent)
    throw refuse(400, 'REMINDER_TYPE_NOT_CHOSEN');
  const day = addDays(localTimeOf(start, timeZoneName).day, -daysBefore);
  // An event without a time lasts until its day ends, and no reminder is due after that.
  if (!timeUnspecified && momentOf({ day, minutes: timeHours * 60 }, timeZoneName) > start)
    throw refuse(400, 'REMINDER_LATER_THAN_START');
}
