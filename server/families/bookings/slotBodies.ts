/*
 * Translates between the time slots that the app sends and the stored TimeSlot and Repetition.
 * Reading checks what a schema cannot express, such as a pause that lies within its slot, and
 * refuses with 400; writing goes the other way. Times of day travel in UTC, and the trainer's time
 * zone decides what counts as a whole day and on which day a repetition ends. The slot is read
 * without a series, which is left to the caller.
 */
import { randomUUID } from 'node:crypto';
import { type Static, Type } from '@sinclair/typebox';
import type { Repetition, TimeSlot } from '../../database/bookings/records';
import { dayOfSlot, movedToDay } from '../../database/bookings/slots';
import { isoOf } from '../../database/bookings/spans';
import { isTimeZone, localTimeOf, midnightOf } from '../../database/localTime';
import { day, minute } from '../../database/time';
import { refuse } from '../../http/refusal';
import { momentIn } from '../../http/request';
import { maybe, oneOf } from '../../http/schemas';
import { LessonType } from './schemas';

/**
 * The position is what gets stored, from 0 for MONDAY to 6 for SUNDAY, so a new order would change
 * the meaning of repetitions already saved.
 */
const weekdayNames = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/**
 * Both digits of the hour are required, because readSlot cuts the text at fixed places: '07:05'
 * passes, '7:05' does not.
 */
const UtcTime = Type.String({ pattern: '^([01]\\d|2[0-3]):[0-5]\\d$' });

export const SlotBody = Type.Object({
  trainerId: Type.String(),
  date: Type.String(),
  startTimeAvailable: UtcTime,
  endTimeAvailable: UtcTime,
  startTimeUnavailable: maybe(UtcTime),
  endTimeUnavailable: maybe(UtcTime),
  trainingTypes: Type.Array(LessonType, { minItems: 1 }),
  location: maybe(Type.String()),
  available: Type.Boolean(),
  trainerTimeZoneName: Type.String(),
  participantType: oneOf('individual', 'group'),
  maxParticipant: Type.Integer({ minimum: 1 }),
  message: maybe(Type.String()),
});

export const RepeaterBody = Type.Object({
  enabled: maybe(Type.Boolean()),
  timeInterval: maybe(oneOf('REPEAT_WEEKLY', 'REPEAT_MONTHLY')),
  recurrency: maybe(oneOf('SEVERAL_TIMES', 'UNTIL_DATE')),
  interval: maybe(Type.Integer({ minimum: 1, maximum: 1000 })),
  reps: maybe(Type.Integer({ minimum: 0 })),
  weekDays: maybe(Type.Array(oneOf(...weekdayNames))),
  endDate: maybe(Type.String()),
});

export function readSlot(body: Static<typeof SlotBody>): TimeSlot {
  // Only the day of body.date counts; its time is cut off and startTimeAvailable takes its place.
  // A bare date is parsed as midnight UTC.
  const midnight = Date.parse(momentIn(body.date).slice(0, 10));
  const timeOfDay = (time: string) => (Number(time.slice(0, 2)) * 60 + Number(time.slice(3))) * minute;
  const from = midnight + timeOfDay(body.startTimeAvailable);
  // A time that reads earlier than the start lies beyond midnight in UTC.
  const after = (time: string) => (timeOfDay(time) - timeOfDay(body.startTimeAvailable) + day) % day;
  // From 22:00 to 02:00 gives (120 - 1320 + 1440) % 1440 = 240 minutes. Equal times give 0, which
  // is read as a full day.
  const length = after(body.endTimeAvailable) || day;

  const { startTimeUnavailable: pauseStart, endTimeUnavailable: pauseEnd, trainerTimeZoneName: timeZone } = body;
  // Kept as distances from the start, so that a pause beyond midnight can still be compared with
  // the length.
  const pause = pauseStart && pauseEnd ? { from: after(pauseStart), to: after(pauseEnd) } : null;
  // A slot from 08:00 to 16:00 with a pause from 12:00 to 13:00 passes as 0 < 240 < 300 < 480
  // minutes. A pause that touches either end is refused, and so is one with only a start or only
  // an end.
  const isPauseInside = pause ? 0 < pause.from && pause.from < pause.to && pause.to < length : !pauseStart && !pauseEnd;
  // The time zone has to be checked before the next step calculates with it.
  if (!isPauseInside || !isTimeZone(timeZone)) throw refuse(400, 'INVALID_TIME_SLOT');
  // An hour that the change to summer time skips begins and ends at one moment, and would be read as 24 hours.
  const isWholeDay = isoOf(from) === midnightOf(localTimeOf(from, timeZone).day, timeZone);
  // Equal times are accepted only from midnight to midnight on the trainer's clock: 22:00 to 22:00
  // UTC is right where the clock is two hours ahead, 08:00 to 08:00 is not.
  if (length === day && !isWholeDay) throw refuse(400, 'INVALID_TIME_SLOT');

  return {
    id: randomUUID(),
    trainerId: body.trainerId,
    start: isoOf(from),
    end: isoOf(from + length),
    pause: pause && { start: isoOf(from + pause.from), end: isoOf(from + pause.to) },
    trainingTypes: body.trainingTypes,
    location: body.location ?? '',
    message: body.message ?? '',
    available: body.available,
    participantType: body.participantType,
    maxParticipant: body.participantType === 'group' ? body.maxParticipant : 1,
    timeZone,
    series: null,
  };
}

/**
 * Gives null when repetition is switched off. The number of reps is checked here but is not part
 * of the result, so a caller that needs it must take it from the body.
 */
export function readRepetition(body: Static<typeof RepeaterBody>, timeZone: string): Repetition | null {
  const { enabled, timeInterval, recurrency, interval, reps, weekDays, endDate } = body;
  if (!enabled) return null;
  const unit = timeInterval === 'REPEAT_MONTHLY' ? 'month' : 'week';
  // Going through the table sorts the days and drops repeats: FRIDAY, MONDAY, FRIDAY becomes [0,
  // 4].
  const weekdays = weekdayNames.flatMap((name, index) => (weekDays?.includes(name) ? [index] : []));
  const lastDay = recurrency === 'UNTIL_DATE' && endDate ? localTimeOf(momentIn(endDate), timeZone).day : null;
  // Zero reps counts as no end, just like a missing number or date, and is refused below.
  const hasEnd = recurrency === 'SEVERAL_TIMES' ? reps : lastDay;
  if (!interval || !hasEnd || (unit === 'week' && weekdays.length === 0)) throw refuse(400, 'INVALID_RECURRENCE');
  return { unit, interval, weekdays, lastDay };
}

/**
 * Drops the fraction only when it is zero: 08:00:00.000Z becomes 08:00:00Z.
 */
const withoutFractions = (moment: string) => moment.replace('.000Z', 'Z');
/**
 * Cuts hours and minutes out of an ISO moment, in the form that UtcTime accepts.
 */
const utcTime = (moment: string) => moment.slice(11, 16);

/** The repetition is told from this occurrence on, so that it can be sent back as it is. */
export function writeSlot(slot: TimeSlot, rest: TimeSlot[]) {
  // Whatever is not named here goes out through offer, so a field added to TimeSlot reaches the
  // app unless it is taken out on this line.
  const { id, trainerId, start, end, pause, series, timeZone, ...offer } = slot;
  const repetition = series?.repetition;
  return {
    id,
    timeSlot: {
      trainerId,
      date: withoutFractions(start),
      startTimeAvailable: utcTime(start),
      endTimeAvailable: utcTime(end),
      startTimeUnavailable: pause && utcTime(pause.start),
      endTimeUnavailable: pause && utcTime(pause.end),
      parentId: series?.id ?? null,
      trainerTimeZoneName: timeZone,
      ...offer,
    },
    repeaterSettings: repetition
      ? {
          enabled: true,
          timeInterval: repetition.unit === 'month' ? 'REPEAT_MONTHLY' : 'REPEAT_WEEKLY',
          recurrency: repetition.lastDay ? 'UNTIL_DATE' : 'SEVERAL_TIMES',
          interval: repetition.interval,
          reps: rest.length,
          weekDays: weekdayNames.filter((_, index) => repetition.weekdays.includes(index)),
          endDate: withoutFractions(movedToDay(slot, repetition.lastDay ?? dayOfSlot(rest.at(-1) ?? slot)).start),
        }
      : { enabled: false },
  };
}
