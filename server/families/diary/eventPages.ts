import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { HorseEvent } from '../../database/diary/records';
import { eventSummary } from '../../database/diary/views';
import { horseFor } from '../../database/horses/access';
import { pageAfter } from '../../http/pageAfter';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { momentIn } from '../../http/request';
import type { Services } from '../../services';

const pageSize = 50;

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
      const events = database.records.horseEvents.filter(
        ({ horseId, start }) => horseId === horse.id && (!from || start >= from) && (!to || start <= to),
      );
      const { page, continuationToken } = pageAfter(events, placeOf, {
        size: pageSize,
        token: query.ct && placeIn(query.ct),
        isAscending: liesMostlyAhead(from, to),
      });
      return {
        events: page.map((event) => eventSummary(database, event, reader)),
        continuationToken: continuationToken && Buffer.from(continuationToken).toString('base64url'),
      };
    });
  };
