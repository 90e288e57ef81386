/*
 * Registers the routes that make, read, change and delete a horse's diary events, both logged and
 * planned. Request bodies become event fields through loggedChanges or plannedChanges, and
 * permitted then filters those fields for the horse concerned. The creation routes share create,
 * which checks the horses first and then extends database.records.horseEvents in one step. The
 * other routes look the event up with eventFor under the signed-in account and assign to it, or
 * hand it on to changePlan or removeEvents.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { gatherAnalyses } from '../../database/analyses/diaryDays';
import { eventFor, newEvent, removeEvents } from '../../database/diary/events';
import type { HorseEvent } from '../../database/diary/records';
import { laterInSeries, seriesFrom } from '../../database/diary/series';
import { eventRecord, trainingTypeIcon } from '../../database/diary/views';
import { allowedActions, horseFor } from '../../database/horses/access';
import { minute } from '../../database/time';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { languageOf, listOf, originOf, signedIn, timeZoneOf } from '../../http/request';
import { surfaces, trainingTypes } from '../../reference/horses';
import { questionnairesIn } from '../../reference/questionnaires';
import { named } from '../../reference/texts';
import type { Services } from '../../services';
import { changePlan } from './changePlan';
import {
  checkReminder,
  LoggedChanges,
  loggedChanges,
  NewLoggedEvent,
  NewPlannedEvent,
  PlannedChanges,
  plannedChanges,
} from './eventBodies';

/**
 * The training type that the track route gives to its ride.
 */
const hacking = 4;
const params = Type.Object({ eventId: Type.String() });

type NewEventBody = Static<typeof NewLoggedEvent | typeof NewPlannedEvent>;
type EventRequest = FastifyRequest<{ Params: Static<typeof params> }>;

/** One event: make, read, change, delete. */
export const horseEvents =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;

    /** The private notes of somebody who has no right to them are passed over. */
    const permitted = (request: FastifyRequest, horseId: string, changes: Partial<HorseEvent>) => {
      const account = signedIn(request);
      const { privateNotes: _privateNotes, ...others } = changes;
      // The right is asked for per horse, so in one request for two horses the notes may stay on
      // one event and be left off the other.
      return allowedActions(database, horseFor(database, horseId, account), account).privateNotes ? changes : others;
    };

    /** For all the horses or for none. Answers with the first event. */
    const create = (
      request: FastifyRequest,
      eventType: HorseEvent['eventType'],
      body: NewEventBody,
      fields: Partial<HorseEvent>,
    ) => {
      const { start, duration, trainingType } = body;
      // horsesIds wins whenever it is present, even when empty; horseId counts only when it is
      // absent. The Set drops repeats, so ['a', 'a', 'b'] makes events for a and b.
      const events = [...new Set(body.horsesIds ?? listOf(body.horseId))].flatMap((horseId) => {
        // Called for its refusal alone. A throw here leaves the whole flatMap before anything is
        // stored, which is what keeps the request all or nothing.
        horseFor(database, horseId, signedIn(request), 'createEvents');
        // The permitted fields are spread last, so they win over the plain values above them when
        // both carry the same key.
        const event = newEvent({
          horseId,
          eventType,
          start,
          duration,
          trainingType,
          ...permitted(request, horseId, fields),
        });
        // The reminder is checked on the finished event, once the permitted fields are in it, and
        // before a series is made from it.
        checkReminder(event);
        return seriesFrom(event, timeZoneOf(request));
      });
      const [first] = events;
      // Reached with no horse named at all, for example with an empty horsesIds.
      if (!first) throw refuse(400, 'HORSE_IS_MISSING');
      // The only write in create, after each horse has passed. concat builds a new array, so a
      // reference to the old one taken earlier does not see the new events.
      database.records.horseEvents = database.records.horseEvents.concat(events);
      return first;
    };

    // Without an eventType both kinds are accepted, which the conversion route relies on.
    const eventToChange = (request: EventRequest, eventType?: HorseEvent['eventType']) => {
      const event = eventFor(database, request.params.eventId, signedIn(request), 'updateEvents');
      if (eventType && event.eventType !== eventType) throw refuse(400, 'WRONG_EVENT_TYPE');
      return event;
    };

    // The icon of each training type is taken out and replaced by a full address built on the
    // origin of this request.
    app.get('/trainingDiary/event/creation-parameters', async (request) => {
      const language = languageOf(request);
      return {
        surfaceTypes: named(surfaces, language),
        trainingTypes: named(trainingTypes, language).map(({ icon, ...type }) => ({
          ...type,
          iconUrl: trainingTypeIcon(icon, originOf(request)),
        })),
        questionnaires: questionnairesIn(language),
      };
    });

    app.post('/trainingDiary/event/logged', { schema: { body: NewLoggedEvent } }, async (request) => {
      const event = create(request, 'logged', request.body, loggedChanges(request.body));
      const { marnfeldDate } = request.body;
      // Needs the event that create has just made, so it cannot move above that call.
      if (marnfeldDate) gatherAnalyses(database, signedIn(request), marnfeldDate, event);
      return eventRecord(database, event, readerOf(request));
    });

    // The answer describes one event, even when the body named several horses or the event
    // repeats.
    app.post('/trainingDiary/event/planned', { schema: { body: NewPlannedEvent } }, async (request) =>
      eventRecord(database, create(request, 'planned', request.body, plannedChanges(request.body)), readerOf(request)),
    );

    app.post(
      '/trainingDiary/event/planned/track',
      { schema: { querystring: Type.Object({ horseId: Type.String() }) } },
      async (request) => {
        // The event form knows no seconds.
        const start = new Date(Math.floor(Date.now() / minute) * minute).toISOString();
        // The start is rounded down to the full minute: 10:15:42.300 becomes 10:15:00.000.
        const ride = { horseId: request.query.horseId, start, duration: 60, trainingType: hacking };
        return { id: create(request, 'planned', ride, {}).id };
      },
    );

    // Names no particular right, unlike the lookups for changing and deleting.
    app.get('/trainingDiary/event/v2/:eventId', { schema: { params } }, async (request) =>
      eventRecord(database, eventFor(database, request.params.eventId, signedIn(request)), readerOf(request)),
    );

    app.patch('/trainingDiary/event/logged/:eventId', { schema: { params, body: LoggedChanges } }, async (request) => {
      const event = eventToChange(request, 'logged');
      // Rights are taken from the horse of the event itself, not from anything in the body.
      Object.assign(event, permitted(request, event.horseId, loggedChanges(request.body)));
      return {};
    });

    app.patch(
      '/trainingDiary/event/planned/:eventId',
      { schema: { params, body: PlannedChanges } },
      async (request) => {
        const event = eventToChange(request, 'planned');
        const changes = permitted(request, event.horseId, plannedChanges(request.body));
        // A missing flag counts as false, so only this one event is meant unless the body says
        // true.
        const laterToo = request.body.updateSubsequentToo === true;
        await changePlan(services, event, changes, { laterToo, timeZone: timeZoneOf(request) });
        return {};
      },
    );

    app.post(
      '/trainingDiary/event/planned/:eventId/convert-to-logged',
      { schema: { params, body: LoggedChanges } },
      async (request) => {
        // It may be logged already: the app asks again when an answer got lost.
        const event = eventToChange(request);
        // The constants come last and override whatever the body brought. Sending the same request
        // twice therefore ends in the same state: a logged event without reminder, recurrence or
        // series.
        Object.assign(event, permitted(request, event.horseId, loggedChanges(request.body)), {
          eventType: 'logged',
          timeUnspecified: false,
          reminderSettings: null,
          recurrence: null,
          seriesId: undefined,
        } satisfies Partial<HorseEvent>);
        return {};
      },
    );

    app.delete('/trainingDiary/event/:eventId', { schema: { params } }, async (request) => {
      // removeEvents takes a list, so a single event goes in as a list of one and the rest of its
      // series is not touched here.
      await removeEvents(services, [eventFor(database, request.params.eventId, signedIn(request), 'deleteEvents')]);
      return {};
    });

    app.delete('/trainingDiary/event/sequence/:eventId', { schema: { params } }, async (request) => {
      const event = eventFor(database, request.params.eventId, signedIn(request), 'deleteEvents');
      // The named event is added by hand in front of the later ones; events earlier in the series
      // are not passed on.
      await removeEvents(services, [event, ...laterInSeries(database, event)]);
      return {};
    });
  };
