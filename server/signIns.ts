import { randomUUID } from 'node:crypto';
import type { Database } from './database/database';
import { hashToken, randomToken } from './database/passwords';
import type { Account, Session } from './database/people/records';
import type { Settings } from './settings';

export interface TokenPair {
  access_token: string;
  refresh_token: string;
}

const sessionLifetimeMs = 90 * 24 * 3_600_000;

/** Token pairs. Refresh tokens are saved (hashed); access tokens end with the process and are simply renewed. */
export class SignIns {
  private readonly accessTokens = new Map<string, { sessionId: string; expiresAt: number }>();

  constructor(
    private readonly database: Database,
    private readonly settings: Settings,
  ) {}

  begin(account: Account): TokenPair {
    const session: Session = { id: randomUUID(), accountId: account.id, refreshTokenHash: '', renewedAt: '' };
    const oldest = Date.now() - sessionLifetimeMs;
    const { records } = this.database;
    records.sessions = records.sessions.filter(({ renewedAt }) => Date.parse(renewedAt) > oldest);
    records.sessions.push(session);
    return this.issue(session);
  }

  /**
   * A new pair for a refresh token; null when the token is not valid (any more). It stays good until the new one is
   * used, since the answer may never reach the phone.
   */
  renew(refreshToken: string): TokenPair | null {
    const hash = hashToken(refreshToken);
    const session = this.database.records.sessions.find(
      ({ refreshTokenHash, formerRefreshTokenHash }) => hash === refreshTokenHash || hash === formerRefreshTokenHash,
    );
    if (!session) return null;
    session.formerRefreshTokenHash = hash;
    return this.issue(session);
  }

  sessionOf(accessToken: string): Session | undefined {
    const token = this.accessTokens.get(accessToken);
    if (!token || token.expiresAt <= Date.now()) return undefined;
    return this.database.records.sessions.find(({ id }) => id === token.sessionId);
  }

  end(accountId: string, except?: Session): void {
    const { records } = this.database;
    records.sessions = records.sessions.filter((session) => session.accountId !== accountId || session === except);
  }

  expireAccessTokens(): void {
    this.accessTokens.clear();
  }

  private issue(session: Session): TokenPair {
    const now = Date.now();
    for (const [token, { expiresAt }] of this.accessTokens) if (expiresAt <= now) this.accessTokens.delete(token);
    const pair = { access_token: randomToken(), refresh_token: randomToken() };
    session.refreshTokenHash = hashToken(pair.refresh_token);
    session.renewedAt = new Date(now).toISOString();
    this.accessTokens.set(pair.access_token, {
      sessionId: session.id,
      expiresAt: now + this.settings.accessTokenLifetimeSeconds * 1000,
    });
    return pair;
  }
}
