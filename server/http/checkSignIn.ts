import type { FastifyInstance } from 'fastify';
import type { Services } from '../services';
import { refuse } from './refusal';

/** Every call below carries a valid bearer token, or belongs to the few that need none. */
export function checkSignIn(api: FastifyInstance, { database, signIns }: Services): void {
  api.addHook('preValidation', async (request) => {
    if (request.routeOptions.config.anonymous) return;
    const [, token = ''] = /^Bearer (.+)$/.exec(request.headers.authorization ?? '') ?? [];
    const session = signIns.sessionOf(token);
    const account = session && database.account(session.accountId);
    if (!account) throw refuse(401, 'UNAUTHORIZED');
    request.session = session;
    request.account = account;
  });
}
