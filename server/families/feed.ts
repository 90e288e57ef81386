import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { achievementsOf } from '../database/achievements/obtained';
import { nearestOf } from '../database/bookings/nearest';
import type { Booking } from '../database/bookings/records';
import { sessionStats } from '../database/bookings/sessionStats';
import { startOfThisWeek } from '../database/localTime';
import type { Language } from '../database/people/records';
import { trainerRecord } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { languageOf, originOf, signedIn, timeZoneOf } from '../http/request';
import { type Interest, interests } from '../reference/people';
import { quoteOfTheDay } from '../reference/quotes';
import type { Services } from '../services';
import { bookingsOf } from './bookings/access';

const bookingsBeforeRating = 3;

const isFinished = ({ status }: Booking) => status === 'finished';

const discipline = ({ id, name, shortDescription, cover }: Interest, language: Language, origin: string) => ({
  id,
  displayName: name[language],
  coverPicture: `${origin}/pictures/${cover}`,
  shortDescription: shortDescription[language],
  longDescription: shortDescription[language],
});

/** What the home feed shows. */
export const feed =
  ({ database, settings }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const trainers = () => database.records.accounts.filter(({ type }) => type === 'Trainer');

    app.get('/HeaderBanner/v2', async () => ({ banner: settings.headerBanner }));

    app.get('/quote', async (request) => ({ quote: quoteOfTheDay(languageOf(request)) }));

    app.get('/achievements', async (request) =>
      achievementsOf(database, signedIn(request), languageOf(request), originOf(request)),
    );

    app.get('/userStats', async (request) => {
      const account = signedIn(request);
      const list = achievementsOf(database, account, languageOf(request), originOf(request));
      const obtained = list.flatMap(({ obtained: date }) => (date ? [Date.parse(date)] : []));
      return {
        sessions: sessionStats(bookingsOf(database, account), timeZoneOf(request)),
        achievements: {
          obtained: obtained.length,
          total: list.length,
          obtainedThisWeek: obtained.filter((date) => date >= startOfThisWeek(timeZoneOf(request))).length,
        },
        nearestSlots: account.type === 'Trainer' ? nearestOf(database, account.id, timeZoneOf(request)) : null,
      };
    });

    app.get('/AppRating/summary', async (request) => ({
      shouldBeRequested: bookingsOf(database, signedIn(request)).filter(isFinished).length >= bookingsBeforeRating,
    }));

    app.get('/interests', async (request) =>
      interests.map((interest) => ({
        ...discipline(interest, languageOf(request), originOf(request)),
        showInRegistration: interest.showInRegistration,
      })),
    );

    app.get('/suggestion/disciplines', async (request) =>
      interests
        .filter(({ showInRegistration }) => showInRegistration)
        .map((interest) => discipline(interest, languageOf(request), originOf(request))),
    );

    const InterestId = Type.Object({ interestId: Type.String() });

    app.get('/suggestion/disciplines/:interestId', { schema: { params: InterestId } }, async (request) => {
      const interest = interests.find(({ id }) => String(id) === request.params.interestId);
      if (!interest) throw refuse(404, 'DISCIPLINE_DOES_NOT_EXIST');
      return {
        discipline: discipline(interest, languageOf(request), originOf(request)),
        featuredTrainers: trainers()
          .slice(0, 3)
          .map((trainer) => trainerRecord(database, trainer, readerOf(request))),
        featuredVideos: [],
      };
    });
  };
