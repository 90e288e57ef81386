import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyReply } from 'fastify';
import { conflictEntries } from '../../database/bookings/entries';
import type { TimeSlot } from '../../database/bookings/records';
import { Schedule } from '../../database/bookings/schedule';
import { dayOfSlot, daysOfSeries, movedToDay, thisAndLater } from '../../database/bookings/slots';
import { overlap, spanOf, workingSpans } from '../../database/bookings/spans';
import { isOpen } from '../../database/bookings/status';
import type { Account } from '../../database/people/records';
import { refuse } from '../../http/refusal';
import { signedInTrainer } from '../../http/request';
import { maybe, oneOf } from '../../http/schemas';
import type { Services } from '../../services';
import { notify } from './notices';
import { RepeaterBody, readRepetition, readSlot, SlotBody, writeSlot } from './slotBodies';

const Mode = oneOf('conflict_validation', 'cancel_conflict_bookings', 'update_only_empty_slots');
const Change = Type.Object({ scope: oneOf('single', 'series'), mode: Mode });
const Creation = Type.Object({ timeSlot: SlotBody, repeaterSettings: maybe(RepeaterBody) });
const Edit = Type.Object({ id: Type.String(), ...Creation.properties });
const Removal = Type.Object({ id: Type.String(), timeslot: Type.Object({ trainerId: Type.String() }) });

interface Replacement extends Static<typeof Change> {
  trainer: Account;
  before: TimeSlot[];
  after: TimeSlot[];
}

/** The occurrences that a slot and its settings make, in place of those before. A day that stays keeps its id. */
function occurrencesOf(slot: TimeSlot, settings: Static<typeof Creation>['repeaterSettings'], before: TimeSlot[]) {
  const known = before[0]?.series?.repetition ?? null;
  const repetition = settings ? readRepetition(settings, slot.timeZone) : known;
  if (!repetition) return [{ ...slot, id: before[0]?.id ?? slot.id }];

  const times = settings?.reps ?? before.length;
  const ids = new Map(before.toReversed().map((old) => [dayOfSlot(old), old.id]));
  // An unchanged repetition must not bring back the days that were deleted one by one.
  const isUnchanged = isDeepStrictEqual(repetition, known) && (repetition.lastDay !== null || times === before.length);
  const days = isUnchanged ? [...ids.keys()].sort() : daysOfSeries(dayOfSlot(slot), repetition, times);
  const series = { id: before[0]?.series?.id ?? randomUUID(), repetition };
  const occurrences = days.map((day) => ({ ...movedToDay(slot, day), id: ids.get(day) ?? randomUUID(), series }));
  // Nothing is left of one in the hour that the change to summer time skips.
  return occurrences.filter(({ start, end }) => start < end);
}

export const timeSlots =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;

    const mustBeOwn = (trainer: Account, { trainerId }: { trainerId: string }) => {
      if (trainerId !== trainer.id) throw refuse(403, 'NOT_YOUR_TIME_SLOT');
    };

    const ownSlot = (trainer: Account, id: string) => {
      const slot = database.records.timeSlots.find((stored) => stored.id === id);
      if (!slot) throw refuse(404, 'TIME_SLOT_DOES_NOT_EXIST');
      mustBeOwn(trainer, slot);
      return slot;
    };

    /** Writes, and gives what stood in the way when it didn't. */
    const replace = ({ trainer, scope, mode, before, after }: Replacement) => {
      if (mode === 'update_only_empty_slots' && scope !== 'series') throw refuse(400, 'ONLY_FOR_A_SERIES');
      const schedule = new Schedule(database, trainer.id);
      const lessonsIn = (slots: TimeSlot[]) =>
        schedule.lessonsDuring(slots.flatMap(workingSpans)).filter(({ bookings }) => bookings.some(isOpen));

      const spared = mode === 'update_only_empty_slots' ? [...before, ...after] : [];
      const sparedDays = new Set(spared.filter((slot) => lessonsIn([slot]).length > 0).map(dayOfSlot));
      const isTouched = (slot: TimeSlot) => !sparedDays.has(dayOfSlot(slot));
      const [removed, added] = [new Set(before.filter(isTouched)), after.filter(isTouched)];

      const kept = database.records.timeSlots.filter((slot) => !removed.has(slot));
      const addedSpans = added.map(spanOf);
      const otherSlots = kept
        .filter(({ trainerId }) => trainerId === trainer.id)
        .map((slot) => ({ ...spanOf(slot), slot }))
        .filter((other) => addedSpans.some((span) => overlap(span, other)));
      const lessons = lessonsIn([...removed, ...added]);
      if (otherSlots.length > 0 || (lessons.length > 0 && mode === 'conflict_validation')) {
        return conflictEntries(database, lessons, otherSlots);
      }

      const cancelled = lessons.flatMap(({ bookings }) => bookings).filter(isOpen);
      for (const booking of cancelled) booking.status = 'cancelled';
      notify(services, trainer, 'cancelled', cancelled);
      database.records.timeSlots = [...kept, ...added];
      return null;
    };

    const write = (reply: FastifyReply, replacement: Replacement) => {
      const conflicts = replace(replacement);
      if (conflicts) return reply.code(409).send(conflicts);
      const { before, after } = replacement;
      const stored = new Set(database.records.timeSlots.map(({ id }) => id));
      const holder = [...before.slice(0, 1), ...after].find(({ id }) => stored.has(id)) ?? before[0];
      return reply.type('application/json').send(JSON.stringify(holder?.id));
    };

    app.get('/TimeSlots/:id', { schema: { params: Type.Object({ id: Type.String() }) } }, async (request) => {
      const slot = ownSlot(signedInTrainer(request), request.params.id);
      return writeSlot(slot, thisAndLater(database, slot));
    });

    app.post(
      '/TimeSlots/:mode',
      { schema: { params: Type.Object({ mode: Mode }), body: Creation } },
      async (request, reply) => {
        const trainer = signedInTrainer(request);
        const { timeSlot, repeaterSettings } = request.body;
        mustBeOwn(trainer, timeSlot);
        const after = occurrencesOf(readSlot(timeSlot), repeaterSettings, []);
        return write(reply, { trainer, scope: 'single', mode: request.params.mode, before: [], after });
      },
    );

    app.put('/TimeSlots/:scope/:mode', { schema: { params: Change, body: Edit } }, async (request, reply) => {
      const trainer = signedInTrainer(request);
      const { id, timeSlot, repeaterSettings } = request.body;
      mustBeOwn(trainer, timeSlot);
      const [slot, changed] = [ownSlot(trainer, id), readSlot(timeSlot)];
      const isSeries = request.params.scope === 'series';
      const before = isSeries ? thisAndLater(database, slot) : [slot];
      const after = isSeries
        ? occurrencesOf(changed, repeaterSettings, before)
        : [{ ...changed, id, series: slot.series }];
      return write(reply, { ...request.params, trainer, before, after });
    });

    app.delete('/TimeSlots/:scope/:mode', { schema: { params: Change, body: Removal } }, async (request, reply) => {
      const trainer = signedInTrainer(request);
      mustBeOwn(trainer, request.body.timeslot);
      const slot = ownSlot(trainer, request.body.id);
      const before = request.params.scope === 'series' ? thisAndLater(database, slot) : [slot];
      return write(reply, { ...request.params, trainer, before, after: [] });
    });
  };
