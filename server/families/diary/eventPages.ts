import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { HorseEvent } from '../../database/diary/records';
import { eventSummary } from '../../database/diary/views';
import { horseFor } from '../../database/horses/access';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { momentIn } from '../../http/request';
import type { Services } from '../../services';

const pageSize = 50;

/** A token names the last event's place, not a count: the period moves with the clock, and events come and go. */
const placeOf = ({ start, id }: HorseEvent) => `${start} ${id}`;

function placeIn(token: string): string {
  const place = Buffer.from(token, 'base64url').toString();
  if (!/^\d{4}-\S+Z \S+$/.test(place)) throw refuse(400, 'INVALID_CONTINUATION_TOKEN');
  return place;
}

const liesMostlyAhead = (from?: string, to?: string) =>
  from !== undefined && to !== undefined && (Date.parse(from) + Date.parse(to)) / 2 > Date.now();

/** One horse's events, a page at a time: a coming period from its first event on, any other from its last one back. */
export const eventPages =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const querystring = Type.Object({
      horseId: Type.String(),
      from: Type.Optional(Type.String()),
      to: Type.Optional(Type.String()),
      ct: Type.Optional(Type.String()),
    });

    app.get('/trainingDiary/eventsForCertainHorse', { schema: { querystring } }, async (request) => {
      const { query } = request;
      const reader = readerOf(request);
      const horse = horseFor(database, query.horseId, reader.account);
      const [from, to] = [query.from, query.to].map((text) => (text ? momentIn(text) : undefined));
      const passed = query.ct && placeIn(query.ct);
      const isForward = liesMostlyAhead(from, to);
      const follows = (place: string, other: string) => (isForward ? place > other : place < other);

      const remaining = database.records.horseEvents
        .filter(({ horseId, start }) => horseId === horse.id && (!from || start >= from) && (!to || start <= to))
        .map((event) => ({ event, place: placeOf(event) }))
        .filter(({ place }) => !passed || follows(place, passed))
        .sort((one, other) => (follows(one.place, other.place) ? 1 : -1));
      const last = remaining.length > pageSize ? remaining[pageSize - 1] : undefined;
      return {
        events: remaining.slice(0, pageSize).map(({ event }) => eventSummary(database, event, reader)),
        continuationToken: last && Buffer.from(last.place).toString('base64url'),
      };
    });
  };
