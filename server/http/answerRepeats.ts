import type { FastifyInstance, FastifyRequest } from 'fastify';
import { isUndone, type Made, watchForNew } from '../database/standing';
import type { Services } from '../services';

const mostRemembered = 1000;

type Answer = { status: number; contentType: string | undefined; payload: unknown; made: Made };

/**
 * A write whose answer got lost comes again with the same `Idempotency-Key`. It gets the first answer, and waits for
 * that if need be. What was refused, or undone since by whoever, is tried anew.
 */
export function answerRepeats(api: FastifyInstance, { database }: Pick<Services, 'database'>): void {
  const answers = new Map<string, Promise<Answer | undefined>>();
  const running = new WeakMap<FastifyRequest, (answer: Omit<Answer, 'made'>) => void>();

  const remember = (write: string, request: FastifyRequest) => {
    const findMade = watchForNew(database);
    const answer = new Promise<Answer | undefined>((resolve) => {
      running.set(request, (given) => resolve(given.status < 400 ? { ...given, made: findMade() } : undefined));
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
      const answer = answers.get(write);
      const first = await answer;
      if (first && !isUndone(database, first.made)) {
        if (first.contentType) reply.type(first.contentType);
        return reply.code(first.status).send(first.payload);
      }
      // Another repeat may have begun anew meanwhile.
      if (answers.get(write) === answer) answers.delete(write);
    }
    remember(write, request);
  });

  api.addHook('onSend', async (request, reply, payload) => {
    const contentType = reply.getHeader('content-type')?.toString();
    running.get(request)?.({ status: reply.statusCode, contentType, payload });
  });
}
