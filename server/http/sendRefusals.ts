/*
 * Turns whatever a route throws into a reply: a `Refusal` brings its own status and body, other
 * errors below 500 pass on their message, and the rest are logged and answered with one fixed
 * sentence.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal } from './refusal';

/** Errors go out as `{ error }`, with a code or a sentence. */
export function sendRefusals(app: FastifyInstance): void {
  app.setErrorHandler((error, request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    // A `statusCode` that isn't numeric becomes NaN, which fails the `< 500` test below and so
    // ends as a 500.
    const status = error instanceof Error && 'statusCode' in error ? Number(error.statusCode) : 500;
    if (status < 500 && error instanceof Error) return reply.code(status).send({ error: error.message });
    request.log.error(error);
    return reply.code(500).send({ error: 'The server failed to answer.' });
  });
}
