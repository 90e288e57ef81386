import { Readable } from 'node:stream';
import type { FastifyRequest } from 'fastify';

export interface ReceivedRequest {
  method: string;
  path: string;
  /** As it came, percent-encoded. */
  query: string;
  headers: FastifyRequest['headers'];
  body: unknown;
  /** Null until it is answered. */
  status: number | null;
  receivedAt: number;
}

/** Every call of the app; the files of the web page and the test controls are left out. */
export class RequestLog {
  private received: ReceivedRequest[] = [];
  private readonly open = new WeakMap<FastifyRequest, ReceivedRequest>();

  add(request: FastifyRequest): void {
    const { method, headers, body } = request;
    const isCallOfTheApp = method !== 'GET' || 'x-client-platform' in headers || 'authorization' in headers;
    if (!isCallOfTheApp) return;
    const [path = '', query = ''] = request.url.split('?');
    // What the card sheet and the bank page send holds secrets, and whatever was typed as a card.
    const isKeptOut = body instanceof Readable || path.startsWith('/hosted/payments/');
    const entry: ReceivedRequest = {
      method,
      path,
      query,
      headers,
      body: isKeptOut ? `${headers['content-length'] ?? '?'} bytes` : (body ?? null),
      status: null,
      receivedAt: Date.now(),
    };
    this.received.push(entry);
    this.open.set(request, entry);
  }

  answered(request: FastifyRequest, status: number): void {
    const entry = this.open.get(request);
    if (entry) entry.status = status;
  }

  list(path?: string, method?: string): ReceivedRequest[] {
    return this.received.filter((entry) => (!path || entry.path === path) && (!method || entry.method === method));
  }

  clear(): void {
    this.received = [];
  }
}
