import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { achievementsOf } from '../database/achievements/obtained';
import type { Account, Language } from '../database/people/records';
import { trainerRecord } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { languageOf, originOf, signedIn } from '../http/request';
import { type Interest, interests } from '../reference/people';
import type { Services } from '../services';

const weekMs = 7 * 24 * 3_600_000;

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

    app.get('/quote', async (request) => ({
      quote: {
        text: { en: 'The horse is your mirror.', sv: 'Hästen är din spegel.' }[languageOf(request)],
        author: '',
      },
    }));

    app.get('/achievements', async (request) =>
      achievementsOf(database, signedIn(request), languageOf(request), originOf(request)),
    );

    app.get('/userStats', async (request) => {
      const account = signedIn(request);
      const list = achievementsOf(database, account, languageOf(request), originOf(request));
      const obtained = list.flatMap(({ obtained: date }) => (date ? [Date.parse(date)] : []));
      return {
        sessions: sessionStats(account),
        achievements: {
          obtained: obtained.length,
          total: list.length,
          obtainedThisWeek: obtained.filter((date) => date > Date.now() - weekMs).length,
        },
        nearestSlots: null,
      };
    });

    app.get('/AppRating/summary', async () => ({ shouldBeRequested: false }));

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

    app.get('/topics', async () => ({ topics: [], hasMore: false }));
    app.get('/topics/saved', async () => []);
    app.get('/topics/for-premium', async () => ({ topics: [] }));
    app.get('/topics/interests', async (request) => {
      const { rider } = signedIn(request);
      return {
        interests: interests.map(({ id, name, colorCode }) => ({
          id,
          displayName: name[languageOf(request)],
          colorCode,
          isSelected: rider.interests.includes(id),
        })),
      };
    });
  };

/** Nobody can book lessons yet, so there are none to count. */
function sessionStats({ type }: Account) {
  if (type === 'Trainer') return null;
  return { weekMinutes: 0, monthMinutes: 0, totalMinutes: 0, upcomingSessionsCount: 0, completedSessionsCount: 0 };
}
