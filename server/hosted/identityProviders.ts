import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { refuse } from '../http/refusal';
import type { Services } from '../services';
import type { SignedTokens } from './signedTokens';

/** People who own accounts at Apple, Google and Facebook. The app's stand-in sign-in sheets offer them. */
const people = [
  { userId: 'person-greta', name: 'Greta Lind', email: 'greta@example.org' },
  { userId: 'person-anna', name: 'Anna Svensson', email: 'anna@example.com' },
  { userId: 'person-erik', name: 'Erik Lundgren', email: 'erik@example.com' },
];

const Provider = Type.Union([Type.Literal('apple'), Type.Literal('google'), Type.Literal('facebook')]);

/** `token` stands for Apple's authorization code, Google's ID token and both kinds of Facebook token. */
export const identityProviders =
  ({ signedTokens }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/hosted/identities', async () => people);

    app.post(
      '/hosted/identities/:provider/sign-in',
      { schema: { params: Type.Object({ provider: Provider }), body: Type.Object({ userId: Type.String() }) } },
      async ({ params, body }) => {
        const person = people.find(({ userId }) => userId === body.userId);
        if (!person) throw refuse(404, 'UNKNOWN_PERSON');
        return { ...person, token: signedTokens.sign(params.provider, person) };
      },
    );
  };

/** Whose token it is, or null when the provider never gave it out. */
export function readIdentity(
  signedTokens: SignedTokens,
  provider: 'apple' | 'google' | 'facebook',
  token: string,
): { userId: string; email: string } | null {
  const content = signedTokens.read(provider, token);
  if (typeof content?.userId !== 'string' || typeof content.email !== 'string') return null;
  return { userId: content.userId, email: content.email };
}
