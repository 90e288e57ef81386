/*
 * Answers the small pieces of the home screen from settings, bookings and achievements. The
 * handlers keep no figures between requests; each answer is worked out anew. Where a person
 * matters, signedIn gives the account that is handed on to the database helpers, while the banner
 * and the quote do without one.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { achievementsOf } from '../database/achievements/obtained';
import { nearestOf } from '../database/bookings/nearest';
import type { Booking } from '../database/bookings/records';
import { sessionStats } from '../database/bookings/sessionStats';
import { startOfThisWeek } from '../database/localTime';
import { languageOf, originOf, signedIn, timeZoneOf } from '../http/request';
import { quoteOfTheDay } from '../reference/quotes';
import type { Services } from '../services';
import { bookingsOf } from './bookings/access';

const bookingsBeforeRating = 3;

const isFinished = ({ status }: Booking) => status === 'finished';

/** What the home feed shows. */
export const feed =
  ({ database, settings }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/HeaderBanner/v2', async () => ({ banner: settings.headerBanner }));

    app.get('/quote', async (request) => ({ quote: quoteOfTheDay(languageOf(request)) }));

    app.get('/achievements', async (request) =>
      achievementsOf(database, signedIn(request), languageOf(request), originOf(request)),
    );

    app.get('/userStats', async (request) => {
      const account = signedIn(request);
      const list = achievementsOf(database, account, languageOf(request), originOf(request));
      // An achievement without a date counts as not obtained and drops out here. The others become
      // milliseconds, to be compared with the start of the week below. Ten in the list with four
      // dated give obtained 4 and total 10.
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

    // Two finished bookings give false, three give true; bookings of another status do not count.
    app.get('/AppRating/summary', async (request) => ({
      shouldBeRequested: bookingsOf(database, signedIn(request)).filter(isFinished).length >= bookingsBeforeRating,
    }));
  };
