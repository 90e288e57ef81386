import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** Names that the bundler makes from the content: what lies under such a name never changes. */
const hashedName = /[.-][0-9a-f]{16,}\./;

/** The built web app. Addresses that are no file open its one page. */
export async function serveWebApp(app: FastifyInstance, folder: string): Promise<void> {
  await app.register(fastifyStatic, {
    root: folder,
    decorateReply: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (response, path) => {
      response.setHeader('cache-control', hashedName.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  app.setNotFoundHandler((request, reply) => {
    const wantsPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    if (wantsPage)
      return reply.header('cache-control', 'no-cache').sendFile('index.html', folder, { cacheControl: false });
    return reply.code(404).send({ error: `${request.method} ${request.url.split('?')[0]} does not exist` });
  });
}
