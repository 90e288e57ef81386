import type { FastifyRequest } from 'fastify';
import { isTimeZone } from '../database/localTime';
import type { Account, Language, Session } from '../database/people/records';
import { refuse } from './refusal';

declare module 'fastify' {
  interface FastifyRequest {
    /** Whose bearer token came with the request; null on anonymous calls. */
    account: Account | null;
    session: Session | null;
  }
  interface FastifyContextConfig {
    /** Answered without a bearer token. */
    anonymous?: boolean;
  }
}

export const anonymous = { config: { anonymous: true } };

export function signedIn(request: FastifyRequest): Account {
  if (!request.account) throw refuse(401, 'UNAUTHORIZED');
  return request.account;
}

export function signedInRider(request: FastifyRequest): Account {
  const account = signedIn(request);
  if (account.type !== 'Rider') throw refuse(403, 'RIDERS_ONLY');
  return account;
}

export function signedInTrainer(request: FastifyRequest): Account {
  const account = signedIn(request);
  if (account.type !== 'Trainer') throw refuse(403, 'TRAINERS_ONLY');
  return account;
}

export const languageOf = (request: FastifyRequest): Language =>
  request.headers['accept-language']?.toLowerCase().startsWith('sv') ? 'sv' : 'en';

export function timeZoneOf(request: FastifyRequest): string {
  const name = request.headers['x-time-zone'];
  return typeof name === 'string' && isTimeZone(name) ? name : 'UTC';
}

/**
 * Where the caller reaches this server. Pictures go out under the number address: the app takes
 * addresses on "localhost" for invalid.
 */
export const originOf = (request: FastifyRequest) => `http://${request.host.replace(/^localhost\b/, '127.0.0.1')}`;

/** Values of a key that may stand in the query any number of times. */
export const listOf = (value: string | string[] | undefined): string[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value];

/** Written as the records write theirs, so that the texts compare. */
export function momentIn(text: string): string {
  if (!/^\d{4}-/.test(text) || Number.isNaN(Date.parse(text))) throw refuse(400, 'INVALID_DATE');
  return new Date(text).toISOString();
}
