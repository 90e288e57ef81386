import type { FastifyPluginAsync } from 'fastify';
import { anonymous, languageOf } from '../http/request';
import { countries } from '../reference/countries';
import { competences, districts } from '../reference/people';
import { named } from '../reference/texts';

/** Loaded at every start, before anybody is signed in. */
export const referenceLists: FastifyPluginAsync = async (app) => {
  app.get('/competences', anonymous, async (request) => named(competences, languageOf(request)));
  app.get('/districts', anonymous, async () => districts);
  app.get('/countries', anonymous, async () => countries);
};
