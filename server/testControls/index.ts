import type { TypeBoxTypeProvider } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyInstance } from 'fastify';
import { Role } from '../database/people/records';
import { refuse } from '../http/refusal';
import type { Services } from '../services';
import { defaultSettings } from '../settings';
import { analysisControls } from './analyses';
import { Failure, Failures } from './failures';
import { ManyEvents, manyEvents } from './manyEvents';
import { fillChat, ManyMessages } from './manyMessages';
import { addStudents, ManyStudents } from './manyStudents';
import { RequestLog } from './requestLog';

const prefix = '/test-controls';

const Who = { email: Type.String(), role: Role };

const AccountFlags = Type.Partial(
  Type.Object({
    notifications: Type.Boolean(),
    onboarded: Type.Boolean(),
    hasPassedOnboardingQuestionary: Type.Boolean(),
    skipKorvaneAnalyticsSlide: Type.Boolean(),
    isNotifiedAboutSavedTopic: Type.Boolean(),
    phone: Type.String(),
    pendingActivities: Type.Object({
      upcomings: Type.Boolean(),
      requests: Type.Boolean(),
      feedbacks: Type.Boolean(),
    }),
  }),
  { additionalProperties: false },
);

const SettingsChange = Type.Partial(
  Type.Object({
    accessTokenLifetimeSeconds: Type.Number({ minimum: 0 }),
    analysisSeconds: Type.Number({ minimum: 0, maximum: 86_400 }),
    logLevels: Type.Record(Type.String(), Type.Integer()),
    headerBanner: Type.Union([
      Type.Object({ text: Type.String(), icon: Type.String(), screen: Type.String() }),
      Type.Null(),
    ]),
  }),
  { additionalProperties: false },
);

const PushToTag = Type.Object({
  tag: Type.Object({ key: Type.String(), value: Type.String() }),
  notification: Type.Object({
    title: Type.String(),
    body: Type.String(),
    additionalData: Type.Optional(Type.Record(Type.String(), Type.Union([Type.String(), Type.Number()]))),
    launchURL: Type.Optional(Type.String()),
  }),
});

/** Switches for tests. Only a server started for tests has them. */
export function testControls(server: FastifyInstance, services: Services): void {
  const { database, signIns, settings, push, documents } = services;
  const failures = new Failures();
  const requests = new RequestLog();
  const app = server.withTypeProvider<TypeBoxTypeProvider>();

  app.addHook('preValidation', async (request, reply) => {
    if (request.url.startsWith(prefix)) return;
    requests.add(request);
    return failures.meet(request, reply);
  });
  app.addHook('onResponse', async (request, reply) => requests.answered(request, reply.statusCode));

  const accountOf = ({ email, role }: { email: string; role: Role }) => {
    const account = database.accountByEmail(role, email);
    if (!account) throw refuse(404, 'UNKNOWN_ACCOUNT');
    return account;
  };

  app.post(`${prefix}/failures`, { schema: { body: Failure } }, async ({ body }) => {
    failures.plan(body);
    return {};
  });
  app.delete(`${prefix}/failures`, async () => {
    failures.clear();
    return {};
  });

  const RequestFilter = Type.Object({ path: Type.Optional(Type.String()), method: Type.Optional(Type.String()) });
  app.get(`${prefix}/requests`, { schema: { querystring: RequestFilter } }, async ({ query }) =>
    requests.list(query.path, query.method),
  );
  app.delete(`${prefix}/requests`, async () => {
    requests.clear();
    return {};
  });

  app.patch(`${prefix}/settings`, { schema: { body: SettingsChange } }, async ({ body }) =>
    Object.assign(settings, body),
  );

  app.post(`${prefix}/expire-access-tokens`, async () => {
    signIns.expireAccessTokens();
    return {};
  });
  app.post(`${prefix}/revoke-refresh-tokens`, { schema: { body: Type.Object(Who) } }, async ({ body }) => {
    signIns.end(accountOf(body).id);
    return {};
  });

  app.patch(
    `${prefix}/accounts`,
    { schema: { querystring: Type.Object(Who), body: AccountFlags } },
    async ({ query, body }) => {
      Object.assign(accountOf(query), body);
      return {};
    },
  );

  app.post(`${prefix}/push`, { schema: { body: PushToTag } }, async ({ body: { tag, notification } }) => ({
    reached: push.sendToTag(tag.key, tag.value, notification),
  }));
  app.post(`${prefix}/cut-ride-hubs`, async () => {
    services.rideHubs.cutConnections();
    return {};
  });
  app.get(`${prefix}/devices`, async () => database.records.devices);
  app.get(`${prefix}/mails`, async () => database.records.mails);

  app.register(analysisControls(services), { prefix });

  app.post(`${prefix}/many-messages`, { schema: { body: ManyMessages } }, async ({ body }) => {
    fillChat(database.records, body);
    return {};
  });

  app.post(`${prefix}/many-students`, { schema: { body: ManyStudents } }, async ({ body }) => {
    addStudents(database.records, body);
    return {};
  });

  app.post(`${prefix}/many-events`, { schema: { body: ManyEvents } }, async ({ body }) => {
    database.records.horseEvents = database.records.horseEvents.concat(manyEvents(body));
    return {};
  });

  app.post(
    `${prefix}/approve-reviews`,
    { schema: { body: Type.Object({ trainerId: Type.String() }) } },
    async ({ body }) => {
      for (const review of database.records.reviews) {
        if (review.trainerId === body.trainerId && review.status === 'NewlyAdded') review.status = 'Approved';
      }
      return {};
    },
  );

  app.post(`${prefix}/reset`, async () => {
    database.reset();
    signIns.expireAccessTokens();
    documents.announceReset();
    failures.clear();
    requests.clear();
    Object.assign(settings, structuredClone(defaultSettings));
    return {};
  });
}
