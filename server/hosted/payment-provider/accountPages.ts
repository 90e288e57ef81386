import formbody from '@fastify/formbody';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import type { PaymentAccount } from '../../database/payments/records';
import { minute } from '../../database/time';
import { languageOf, originOf } from '../../http/request';
import type { Services } from '../../services';
import type { SignedTokens } from '../signedTokens';
import { detailsPage, returnPage } from './accountPageMarkup';

const purpose = 'payment account';
const linkLifetimeMs = 30 * minute;

const Params = Type.Object({ token: Type.String() });
const Choice = Type.Object({
  choice: Type.Union([Type.Literal('complete'), Type.Literal('later'), Type.Literal('expire')]),
});

/** Where the app runs when it runs in a browser; a phone names no origin. Only our own are led back to. */
function webAppOf({ headers: { origin }, host }: FastifyRequest): string {
  if (!origin || !URL.canParse(origin)) return '';
  const address = new URL(origin);
  return address.host === host || ['localhost', '127.0.0.1'].includes(address.hostname) ? address.origin : '';
}

export function accountPageLink(signedTokens: SignedTokens, account: PaymentAccount, request: FastifyRequest): string {
  const webApp = webAppOf(request);
  const token = signedTokens.sign(purpose, { id: account.id, webApp, until: String(Date.now() + linkLifetimeMs) });
  // On the app's own origin the page can hand the way back to the tab that opened it.
  const origin = webApp === `http://${request.host}` ? webApp : originOf(request);
  return `${origin}/hosted/payments/account/${token}`;
}

/** The provider's pages on which a trainer completes the payment account. They ask for nothing. */
export const paymentAccountPages =
  ({ database, signedTokens }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    await app.register(formbody);
    app.addHook('onSend', async (_request, reply) => {
      if (reply.statusCode === 200) reply.type('text/html; charset=utf-8').header('cache-control', 'no-store');
    });

    const visit = (token: string) => {
      const link = signedTokens.read(purpose, token);
      const isGood = Number(link?.until) > Date.now();
      const account = database.records.paymentAccounts.find(({ id }) => isGood && id === link?.id);
      return { account, webApp: String(link?.webApp ?? '') };
    };

    app.get('/hosted/payments/account/:token', { schema: { params: Params } }, async (request) => {
      const { account, webApp } = visit(request.params.token);
      const language = languageOf(request);
      return account ? detailsPage(account, language) : returnPage('expired', webApp, language);
    });

    app.post('/hosted/payments/account/:token', { schema: { params: Params, body: Choice } }, async (request) => {
      const { account, webApp } = visit(request.params.token);
      const { choice } = request.body;
      if (!account || choice === 'expire') return returnPage('expired', webApp, languageOf(request));
      if (choice === 'complete') account.isVerified = true;
      return returnPage('success', webApp, languageOf(request));
    });
  };
