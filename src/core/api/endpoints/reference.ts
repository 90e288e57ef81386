import { getUnauthorizedJson } from '../client';
import type { Competence, Country } from '../records';

export const competences = () => getUnauthorizedJson<Competence[]>('/competences');

export const districts = () => getUnauthorizedJson<string[]>('/districts');

export const countries = () => getUnauthorizedJson<Country[]>('/countries');
