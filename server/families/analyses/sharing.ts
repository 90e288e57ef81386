import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { analysisFor, findAnalysis, hasSentAnalysis, ownAnalysis } from '../../database/analyses/access';
import { studentRecord } from '../../database/analyses/views';
import { personIn } from '../../database/people/personIn';
import type { Account } from '../../database/people/records';
import { renderPage } from '../../hosted/site';
import { escapeHtml } from '../../http/escapeHtml';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { anonymous, languageOf, originOf, signedIn, signedInTrainer } from '../../http/request';
import type { Services } from '../../services';
import { bookingsOf } from '../bookings/access';
import { base, params } from './schemas';

const mostResults = 50;
const sentTitle = { en: 'has sent you an analysis', sv: 'har skickat en analys till dig' };

const Link = Type.Object({ title: Type.String({ maxLength: 200 }), description: Type.String({ maxLength: 2000 }) });

/** With a student, or by a link with anybody. */
export const sharing =
  ({ database, push }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const riders = (request: FastifyRequest, fits: (rider: Account, trainer: Account) => boolean) => {
      const trainer = signedInTrainer(request);
      const reader = readerOf(request);
      return database.records.accounts
        .filter((account) => account.type === 'Rider' && fits(account, trainer))
        .sort((one, other) => one.name.localeCompare(other.name, reader.language))
        .map((rider) => studentRecord(rider, reader));
    };

    const wasSentOne = (rider: Account, trainer: Account) => hasSentAnalysis(database, trainer.id, rider.id);
    const hasBooked = (rider: Account, trainer: Account) =>
      bookingsOf(database, trainer).some(({ riderId }) => riderId === rider.id);

    app.get(`${base}/share/students`, async (request) => ({
      students: riders(request, (rider, trainer) => hasBooked(rider, trainer) || wasSentOne(rider, trainer)),
    }));

    app.get(`${base}/share/analytics-students`, async (request) => ({ students: riders(request, wasSentOne) }));

    app.get(
      `${base}/share/search-users`,
      { schema: { querystring: Type.Object({ q: Type.String() }) } },
      async (request) => {
        const wanted = request.query.q.trim().toLowerCase();
        const fits = ({ name, email }: Account) =>
          wanted !== '' && [name, email].some((text) => text.toLowerCase().includes(wanted));
        return { results: riders(request, fits).slice(0, mostResults) };
      },
    );

    app.post(
      `${base}/:analysisId/share/access`,
      { schema: { params, body: Type.Object({ userId: Type.String() }) } },
      async (request) => {
        const trainer = signedInTrainer(request);
        const analysis = ownAnalysis(database, request.params.analysisId, trainer);
        const student = personIn(database, 'Rider', request.body.userId);
        // Horse and event were the former student's.
        Object.assign(analysis, { sharedWithId: student.id, horseId: null, eventId: null });
        push.sendToUser(student, {
          title: `${trainer.name} ${sentTitle[student.language]}`,
          body: analysis.name,
          additionalData: { analysisId: analysis.id },
          launchURL: 'tovanik://korvane-analytics/list',
        });
        return {};
      },
    );

    app.post(`${base}/:analysisId/share/social`, { schema: { params, body: Link } }, async (request) => {
      const { id: analysisId } = analysisFor(database, request.params.analysisId, signedIn(request));
      const { title, description } = request.body;
      const key = randomUUID();
      database.records.analysisLinks.push({ key, analysisId, title, description });
      return { url: `${originOf(request)}/shared-analysis/${key}` };
    });

    app.get(
      '/shared-analysis/:key',
      { ...anonymous, schema: { params: Type.Object({ key: Type.String() }) } },
      async (request, reply) => {
        const link = database.records.analysisLinks.find(({ key }) => key === request.params.key);
        if (!link) throw refuse(404, 'ANALYSIS_DOES_NOT_EXIST');
        const video = findAnalysis(database, link.analysisId)?.video;
        const player = video ? [`<video src="${video.path}" controls playsinline width="100%"></video>`] : [];
        const paragraphs = [...player, escapeHtml(link.description)];
        const page = renderPage({ language: languageOf(request), title: escapeHtml(link.title), paragraphs });
        return reply.type('text/html; charset=utf-8').send(page);
      },
    );
  };
