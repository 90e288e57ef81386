import { type TextKey, t } from '@/core/i18n';

export type ListEntry<Id extends string | number = string | number> = {
  id: Id;
  name: string;
  /** The address of an SVG picture. */
  iconUrl?: string | null;
  /** Belongs to the most used ones. */
  isPrimaryCategory?: boolean;
};

export type ListSection<Entry> = {
  id?: string;
  categoryId?: string;
  categoryTitle: string;
  data: readonly Entry[];
  /** The button that shows all entries, or fewer again, stands under this section. */
  showMoreLessEnabled?: boolean;
};

/** So many entries of the first section show until it is expanded. */
const SHORT_LENGTH = 8;

export const queryOf = (searchText: string) => searchText.trim().toUpperCase();

type View = { query: string; isShortened: boolean };

export const sectionsOf = <Entry extends ListEntry>(
  entries: readonly Entry[],
  getListSections: (entries: readonly Entry[]) => ListSection<Entry>[],
  { query, isShortened }: View,
): ListSection<Entry>[] => {
  if (query) return getListSections(entries.filter(({ name }) => name.toUpperCase().startsWith(query)));
  const sections = getListSections(entries);
  const [first, ...others] = sections;
  return first && isShortened ? [{ ...first, data: first.data.slice(0, SHORT_LENGTH) }, ...others] : sections;
};

/** Two sections, of which an empty one is left out: the most used entries, then all of them. */
export const mostUsedThenAll =
  (kind: string, mostUsedTitle: TextKey) =>
  <Entry extends ListEntry>(entries: readonly Entry[]): ListSection<Entry>[] =>
    [
      {
        id: `mostUsed${kind}`,
        categoryTitle: t(mostUsedTitle),
        data: entries.filter(({ isPrimaryCategory }) => isPrimaryCategory),
      },
      { id: `alphabeticallySorted${kind}`, categoryTitle: t('General.ALPHABETICALLY_SORTED'), data: entries },
    ].filter(({ data }) => data.length > 0);
