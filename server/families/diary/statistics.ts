/*
 * Answers with counts and details of one horse's events, grouped by training type or by surface.
 * Each route first gets the horse's events of one kind through eventsOf, which also checks access.
 * Logged events are then narrowed to those since a given moment, and the detailed routes narrow
 * them further to one group. The counting itself is left to the database's statistics functions,
 * so the handlers here choose the events and shape the answer.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import type { HorseEvent } from '../../database/diary/records';
import { countedGroups, eventsOfGroup, type Grouping, groupDetails, hasDetails } from '../../database/diary/statistics';
import { horseFor } from '../../database/horses/access';
import { languageOf, momentIn, signedIn } from '../../http/request';
import type { Services } from '../../services';

const Period = { h: Type.String(), since: Type.String() };
/**
 * Digits only, so Number() on it cannot give NaN.
 */
const Id = Type.String({ pattern: '^[0-9]+$' });

function startedSince(events: HorseEvent[], since: string) {
  const from = momentIn(since);
  // The bound is inclusive: an event that starts exactly at since is counted.
  return events.filter(({ start }) => start >= from);
}

/** What one horse has done, and what is planned for it, in numbers. */
export const statistics =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const eventsOf = (request: FastifyRequest, horseId: string, kind: HorseEvent['eventType']) => {
      // Runs before any event is read, so a refusal for this horse ends the request without a
      // count.
      const { id } = horseFor(database, horseId, signedIn(request));
      return database.records.horseEvents.filter((event) => event.horseId === id && event.eventType === kind);
    };

    const details = (request: FastifyRequest, query: { h: string; since: string }, grouping: Grouping, id: number) => {
      // Kind and horse first, then the period; the group comes last, in the call below.
      const events = startedSince(eventsOf(request, query.h, 'logged'), query.since);
      return groupDetails(eventsOfGroup(events, grouping, id), grouping, languageOf(request));
    };

    app.get(
      '/trainingDiary/stats/planned/type',
      { schema: { querystring: Type.Object({ h: Type.String() }) } },
      async (request) => {
        // There is no period for planned events, so both counts in the answer are the same number.
        const events = eventsOf(request, request.query.h, 'planned');
        const groups = countedGroups(events, 'type', languageOf(request));
        return {
          matchingEventsCount: events.length,
          allEventsCount: events.length,
          groups: groups.map((group) => ({ ...group, hasDetailed: false })),
        };
      },
    );

    app.get(
      '/trainingDiary/stats/logged/:grouping',
      {
        schema: {
          params: Type.Object({ grouping: Type.Union([Type.Literal('type'), Type.Literal('surface')]) }),
          querystring: Type.Object(Period),
        },
      },
      async (request) => {
        // The schema admits just 'type' and 'surface'; any other word in the path is rejected
        // before this handler runs.
        const { grouping } = request.params;
        // Kept apart from matching because allEventsCount ignores the period.
        const all = eventsOf(request, request.query.h, 'logged');
        // Grouped by surface, events without one are dropped. With three events in the period, one
        // of them without a surface, matchingEventsCount is 2; grouped by type it is 3.
        const matching = startedSince(all, request.query.since).filter(
          ({ surfaces }) => grouping === 'type' || surfaces.length > 0,
        );
        // hasDetailed is worked out from the matching events, so older answers outside the period
        // do not make a group look detailed.
        return {
          matchingEventsCount: matching.length,
          allEventsCount: all.length,
          groups: countedGroups(matching, grouping, languageOf(request)).map((group) => ({
            ...group,
            hasDetailed: hasDetails(eventsOfGroup(matching, grouping, group.id), grouping),
          })),
        };
      },
    );

    // The id arrives as text and is turned into a number for the grouping, '34' into 34.
    app.get(
      '/trainingDiary/stats/v2/logged/type/detailed',
      { schema: { querystring: Type.Object({ ...Period, typeId: Id }) } },
      async (request) => details(request, request.query, 'type', Number(request.query.typeId)),
    );

    app.get(
      '/trainingDiary/stats/v2/logged/surface/detailed',
      { schema: { querystring: Type.Object({ ...Period, surfaceId: Id }) } },
      async (request) => details(request, request.query, 'surface', Number(request.query.surfaceId)),
    );
  };
