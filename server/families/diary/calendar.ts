import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { analysisDays } from '../../database/analyses/diaryDays';
import { byStart, onDays } from '../../database/diary/events';
import type { HorseEvent } from '../../database/diary/records';
import { eventSummary } from '../../database/diary/views';
import { horseFor, horsesOf } from '../../database/horses/access';
import { isTimeZone } from '../../database/localTime';
import { day } from '../../database/time';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { listOf, signedIn } from '../../http/request';
import type { Services } from '../../services';

const Horses = Type.Object({
  h: Type.Optional(Type.Union([Type.String(), Type.Array(Type.String())])),
  allMyHorses: Type.Optional(Type.Literal('true')),
});

/** The feed names its days by their midnight in UTC. */
function dayIn(text: string): string {
  const named = text.slice(0, 10);
  if (!/^\d{4}-\d\d-\d\d$/.test(named) || Number.isNaN(Date.parse(named))) throw refuse(400, 'INVALID_DATE');
  return named;
}

const isAhead = ({ start, timeUnspecified }: HorseEvent) =>
  Date.parse(start) + (timeUnspecified ? day : 0) > Date.now();

/** Lists of events. */
export const calendar =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const askedHorses = (request: FastifyRequest, horses: Static<typeof Horses>) => {
      const account = signedIn(request);
      const asked = horses.allMyHorses
        ? horsesOf(database, account)
        : listOf(horses.h).map((id) => horseFor(database, id, account));
      return new Set(asked.map(({ id }) => id));
    };

    const summaries = (request: FastifyRequest, ids: Set<string>, fits: (event: HorseEvent) => boolean) => {
      const reader = readerOf(request);
      return database.records.horseEvents
        .filter((event) => ids.has(event.horseId) && fits(event))
        .sort(byStart)
        .map((event) => eventSummary(database, event, reader));
    };

    app.get(
      '/trainingDiary/calendar/:from/:to',
      {
        schema: {
          params: Type.Object({ from: Type.String(), to: Type.String() }),
          querystring: Type.Object({ timeZone: Type.String(), ...Horses.properties }),
        },
      },
      async (request) => {
        const { params, query } = request;
        if (!isTimeZone(query.timeZone)) throw refuse(400, 'UNKNOWN_TIME_ZONE');
        const [from, to, horseIds] = [dayIn(params.from), dayIn(params.to), askedHorses(request, query)];
        return {
          events: summaries(request, horseIds, onDays(from, to, query.timeZone)),
          analyses: analysisDays(database, signedIn(request), horseIds, from, to),
        };
      },
    );

    /** For each horse, the next event of each training type that has a reminder. */
    app.get(
      '/trainingDiary/event/nearest-scheduled-reminders',
      { schema: { querystring: Horses } },
      async (request) => {
        const horseIds = askedHorses(request, request.query);
        const ahead = summaries(request, horseIds, (event) => event.reminderSettings !== null && isAhead(event));
        const nearest = new Map<string, object>();
        for (const { id, horseId, trainingType, trainingTypeName, start, timeUnspecified } of ahead) {
          const kind = `${horseId} ${trainingType}`;
          if (!nearest.has(kind))
            nearest.set(kind, { id, horseId, trainingType, trainingTypeName, start, timeUnspecified });
        }
        return { scheduledReminders: [...nearest.values()] };
      },
    );
  };
