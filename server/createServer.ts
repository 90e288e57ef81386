import cors from '@fastify/cors';
import type { TypeBoxTypeProvider } from '@fastify/type-provider-typebox';
import websocket from '@fastify/websocket';
import Fastify, { type FastifyInstance } from 'fastify';
import { finishPastLessons } from './database/bookings/status';
import { families } from './families';
import { awardAchievements } from './hosted/awardAchievements';
import { documentChannel } from './hosted/documentChannel';
import { identityProviders } from './hosted/identityProviders';
import { liveRooms } from './hosted/live-video/rooms';
import { trainerPage } from './hosted/live-video/trainerPage';
import { mapTiles } from './hosted/mapTiles';
import { paymentAccountPages } from './hosted/payment-provider/accountPages';
import { paymentSheets } from './hosted/payment-provider/sheets';
import { pushChannel } from './hosted/pushChannel';
import { site } from './hosted/site';
import { answerRepeats } from './http/answerRepeats';
import { checkSignIn } from './http/checkSignIn';
import { readJson } from './http/readJson';
import { sendRefusals } from './http/sendRefusals';
import { serveFiles } from './http/serveFiles';
import { createServices, type ServiceOptions } from './services';
import { testControls } from './testControls';
import { serveWebApp } from './webApp';

export interface ServerOptions extends ServiceOptions {
  /** Adds `/test-controls`, which anybody may call. */
  withTestControls: boolean;
  /** Folder of the built web app, served beside the API. */
  webAppFolder: string | null;
}

const assetsFolder = `${__dirname}/assets`;

export async function createServer(
  options: ServerOptions,
  services = createServices(options),
): Promise<FastifyInstance> {
  const app = Fastify({
    logger: { level: 'error' },
    forceCloseConnections: true,
    routerOptions: { maxParamLength: 500 },
    // The app's calls are checked as they come: a number sent as text is refused, not converted.
    ajv: { customOptions: { coerceTypes: false, removeAdditional: true } },
  }).withTypeProvider<TypeBoxTypeProvider>();

  sendRefusals(app);
  readJson(app);
  app.decorateRequest('account', null);
  app.decorateRequest('session', null);
  await app.register(cors, {
    origin: /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: [
      'Authorization',
      'Accept-Language',
      'App-Version',
      'X-Client-Platform',
      'X-Time-Zone',
      'X-File-Name',
      'Content-Type',
      'Idempotency-Key',
      'X-Requested-With',
      'X-SignalR-User-Agent',
    ],
    maxAge: 600,
  });
  if (options.withTestControls) testControls(app, services);

  await app.register(websocket, {
    // Cut at once: a polite close waits for half a minute for phones that are gone.
    preClose(done) {
      for (const client of app.websocketServer.clients) client.terminate();
      app.websocketServer.close(() => done());
    },
  });
  await app.register(documentChannel(services));
  await app.register(pushChannel(services));
  await app.register(liveRooms(services));
  await app.register(trainerPage);
  await app.register(identityProviders(services));
  await app.register(paymentSheets(services));
  await app.register(paymentAccountPages(services));
  await app.register(site);
  await app.register(mapTiles);
  await serveFiles(app, assetsFolder, await services.files.folder());
  await app.register(async (api) => {
    checkSignIn(api, services);
    answerRepeats(api, services);
    api.addHook('preHandler', async () => finishPastLessons(services.database));
    awardAchievements(api, services);
    for (const family of families(services)) await api.register(family);
  });
  if (options.webAppFolder) await serveWebApp(app, options.webAppFolder);

  app.addHook('onResponse', async ({ method }) => {
    if (method !== 'GET') services.database.changed();
  });
  app.addHook('onClose', async () => {
    services.analyser.close();
    await services.database.close();
    await services.files.close();
  });
  return app;
}
