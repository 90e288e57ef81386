/*
 * Makes and reads tokens of the form `body.signature`, the signature being an HMAC over the
 * encoded body. No token is stored: signature, purpose and end alone decide whether it holds.
 */
import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Database } from '../database/database';

const lifetimeMs = 30 * 24 * 3_600_000;

/** Tokens of the hosted services: readable content, a purpose, an end, and a signature that only this server can make. */
export class SignedTokens {
  constructor(private readonly database: Database) {}

  sign(purpose: string, content: Record<string, string>): string {
    // `purpose` and `endsAt` stand last, so that fields of the same name in `content` can't
    // replace them.
    const body = Buffer.from(JSON.stringify({ ...content, purpose, endsAt: Date.now() + lifetimeMs })).toString(
      'base64url',
    );
    return `${body}.${this.signature(body)}`;
  }

  read(purpose: string, token: string): Record<string, unknown> | null {
    const [body = '', signature = ''] = token.split('.');
    const expected = Buffer.from(this.signature(body));
    const given = Buffer.from(signature);
    // `timingSafeEqual` throws on unequal lengths, so these are compared first. The body is parsed
    // only after this check.
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
    const content: Record<string, unknown> = JSON.parse(Buffer.from(body, 'base64url').toString());
    return content.purpose === purpose && Number(content.endsAt) > Date.now() ? content : null;
  }

  private signature(body: string): string {
    return createHmac('sha256', this.database.records.signingKey).update(body).digest('base64url');
  }
}
