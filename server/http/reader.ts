/*
 * Gathers who is reading, in which language and through which address; refuses without an account.
 */
import type { FastifyRequest } from 'fastify';
import type { Reader } from '../database/views';
import { languageOf, originOf, signedIn } from './request';

export const readerOf = (request: FastifyRequest): Reader => ({
  account: signedIn(request),
  language: languageOf(request),
  origin: originOf(request),
});
