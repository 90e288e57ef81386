import type { Competence } from '@/core/api';

export const suggest = (competences: readonly Competence[], typed: string): Competence[] => {
  const start = typed.toLowerCase();
  return competences.filter(({ name }) => name.toLowerCase().startsWith(start)).map(({ id, name }) => ({ id, name }));
};

export const withCompetence = (chosen: Competence[], added: Competence): Competence[] =>
  chosen.some(({ id }) => id === added.id) ? chosen : [...chosen, added];

export const withoutCompetence = (chosen: Competence[], name: string): Competence[] => {
  const place = chosen.findIndex((competence) => competence.name === name);
  return chosen.filter((_, index) => index !== place);
};
