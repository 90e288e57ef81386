import type { FastifyInstance, InjectOptions } from 'fastify';
import { createServer, type ServerOptions } from './createServer';
import { riderSignIn, trainerSignIn } from './database/accounts';
import type { TokenPair } from './signIns';

type SignIn = { role: string; email: string; password: string };

const grantBody = (fields: Record<string, string>) =>
  new URLSearchParams({ client_id: 'ipl.xpclwd', ...fields }).toString();

/** A server of a test's own, with what tests do over and over. */
export class TestServer {
  constructor(readonly app: FastifyInstance) {}

  static async start(options: Partial<ServerOptions> = {}): Promise<TestServer> {
    const app = await createServer({
      dataFolder: null,
      startFresh: false,
      withTestControls: true,
      webAppFolder: null,
      report: () => {},
      ...options,
    });
    return new TestServer(app);
  }

  token(fields: Record<string, string>) {
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    return this.app.inject({ method: 'POST', url: '/token', headers, payload: grantBody(fields) });
  }

  async signIn({ role, email, password }: SignIn = riderSignIn): Promise<TokenPair> {
    const answer = await this.token({ grant_type: 'password', username: `${role}_${email}`, password });
    if (answer.statusCode !== 200) throw new Error(`Sign-in refused: ${answer.body}`);
    return answer.json();
  }

  /** Calls as one signed-in person. */
  async as(signIn: SignIn) {
    const { access_token: token } = await this.signIn(signIn);
    return (method: InjectOptions['method'], url: string, payload?: object, headers: Record<string, string> = {}) =>
      this.app.inject({ method, url, payload, headers: { authorization: `Bearer ${token}`, ...headers } });
  }

  rider() {
    return this.as(riderSignIn);
  }

  trainer() {
    return this.as(trainerSignIn);
  }
}
