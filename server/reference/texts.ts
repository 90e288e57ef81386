import type { Language } from '../database/people/records';

export type Text = Record<Language, string>;

/** Records with a text per language, as one person reads them. */
export function named<Item extends { name: Text }>(items: Item[], language: Language) {
  return items.map(({ name, ...rest }) => ({ ...rest, name: name[language] }));
}
