import type { FastifyInstance, FastifyRequest } from 'fastify';

const mostRemembered = 1000;

type Answer = { status: number; contentType: string | undefined; payload: unknown };

/**
 * A write whose answer got lost comes again with the same `Idempotency-Key`. It gets the first answer, and waits for
 * that if need be. A refused write has changed nothing, and is tried anew.
 */
export function answerRepeats(api: FastifyInstance): void {
  const answers = new Map<string, Promise<Answer | undefined>>();
  const running = new WeakMap<FastifyRequest, (answer: Answer | undefined) => void>();

  const remember = (write: string, request: FastifyRequest) => {
    const answer = new Promise<Answer | undefined>((resolve) => {
      running.set(request, (given) => {
        if (!given) answers.delete(write);
        resolve(given);
      });
    });
    answers.set(write, answer);
    const [oldest] = answers.keys();
    if (oldest && answers.size > mostRemembered) answers.delete(oldest);
  };

  api.addHook('preHandler', async (request, reply) => {
    const key = request.headers['idempotency-key'];
    if (!key || request.method === 'GET') return;
    const write = [request.account?.id, key, request.method, request.url].join(' ');
    while (answers.has(write)) {
      const first = await answers.get(write);
      if (!first) continue;
      if (first.contentType) reply.type(first.contentType);
      return reply.code(first.status).send(first.payload);
    }
    remember(write, request);
  });

  api.addHook('onSend', async (request, reply, payload) => {
    const answer = { status: reply.statusCode, contentType: reply.getHeader('content-type')?.toString(), payload };
    running.get(request)?.(answer.status < 400 ? answer : undefined);
  });
}
