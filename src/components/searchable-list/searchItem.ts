import { type CountryNames, getCountryNameBasedOnLocaleTraslation } from '@/core/settings';

/** A country record needs no name of its own: it has one for each language. */
export type SearchItem = { id?: string | number; name: string } | CountryNames;

export const textOf = (item: SearchItem): string =>
  'name' in item ? item.name : (getCountryNameBasedOnLocaleTraslation(item) ?? '');

const byCharacterCodes = (one: string, other: string) => {
  if (one === other) return 0;
  return one < other ? -1 : 1;
};

/** Those whose text holds the filter exactly as typed: the field capitalises the first letter by itself. */
export const findItems = <Item extends SearchItem>(items: readonly Item[], filter: string): Item[] =>
  items
    .filter((item) => textOf(item).includes(filter))
    .sort((one, other) => byCharacterCodes(textOf(one), textOf(other)));
