import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { renderPage } from '../hosted/site';
import { anonymous, originOf } from '../http/request';
import type { Services } from '../services';

const PAGE = '/hosted/courses';

const Tokens = Type.Object({ accessToken: Type.Optional(Type.String()) });

/** The rider's page of digital courses. It leaves the refresh token alone: a renewal would sign the app out. */
export const courses =
  ({ signIns }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/digital-courses/profile/url', anonymous, async (request) => ({
      coursesProfileUrl: `${originOf(request)}${PAGE}`,
    }));

    app.get(PAGE, { ...anonymous, schema: { querystring: Tokens } }, async ({ query }, reply) => {
      const isSignedIn = signIns.sessionOf(query.accessToken ?? '') !== undefined;
      const text = isSignedIn
        ? 'Du är inloggad. Här visas dina kurser när du har köpt någon.'
        : 'Öppna sidan från din profil i appen för att logga in.';
      return reply
        .code(isSignedIn ? 200 : 401)
        .headers({ 'Cache-Control': 'no-store', 'Referrer-Policy': 'no-referrer' })
        .type('text/html; charset=utf-8')
        .send(renderPage({ language: 'sv', title: 'Digitala kurser', paragraphs: [text] }));
    });
  };
