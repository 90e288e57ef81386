import { randomBytes } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { hashPassword, hashToken } from '../database/passwords';
import { newAccount } from '../database/people/newAccount';
import { Role } from '../database/people/records';
import { refuse } from '../http/refusal';
import { anonymous, languageOf } from '../http/request';
import type { Services } from '../services';

const Text = Type.Union([Type.String(), Type.Null()]);

const Registration = Type.Object({
  type: Role,
  name: Type.String({ minLength: 1 }),
  email: Type.String({ pattern: '^\\S+@\\S+$' }),
  password: Type.String({ minLength: 1 }),
  country: Text,
  deviceCountry: Type.Optional(Text),
  newsLetter: Type.Optional(Type.Boolean()),
  invitationToken: Type.Optional(Text),
  signInMethod: Type.Optional(
    Type.Union([Type.Literal('Apple'), Type.Literal('Google'), Type.Literal('Facebook'), Type.Null()]),
  ),
  facebookUserId: Type.Optional(Text),
  phone: Type.Optional(Type.String()),
  city: Type.Optional(Type.String()),
  zipCode: Type.Optional(Type.String()),
  languages: Type.Optional(Type.Array(Type.Integer())),
  competences: Type.Optional(Type.Array(Type.String())),
  companyName: Type.Optional(Type.String()),
  organizationNumber: Type.Optional(Type.String()),
  taxCertificate: Type.Optional(Type.Boolean()),
  liabilityInsurance: Type.Optional(Type.Boolean()),
  price45Min: Type.Optional(Type.String()),
  currency: Type.Optional(Type.String()),
  vatPercentage: Type.Optional(Type.String()),
});

export const emailInUse = {
  en: 'The email address is already in use',
  sv: 'E-postadressen används redan',
};

/** What works before anybody is signed in. */
export const registration =
  ({ database, mails }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.post('/users', { ...anonymous, schema: { body: Registration } }, async (request) => {
      const { body } = request;
      if (database.accountByEmail(body.type, body.email)) throw refuse(400, emailInUse[languageOf(request)]);
      const account = accountFrom(body);
      account.language = languageOf(request);
      database.records.accounts.push(account);
      return { id: account.id };
    });

    app.get(
      '/users/invitation-prefill',
      { ...anonymous, schema: { querystring: Type.Object({ token: Type.String() }) } },
      async ({ query }) => {
        const invitation = database.records.invitations[hashToken(query.token)];
        if (!invitation) throw refuse(404, 'UNKNOWN_INVITATION');
        return invitation;
      },
    );

    app.get(
      '/users/login-exists',
      { ...anonymous, schema: { querystring: Type.Object({ email: Type.String(), role: Role }) } },
      async ({ query }, reply) => {
        // A bare boolean would go out as text.
        reply.type('application/json');
        return JSON.stringify(database.accountByEmail(query.role, query.email) !== undefined);
      },
    );

    app.post(
      '/forgot-password',
      { ...anonymous, schema: { body: Type.Object({ email: Type.String(), role: Role }) } },
      async ({ body }) => {
        const account = database.accountByEmail(body.role, body.email);
        if (!account) throw refuse(400, 'UNKNOWN_ACCOUNT');
        const password = randomBytes(9).toString('base64url');
        account.mailedPasswordHash = hashPassword(password);
        mails.send(account.email, 'Your new password', `Sign in with the password ${password}`);
        return {};
      },
    );

    app.post(
      '/users/apple/sso',
      {
        ...anonymous,
        schema: { body: Type.Object({ appleId: Type.String(), fullName: Type.String(), email: Type.String() }) },
      },
      async ({ body: { appleId, ...person } }) => {
        // First come, first kept: nobody else may change it later.
        database.records.applePeople[appleId] ??= person;
        return {};
      },
    );

    app.get(
      '/users/apple/sso/:appleId',
      { ...anonymous, schema: { params: Type.Object({ appleId: Type.String() }) } },
      async ({ params }) => ({ user: database.records.applePeople[params.appleId] ?? null }),
    );
  };

function accountFrom(body: Static<typeof Registration>) {
  const account = newAccount(body.type, body.name.trim(), body.email.trim());
  const { trainer } = account;
  return {
    ...account,
    passwordHash: hashPassword(body.password),
    facebookUserId: body.signInMethod === 'Facebook' ? (body.facebookUserId ?? null) : null,
    country: body.country,
    phone: body.phone ?? '',
    city: body.city ?? '',
    zipCode: body.zipCode ?? '',
    trainer: {
      ...trainer,
      languages: body.languages ?? [],
      competences: (body.competences ?? []).map(Number),
      companyName: body.companyName ?? '',
      organizationNumber: body.organizationNumber ?? '',
      taxCertificate: body.taxCertificate ?? false,
      liabilityInsurance: body.liabilityInsurance ?? false,
      price45Min: Number(body.price45Min || 0),
      currency: body.currency ?? trainer.currency,
      vatPercentage: Number(body.vatPercentage || 0),
    },
  };
}
