import formbody from '@fastify/formbody';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { hashToken, passwordMatches } from '../database/passwords';
import { type Account, Role } from '../database/people/records';
import { readIdentity } from '../hosted/identityProviders';
import { refuse } from '../http/refusal';
import { anonymous, languageOf } from '../http/request';
import type { Services } from '../services';
import type { TokenPair } from '../signIns';

const clientId = 'ipl.xpclwd';
const grant = <Name extends string>(name: Name) => ({ grant_type: Type.Literal(name), client_id: Type.String() });

const PasswordGrant = Type.Object({ ...grant('password'), username: Type.String(), password: Type.String() });
const AppleGrant = Type.Object({ ...grant('apple'), code: Type.String(), role: Role });
const GoogleGrant = Type.Object({ ...grant('google'), id_token: Type.String(), role: Role });
const FacebookGrant = Type.Object({
  ...grant('facebook'),
  user_id: Type.String(),
  access_token: Type.Optional(Type.String()),
  id_token: Type.Optional(Type.String()),
  role: Role,
});
const PartnerGrant = Type.Object({ ...grant('autologin'), id_token: Type.String() });
const RefreshGrant = Type.Object({ ...grant('refresh_token'), refresh_token: Type.String() });

const Grant = Type.Union([PasswordGrant, AppleGrant, GoogleGrant, FacebookGrant, PartnerGrant, RefreshGrant]);

const invalidGrant = (description: string) => refuse(400, 'invalid_grant', { error_description: description });

export const tokenFamily =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    await app.register(formbody);

    app.post('/token', { ...anonymous, schema: { body: Grant } }, async (request): Promise<TokenPair> => {
      const { body, headers } = request;
      if (!headers['content-type']?.startsWith('application/x-www-form-urlencoded'))
        throw refuse(400, 'invalid_request');
      if (body.client_id !== clientId) throw refuse(400, 'invalid_client');
      if (body.grant_type === 'refresh_token') {
        const pair = services.signIns.renew(body.refresh_token);
        if (!pair) throw invalidGrant('The refresh token is not valid');
        return pair;
      }
      const account = accountOf(body, services);
      // The app says that it became active, but not after a sign-in.
      account.language = languageOf(request);
      return services.signIns.begin(account);
    });
  };

function accountOf(body: Exclude<Static<typeof Grant>, Static<typeof RefreshGrant>>, services: Services): Account {
  switch (body.grant_type) {
    case 'password':
      return withPassword(body, services);
    case 'apple':
      return withIdentity('apple', body.code, body.role, services);
    case 'google':
      return withIdentity('google', body.id_token, body.role, services);
    case 'facebook':
      return withIdentity('facebook', body.id_token ?? body.access_token ?? '', body.role, services, body.user_id);
    case 'autologin':
      return withPartnerToken(body.id_token, services);
  }
}

function withPassword({ username, password }: Static<typeof PasswordGrant>, { database, signIns }: Services): Account {
  const [, type = '', email = ''] = /^(Rider|Trainer)_(.*)$/s.exec(username) ?? [];
  const account = type === 'Rider' || type === 'Trainer' ? database.accountByEmail(type, email) : undefined;
  if (account && passwordMatches(password, account.passwordHash)) return account;
  if (account && passwordMatches(password, account.mailedPasswordHash)) {
    account.passwordHash = account.mailedPasswordHash;
    account.mailedPasswordHash = null;
    signIns.end(account.id);
    return account;
  }
  throw invalidGrant('Wrong email or password');
}

function withIdentity(
  provider: 'apple' | 'google' | 'facebook',
  token: string,
  type: Role,
  { database, signedTokens }: Services,
  claimedUserId?: string,
): Account {
  const identity = readIdentity(signedTokens, provider, token);
  if (!identity || (claimedUserId !== undefined && claimedUserId !== identity.userId)) {
    throw invalidGrant('The sign-in could not be verified');
  }
  const linked = database.records.accounts.find(
    ({ type: ownType, facebookUserId }) =>
      ownType === type && provider === 'facebook' && facebookUserId === identity.userId,
  );
  const account = linked ?? database.accountByEmail(type, identity.email);
  if (!account) throw invalidGrant('User does not exist');
  return account;
}

function withPartnerToken(token: string, { database }: Services): Account {
  const accountId = database.records.partnerTokens[hashToken(token)];
  const account = accountId && database.account(accountId);
  if (!account) throw invalidGrant('The link is not valid');
  return account;
}
