type Wanted = { size: number; token?: string; isAscending?: boolean };

/**
 * One page of a list, sorted by each record's `placeOf`, which must differ for all. The token for the next page is the
 * last record's place and not a count, so nothing is skipped or repeated when records come and go between two pages.
 */
export function pageAfter<Item>(
  items: Item[],
  placeOf: (item: Item) => string,
  { size, token, isAscending = false }: Wanted,
) {
  const comesAfter = (place: string, other: string) => (isAscending ? place > other : place < other);
  const rest = items
    .map((item) => ({ item, place: placeOf(item) }))
    .filter(({ place }) => !token || comesAfter(place, token))
    .sort((one, other) => (comesAfter(one.place, other.place) ? 1 : -1));
  const page = rest.slice(0, size);
  return {
    page: page.map(({ item }) => item),
    continuationToken: rest.length > size ? page.at(-1)?.place : undefined,
  };
}
