import { setTimeout as sleep } from 'node:timers/promises';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyReply, FastifyRequest } from 'fastify';

export const Failure = Type.Object({
  /** Path without its query; a "*" at the end stands for any rest. */
  path: Type.String({ pattern: '^/' }),
  method: Type.Optional(Type.String()),
  /** The first call that it meets, counted from now on; those before it pass. */
  nth: Type.Optional(Type.Integer({ minimum: 1 })),
  /** How many calls it meets. */
  times: Type.Optional(Type.Integer({ minimum: 1 })),
  /** Waits first. Alone, it only makes the answer late. */
  delayMs: Type.Optional(Type.Integer({ minimum: 0 })),
  outcome: Type.Optional(
    Type.Union([
      Type.Literal('answer'),
      /** Never answers. */
      Type.Literal('hang'),
      /** Cuts the connection: for the app, no answer came. */
      Type.Literal('drop'),
      Type.Object({ status: Type.Integer({ minimum: 200, maximum: 599 }), body: Type.Optional(Type.Unknown()) }),
    ]),
  ),
});
export type PlannedFailure = Static<typeof Failure>;

/** Calls that go wrong on purpose. */
export class Failures {
  private planned: { failure: PlannedFailure; toPass: number; left: number }[] = [];

  plan(failure: PlannedFailure): void {
    this.planned.push({ failure, toPass: (failure.nth ?? 1) - 1, left: failure.times ?? 1 });
  }

  clear(): void {
    this.planned = [];
  }

  async meet(request: FastifyRequest, reply: FastifyReply): Promise<unknown> {
    const matching = this.planned.filter(({ failure }) => matches(failure, request));
    const entry = matching.find(({ toPass }) => toPass === 0);
    for (const waiting of matching) waiting.toPass = Math.max(0, waiting.toPass - 1);
    if (!entry) return undefined;
    entry.left -= 1;
    if (entry.left === 0) this.planned = this.planned.filter((other) => other !== entry);

    const { delayMs = 0, outcome = 'answer' } = entry.failure;
    await sleep(delayMs);
    if (outcome === 'answer') return undefined;
    if (typeof outcome === 'object')
      return reply.code(outcome.status).send(outcome.body ?? { error: `Planned failure ${outcome.status}` });
    reply.hijack();
    // A browser repeats a call by itself when a connection it has used before ends without a word.
    if (outcome === 'drop') request.raw.socket.end('no answer');
    return reply;
  }
}

function matches({ path, method }: PlannedFailure, request: FastifyRequest): boolean {
  const called = request.url.split('?')[0] ?? '';
  const fits = path.endsWith('*') ? called.startsWith(path.slice(0, -1)) : called === path;
  return fits && (!method || method.toUpperCase() === request.method);
}
